import type { Meal, MealLog } from '@/trackers/meal/api';
import { navigationService } from '@/ui/navigation/navigationService';
import { screens } from '@/ui/navigation/screens';
import type { MealDetailsParams, MealEntryValues } from './MealDetailsParams';

// What the tile, the day view and the calendar do alike with the editor.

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
