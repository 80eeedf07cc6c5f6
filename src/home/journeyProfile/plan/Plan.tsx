import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { PlanDescription, planName } from './planTexts';

/** A selected card has a thicker border and less padding, so that its size stays the same. */
const Container = styled.Pressable<{ $isSelected: boolean }>`
  flex-direction: row;
  column-gap: ${({ theme }) => theme.spacer * 0.75}px;
  padding: ${({ theme, $isSelected }) => theme.spacer - ($isSelected ? 1 : 0)}px;
  border-width: ${({ $isSelected }) => ($isSelected ? 2 : 1)}px;
  border-color: ${({ theme, $isSelected }) =>
    $isSelected ? theme.colors.blackMineShaft : theme.colors.disabledOpal};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

const TextContainer = styled.View`
  flex: 1;
  row-gap: ${({ theme }) => theme.spacer / 4}px;
`;

interface PlanProps {
  title: string;
  description: string;
  isSelected: boolean;
  onSelect: () => void;
}

export function Plan({ title, description, isSelected, onSelect }: PlanProps) {
  return (
    <Container
      role="radio"
      aria-checked={isSelected}
      disabled={isSelected}
      onPress={onSelect}
      $isSelected={isSelected}
    >
      <Icon
        name={isSelected ? 'Radio-Checked' : 'Radio-Unchecked'}
        size={20}
        color={isSelected ? colors.blueDenim : colors.utilityGray}
      />
      <TextContainer>
        <SmallBodyText>{planName(title)}</SmallBodyText>
        <PlanDescription text={description} />
      </TextContainer>
    </Container>
  );
}
