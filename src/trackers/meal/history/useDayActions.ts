/*
 * Turns what the member does on a day into store actions. `openMeal` hands the editor its
 * callbacks for saving, removing and cancelling, while `deleteAll` dispatches at once. They share
 * the record id, month and dates worked out at the top of the hook. Deletions and abandoned meals
 * are reported from here with the day as it was before the change.
 */
import { useDispatch } from 'react-redux';
import { getCorrectDate, readStoredDate } from '@/trackers/entry/entryDates';
import {
  ADD_NEW_MEAL,
  DELETE_MEAL_DAILY,
  EDIT_NEW_MEAL,
  GET_MEAL_HISTORY_ENTRY,
  REMOVE_NEW_MEAL,
} from '@/trackers/meal/actions';
import type { MealDashboard, MealLog } from '@/trackers/meal/api';
import type { MealEntryResult } from '@/trackers/meal/editor/MealDetailsParams';
import { openMealEditor, toMealFields } from '@/trackers/meal/editor/mealEntry';
import { trackAbandonedMeal, trackDeletedMeals } from '@/trackers/meal/historyEvents';
import { describeMeal } from '@/trackers/meal/mealAnalytics';
import { getMealCalendarTimeframe } from '@/trackers/meal/mealDays';
import { navigationService } from '@/ui/navigation/navigationService';
import type { MealDayParams } from './MealDayParams';

/** The member's actions on a day. An open editor keeps this day's record, even if another day is loaded meanwhile. */
export function useDayActions(day: MealDashboard, { initialDate, viewType }: MealDayParams) {
  const dispatch = useDispatch();
  // Swaps the order of the date: "2026-03-05" becomes "05-03-2026", the form in which days are
  // requested.
  const logDate = getCorrectDate(initialDate);
  const month = readStoredDate(initialDate);
  // `getMonth` counts from 0 and the timeframe from 1: March gives 2, and so "01-03-2026".
  const timeframe = getMealCalendarTimeframe(month.getMonth() + 1, month.getFullYear());
  const fromHistory = { history: true, dailyId: day.meal_daily_id, timeframe };

  const save = ({ entryDetails: original, ...meal }: MealEntryResult) => {
    // `date` is the day chosen in the editor and `log_date` the shown one. They differ when a meal
    // is moved.
    const days = { date: meal.date, log_date: logDate };
    const request = { ...toMealFields(meal), ...days, ...fromHistory, viewType };
    dispatch(
      original
        ? EDIT_NEW_MEAL.TRIGGER({
            ...request,
            id: original.id,
            original_value: describeMeal(original).meal_type,
            original_time: original.log_time,
            original_date: initialDate,
          })
        : ADD_NEW_MEAL.TRIGGER(request),
    );
  };

  const remove = (meal: MealLog) => {
    dispatch(REMOVE_NEW_MEAL.TRIGGER({ id: meal.id, date: logDate, ...fromHistory }));
    navigationService.goBack();
    // `day` still contains the meal here, and the report subtracts it.
    trackDeletedMeals(logDate, day, viewType, meal);
    dispatch(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date: logDate }));
  };

  return {
    openMeal: (meal?: MealLog) =>
      openMealEditor(meal, {
        date: initialDate,
        isHistoryEntry: true,
        handleEditPress: save,
        handleDeletePress: remove,
        handleCancelPress: (entered) => trackAbandonedMeal(entered, day, viewType),
      }),
    deleteAll: () => {
      // Takes the date with the year first, because the saga turns it round itself.
      dispatch(DELETE_MEAL_DAILY.TRIGGER({ timeframe, date: initialDate }));
      trackDeletedMeals(logDate, day, viewType);
    },
  };
}
