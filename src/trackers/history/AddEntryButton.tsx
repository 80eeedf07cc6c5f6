import styled from 'styled-components/native';
import { Button } from '@/ui/buttons/Button';
import type { TrackerWord } from '@/ui/testIDs/healthyHabitsLog';
import { testIDs } from '@/ui/testIDs/testIDs';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const WideButton = styled(Button.Primary).attrs({ fullWidth: true })`
  flex-grow: 0;
  margin: 16px 16px 48px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.blueDenim};
` as typeof Button.Primary;

interface AddEntryButtonProps {
  /** Gives the button its test identifier. */
  tracker?: TrackerWord;
  title: string;
  onPress: () => void;
}

/** Stands below a list, for adding an entry to it. */
export function AddEntryButton({ tracker, title, onPress }: AddEntryButtonProps) {
  return (
    <WideButton
      title={title}
      onPress={withSingleTap(onPress)}
      testID={tracker && testIDs.healthyHabitsLog(tracker).addEntryButton}
    />
  );
}
