import { useDispatch } from 'react-redux';
import { ADD_NEW_MEAL, EDIT_NEW_MEAL, REMOVE_NEW_MEAL } from '@/trackers/meal/actions';
import type { Meal, MealDashboard, MealLog } from '@/trackers/meal/api';
import type { MealEntryValues } from '@/trackers/meal/editor/MealDetailsParams';
import { isRealMealEntry } from '@/trackers/meal/mealRows';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { tileEvents } from './tileEvents';

function toMeal(values: MealEntryValues): Meal {
  const { types, condiments, greens, fats, lean_type, notes, time } = values;
  return { types, condiments, greens, fats, lean_type, notes, log_time: time };
}

/** Gives the function that opens the editor, for a meal of the tile or for a new one, and carries out what it reports. */
export function useMealEditor(day: MealDashboard, isMain: boolean, onGoalReached: () => void) {
  const dispatch = useDispatch();
  const { navigate, goBack } = useNavigation();
  const events = tileEvents(day, isMain);

  const openNewMeal = () =>
    navigate(screens.NewMealEntry, {
      handleEditPress: (result) => {
        events.added(result);
        const reachesGoal = day.meals_logged === day.goal - 1 && isRealMealEntry(result.types);
        const callback = reachesGoal ? onGoalReached : undefined;
        dispatch(ADD_NEW_MEAL.TRIGGER({ ...toMeal(result), callback }));
      },
      handleCancelPress: events.abandoned,
    });

  const openMeal = (meal: MealLog) =>
    navigate(screens.MealDetails, {
      entryDetails: meal,
      handleEditPress: (result) => {
        events.edited(meal, result);
        dispatch(EDIT_NEW_MEAL.TRIGGER({ ...toMeal(result), id: meal.id }));
      },
      handleDeletePress: () => {
        events.deleted(meal);
        dispatch(REMOVE_NEW_MEAL.TRIGGER({ id: meal.id }));
        goBack();
      },
    });

  return (meal?: MealLog) => (meal ? openMeal(meal) : openNewMeal());
}
