import styled from 'styled-components/native';
import { Text } from '@/ui/text/Text';
import { Chip, type ChipLook, greenChip, plainChip } from './editorParts';

interface MealTypeOptionProps {
  title: string;
  isSelected: boolean;
  /** True if the type counts towards the day's goal. It is then green when selected. */
  isMeal: boolean;
  onPress: () => void;
}

const greyChip: ChipLook = { $border: 'utilityGray', $background: 'lightGray2' };

/** Reserves the width of the bolder title, so that selecting a chip causes no layout shift. */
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
