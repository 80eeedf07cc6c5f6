import type { PressableProps } from 'react-native';
import styled from 'styled-components/native';
import { ProgressCheckDrawing } from '@/assets/drawings/ProgressCheckDrawing';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { RowTitle } from './stepParts';

const CHECK_SIZE = 19;
const RING_SIZE = 16;

interface SelectableProblemProps extends Omit<PressableProps, 'style' | 'children'> {
  title: string;
  isSelected: boolean;
}

const Row = styled.Pressable`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.Three}px;
  margin-bottom: ${Spacing.Two}px;
  padding: ${Spacing.Three}px;
  border: 1px solid ${({ theme }) => theme.colors.disabledOpal};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

/** Takes up as much space as the check mark, so that the title doesn't move when the row is selected. */
const Ring = styled.View`
  width: ${RING_SIZE}px;
  height: ${RING_SIZE}px;
  margin: ${(CHECK_SIZE - RING_SIZE) / 2}px;
  border: 1px solid ${colors.lightGrey};
  border-radius: ${RING_SIZE / 2}px;
`;

/** One of several answers, of which the member can choose one. */
export function SelectableProblem({ title, isSelected, ...rest }: SelectableProblemProps) {
  return (
    <Row role="radio" aria-checked={isSelected} {...rest}>
      {isSelected ? (
        <ProgressCheckDrawing name="blueDone" width={CHECK_SIZE} height={CHECK_SIZE} />
      ) : (
        <Ring />
      )}
      <RowTitle>{title}</RowTitle>
    </Row>
  );
}
