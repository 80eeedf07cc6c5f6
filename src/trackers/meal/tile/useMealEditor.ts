import { useDispatch } from 'react-redux';
import { ADD_NEW_MEAL, EDIT_NEW_MEAL, REMOVE_NEW_MEAL } from '@/trackers/meal/actions';
import type { MealDashboard, MealLog } from '@/trackers/meal/api';
import type { MealEntryResult } from '@/trackers/meal/editor/MealDetailsParams';
import { openMealEditor, toMealFields } from '@/trackers/meal/editor/mealEntry';
import { isRealMealEntry } from '@/trackers/meal/mealRows';
import { navigationService } from '@/ui/navigation/navigationService';
import { tileEvents } from './tileEvents';

/**
 * Returns a function that opens the editor for a meal of the tile, or for a new one, and sends what the editor reports.
 * The requests say which day they mean, since midnight may pass while the editor is open.
 */
export function useMealEditor(day: MealDashboard, isMain: boolean, onGoalReached: () => void) {
  const dispatch = useDispatch();
  const events = tileEvents(day, isMain);
  const dailyId = day.meal_daily_id;

  const add = (result: MealEntryResult) => {
    events.added(result);
    // The editor may have been opened the evening before.
    const isOfThisDay = result.date === day.log_date;
    const isLastOfGoal = day.meals_logged === day.goal - 1 && isRealMealEntry(result.types);
    const callback = isOfThisDay && isLastOfGoal ? onGoalReached : undefined;
    dispatch(ADD_NEW_MEAL.TRIGGER({ ...toMealFields(result), date: result.date, callback }));
  };

  const edit = (meal: MealLog, result: MealEntryResult) => {
    events.edited(meal, result);
    const fields = toMealFields(result);
    dispatch(EDIT_NEW_MEAL.TRIGGER({ ...fields, id: meal.id, date: day.log_date, dailyId }));
  };

  const remove = (meal: MealLog) => {
    events.deleted(meal);
    dispatch(REMOVE_NEW_MEAL.TRIGGER({ id: meal.id, dailyId }));
    navigationService.goBack();
  };

  return (meal?: MealLog) =>
    openMealEditor(meal, {
      handleEditPress: (result) => (meal ? edit(meal, result) : add(result)),
      handleDeletePress: remove,
      handleCancelPress: events.abandoned,
    });
}
