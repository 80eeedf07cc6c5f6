import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { ListRow } from '@/ui/lists/ListRow';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { TextH4 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { SettingsRow, Title } from './rowParts';

const Divider = styled.View`
  height: 1px;
  margin: 0 ${paddings.screen}px;
  background-color: ${colors.lightGray2};
`;

interface SettingsItemProps {
  title: string;
  onPress?: () => void;
  /** In place of the chevron. */
  version?: string;
  /** In place of version and chevron: a switch, for example. It takes its own touches and screen reader focus. */
  right?: ReactNode;
  border?: boolean;
  testId?: string;
}

export function SettingsItem({
  title,
  onPress,
  version,
  right,
  border = false,
  testId = 'SI0',
}: SettingsItemProps) {
  const chevron = <Icon name="Chevron-Right" size={24} color={colors.charcoal} testID="SI2" />;
  const row = (
    <SettingsRow>
      <Title testID="SI1">{title}</Title>
      {right ?? (version ? <TextH4>{version}</TextH4> : chevron)}
    </SettingsRow>
  );
  return (
    <>
      {onPress ? (
        <ListRow
          type="secondary"
          noUnderline
          alignToScreen
          onPress={onPress}
          {...unspokenTestProps(testId)}
        >
          {row}
        </ListRow>
      ) : (
        // Don't use a disabled button: a screen reader would announce a switch inside it as disabled too.
        <View accessible={!right} {...unspokenTestProps(testId)}>
          {row}
        </View>
      )}
      {border && <Divider />}
    </>
  );
}
