/*
 * Draws one day of the history with the same parts as the tile: a header with the count, then the
 * summary and rows. The day comes from the parent, and only the busy flag is read from the store.
 * Presses go back through `onOpen`, so the parent decides how a meal is opened or added.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { MealDashboard, MealLog } from '@/trackers/meal/api';
import { getDayGoal } from '@/trackers/meal/mealDays';
import { getIncompleteMealLogs } from '@/trackers/meal/mealRows';
import { getMealTrackerLoading } from '@/trackers/meal/selectors';
import { DayOfMeals } from '@/trackers/meal/tile/DayOfMeals';
import { MealCount } from '@/trackers/meal/tile/MealCount';
import { TileCard, TileHeaderRow, TileTitle } from '@/trackers/tile/tileParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';

const ids = testIDs.mealTracker.tile;

const DayCard = styled(TileCard)`
  margin: 8px 16px 0;
`;

interface MealHistoryTrackerProps {
  /**
   * Must already be loaded: this component has no loading or error state of its own.
   */
  day: MealDashboard;
  /** Called without a meal to log a new one. */
  onOpen: (meal?: MealLog) => void;
}

/** A day's count, summary and rows, as the tile shows them for today. */
export function MealHistoryTracker({ day, onOpen }: MealHistoryTrackerProps) {
  const { t } = i18nService.useTranslation();
  // This is the tracker's flag, not that of loading the day, which the parent handles before it
  // renders this card.
  const isBusy = useSelector(getMealTrackerLoading);
  // Worked out once, because the count, the rows and the start of the additional meals must agree.
  // If the goal is 6, all three receive 6. Use this value below rather than `day.goal`.
  const goal = getDayGoal(day);

  return (
    <DayCard {...accessibilityProps(ids.container)}>
      <TileHeaderRow {...accessibilityProps(ids.headerBlock)}>
        <TileTitle role="heading" testId={ids.title}>
          {t('trackers.meal.meals')}
        </TileTitle>
        <MealCount logged={day.meals_logged} goal={goal} />
      </TileHeaderRow>
      <DayOfMeals
        day={day}
        rows={getIncompleteMealLogs(day.meal_logs, goal, day.meal_interval)}
        additionalFrom={goal}
        isBusy={isBusy}
        onOpen={onOpen}
      />
    </DayCard>
  );
}
