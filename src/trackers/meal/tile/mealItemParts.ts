import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { FadingButton } from '@/ui/touch/FadingButton';

export const mealItemIds = testIDs.mealTracker.tile.mealItem;

export const MEAL_ROW_HEIGHT = 56;

export const MealRow = styled(FadingButton)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
  min-height: ${MEAL_ROW_HEIGHT}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

export const TimeText = styled(SmallBodyText).attrs({ color: 'charcoal', lineHeight: 'medium' })`
  flex-shrink: 1;
`;

/**
 * All rows have the same accessibility label, and the hint tells them apart. A browser reads out no hints, so there
 * each row refers to its texts with `aria-describedby`.
 */
export function rowAccessibility(accessibilityHint: string) {
  return accessibilityProdOrQA(
    { testId: mealItemIds.container, accessible: false },
    { accessibilityLabel: i18nService.t('trackers.meal.trackMeal'), accessibilityHint },
  );
}
