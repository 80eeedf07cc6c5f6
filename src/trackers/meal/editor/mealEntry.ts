import type { Meal, MealLog } from '@/trackers/meal/api';
import { navigationService } from '@/ui/navigation/navigationService';
import { screens } from '@/ui/navigation/screens';
import type { MealDetailsParams, MealEntryValues } from './MealDetailsParams';

// Shared by the tile, the day view and the month's history, which all open the editor.

/** Opens a logged meal or, without one, a new meal. Only leaving a new meal counts as abandoning it. */
export function openMealEditor(
  entryDetails: MealLog | undefined,
  { handleCancelPress, ...params }: Omit<MealDetailsParams, 'entryDetails'>,
): void {
  if (entryDetails) navigationService.navigate(screens.MealDetails, { ...params, entryDetails });
  else navigationService.navigate(screens.NewMealEntry, { ...params, handleCancelPress });
}

/** Returns the meal's own fields for a request to add or edit it. */
export function toMealFields(values: MealEntryValues): Meal {
  const { types, condiments, greens, fats, lean_type, notes, time } = values;
  return { types, condiments, greens, fats, lean_type, notes, log_time: time };
}
