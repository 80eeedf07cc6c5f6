import type { Meal, MealLog } from '@/trackers/meal/api';
import { getMealTealiumTypes, getTealiumConsumableValues } from '@/trackers/meal/mealAnalytics';
import type { MealEntryType } from '@/trackers/meal/mealTypes';
import { navigationService } from '@/ui/navigation/navigationService';
import { screens } from '@/ui/navigation/screens';
import type { MealDetailsParams, MealEntryValues } from './MealDetailsParams';

// What the tile, the day view and the calendar do alike with the editor.

type Eaten = Partial<Pick<MealLog, 'types' | 'type' | 'greens' | 'fats' | 'condiments'>>;

/** Older logs have one `type` in place of the list. */
export function getMealTypes({ types, type }: Eaten): MealEntryType[] {
  return types ?? (typeof type === 'number' ? [type] : []);
}

/** Opens a logged meal or, without one, a new meal. Only leaving a new meal counts as abandoning it. */
export function openMealEditor(
  entryDetails: MealLog | undefined,
  { handleCancelPress, ...params }: Omit<MealDetailsParams, 'entryDetails'>,
): void {
  if (entryDetails) navigationService.navigate(screens.MealDetails, { ...params, entryDetails });
  else navigationService.navigate(screens.NewMealEntry, { ...params, handleCancelPress });
}

/** The meal itself in a request to add or edit one. */
export function toMealFields(values: MealEntryValues): Meal {
  const { types, condiments, greens, fats, lean_type, notes, time } = values;
  return { types, condiments, greens, fats, lean_type, notes, log_time: time };
}

/** What every event says of a meal, whether it is logged or still in the editor. */
export function describeMeal(meal: Eaten) {
  const { greens = 0, fats = 0, condiments = 0 } = meal;
  return {
    meal_type: getMealTealiumTypes(getMealTypes(meal)),
    consumable_values: getTealiumConsumableValues(greens, fats, condiments),
  };
}
