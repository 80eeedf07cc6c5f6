import { useId } from 'react';
import styled from 'styled-components/native';
import { UNKNOWN_TIME } from '@/trackers/meal/mealRows';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { MealRow, mealItemIds, rowAccessibility, TimeText } from './mealItemParts';

const Container = styled(MealRow)`
  padding: 7px 15px;
  border: 1px solid ${({ theme }) => theme.colors.primaryBorder};
  background-color: ${({ theme }) => theme.colors.primaryLight};
`;

const AddIcon = styled(Icon).attrs({ name: 'Add', color: colors.teal2, accessible: false })``;

interface UncheckedMealItemProps {
  onPress: () => void;
  /** Already formatted for display. */
  time?: string;
}

/** A meal still to come. */
export function UncheckedMealItem({ onPress, time = UNKNOWN_TIME }: UncheckedMealItemProps) {
  const timeId = useId();
  return (
    <Container onPress={onPress} {...rowAccessibility(time)} aria-describedby={timeId}>
      <TimeText id={timeId} {...accessibilityProps(mealItemIds.time)}>
        {time}
      </TimeText>
      <AddIcon {...accessibilityProps(mealItemIds.plusButton)} />
    </Container>
  );
}
