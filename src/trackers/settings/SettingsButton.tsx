/*
 * A gear icon button that passes its presses through `withSingleTap` before they reach `onPress`.
 */
import styled from 'styled-components/native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const Gear = styled(IconButton)`
  margin-right: ${({ theme }) => theme.spacer}px;
`;

interface SettingsButtonProps {
  /** The name of the settings that it opens. */
  label: string;
  testID: string;
  onPress: () => void;
}

/** At the right of a tracker's header. */
export function SettingsButton({ label, testID, onPress }: SettingsButtonProps) {
  // The button shows no text, so `label` names it for screen readers. The test props are spread
  // last and would replace an earlier prop of the same name.
  return (
    <Gear
      accessibilityLabel={label}
      onPress={withSingleTap(onPress)}
      {...unspokenTestProps(testID)}
    >
      <Icon name="Settings" color={colors.blackMineShaft} />
    </Gear>
  );
}
