import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { formatAMPM } from '@/trackers/entry/clockTime';
import type { MealDashboard, MealLog } from '@/trackers/meal/api';
import type { ExpectedMeal } from '@/trackers/meal/mealRows';
import { getMealTypes } from '@/trackers/meal/mealTypes';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { testIDs } from '@/ui/testIDs/testIDs';
import { MealItem } from './MealItem';
import { MealLink } from './MealLink';
import { MealSummary } from './MealSummary';

const MOST_LOGS = 12;
/** Padding above and below the spinner, for each logged meal. */
const ROOM_PER_MEAL = 40;
export const MEAL_ROW_GAP = 8;

const MealItemsContainer = styled.View`
  row-gap: ${MEAL_ROW_GAP}px;
  margin-top: 12px;
`;

interface DayOfMealsProps {
  day: MealDashboard;
  /** Shown at the end of the summary. */
  calories?: ReactNode;
  rows: readonly (MealLog | ExpectedMeal)[];
  /** Once this many meals are logged, a link offers another one, up to `MOST_LOGS`. Undefined means no link. */
  additionalFrom?: number;
  /** True while a meal is being added or removed. */
  isBusy: boolean;
  /** Called without a meal to log a new one. */
  onOpen: (meal?: MealLog) => void;
  /** Under the rows. */
  children?: ReactNode;
}

/** The summary and the rows of a day, for the tile and for the history. */
export function DayOfMeals({
  day,
  calories,
  rows,
  additionalFrom,
  isBusy,
  onOpen,
  children,
}: DayOfMealsProps) {
  const { t } = i18nService.useTranslation();
  // The spinner takes the height that the day had, so that it causes no layout shift.
  const [height, setHeight] = useState<number>();
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // In a browser a covered screen has no size.
    if (layout.height > 0) setHeight(layout.height);
  };

  if (isBusy) {
    // A day that is busy from the start was never measured.
    const roomAround = ROOM_PER_MEAL * day.meal_logs.length;
    return <LoadingIndicator style={height ? { height } : { paddingVertical: roomAround }} />;
  }

  const offersAdditional =
    Boolean(additionalFrom && day.meals_logged >= additionalFrom) &&
    day.meal_logs.length < MOST_LOGS;
  return (
    <View onLayout={measure}>
      <MealSummary day={day} calories={calories} />
      <MealItemsContainer>
        {rows.map((row, place) =>
          'id' in row ? (
            <MealItem
              key={row.id}
              time={formatAMPM(row.log_time)}
              // A log with neither `types` nor `type` is rendered as an open row, for the member to fill in.
              types={getMealTypes(row)}
              greens={row.greens}
              fats={row.fats}
              condiments={row.condiments}
              notes={row.notes}
              onPress={() => onOpen(row)}
            />
          ) : (
            // biome-ignore lint/suspicious/noArrayIndexKey: a meal still to come has no ID, only its position
            <MealItem key={`open ${place}`} time={row.log_time} onPress={onOpen} />
          ),
        )}
        {offersAdditional && (
          <MealLink
            title={`${t('trackers.meal.trackAdditional')} +`}
            testId={testIDs.mealTracker.tile.addAnotherMeal}
            onPress={onOpen}
          />
        )}
      </MealItemsContainer>
      {children}
    </View>
  );
}
