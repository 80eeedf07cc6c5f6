/*
 * Shows one day of the meal history as a card with its date and its count against the goal. The
 * card sends no request itself: a press hands the day to `onCardPress`, and the parent opens it.
 * It is memoised, so it renders again only when its props or the language change.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import {
  CardWrapper,
  ChevronRightIcon,
  ContentWrapper,
  DateIconWrapper,
  DateText,
  TouchableWrapper,
} from '@/trackers/history/healthyHabitsCardParts';
import type { MealHistoryDay } from '@/trackers/meal/api';
import { CheckIcon } from '@/trackers/tile/CheckIcon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps, unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import type { OpenDay } from './MealDayParams';

const ids = testIDs.healthyHabitsLog('meal');

/**
 * The maximum width makes a long translation wrap, rather than crowd out the date on the left.
 */
const GoalText = styled(Text)`
  max-width: 180px;
  margin-left: 4px;
`;

interface MealEntryCardProps {
  item: MealHistoryDay;
  /**
   * Pass the same function on each render. A new one would defeat `memo` and render all the cards
   * again.
   */
  onCardPress: OpenDay;
}

/** A day's meals against its goal. A day above the goal isn't complete. */
export const MealEntryCard = memo(function MealEntryCard({
  item: { log_date, meals_logged, goal },
  onCardPress,
}: MealEntryCardProps) {
  const { t } = i18nService.useTranslation();
  // The corrected date serves both the text and the press, so a card opens the very day that it
  // shows.
  const date = getCorrectDate(log_date);
  // Compares the two numbers and doesn't read the day's `status`. With a goal of 6, a count of 6
  // gives the teal text and the check icon, while 5 or 7 gives dark text and no icon.
  const isComplete = meals_logged === goal;
  const color = isComplete ? 'teal2' : 'blackMineShaft';

  return (
    <CardWrapper {...unspokenTestProps(ids.record)}>
      <TouchableWrapper
        onPress={withSingleTap(() => onCardPress(date, 'day_view_list'))}
        {...unspokenTestProps(ids.cardTouchable)}
      >
        <ContentWrapper>
          <DateText {...unspokenTestProps(ids.date)}>
            {timeProcessing.formatString(date, 'MMM D, YYYY')}
          </DateText>
          <DateIconWrapper>
            {isComplete && <CheckIcon {...accessibilityProps(ids.checkIcon)} />}
            <GoalText color={color} {...unspokenTestProps(ids.goalInfo)}>
              {meals_logged}/{goal}{' '}
              <Text color={color} weight="regular" size="small">
                {t('trackers.meal.meals')}
              </Text>
            </GoalText>
            <ChevronRightIcon {...unspokenTestProps(ids.chevronRightButton)} />
          </DateIconWrapper>
        </ContentWrapper>
      </TouchableWrapper>
    </CardWrapper>
  );
});
