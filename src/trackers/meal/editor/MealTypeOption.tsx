import styled from 'styled-components/native';
import { Text } from '@/ui/text/Text';
import { Chip, type ChipLook, greenChip, plainChip } from './editorParts';

interface MealTypeOptionProps {
  title: string;
  isSelected: boolean;
  /** Counts towards the day's goal, which its green tells the member. */
  isMeal: boolean;
  onPress: () => void;
}

const greyChip: ChipLook = { $border: 'utilityGray', $background: 'lightGray2' };

/** Keeps the room of the bolder title, so that no chip moves when one is pressed. */
const Room = styled(Text).attrs({ 'aria-hidden': true })`
  height: 0;
  overflow: hidden;
`;

const TypeText = styled(Text)`
  text-align: center;
`;

export function MealTypeOption({ title, isSelected, isMeal, onPress }: MealTypeOptionProps) {
  const selectedLook = isMeal ? greenChip : greyChip;
  return (
    <Chip
      {...(isSelected ? selectedLook : plainChip)}
      accessibilityLabel={title}
      aria-checked={isSelected}
      onPress={onPress}
    >
      <Room>{title}</Room>
      <TypeText
        weight={isSelected ? 'normal' : 'regular'}
        color={isSelected && isMeal ? 'seaGreen2' : 'blackMineShaft'}
      >
        {title}
      </TypeText>
    </Chip>
  );
}
