import { MealEntryType } from './mealTypes';

const mealTealiumTypes: Readonly<Partial<Record<MealEntryType, string>>> = {
  [MealEntryType.Zestlet]: 'zestlet',
  [MealEntryType.Verdalo]: 'verdalo',
  [MealEntryType.EAA]: 'eaa',
  [MealEntryType.Snack]: 'snack',
  [MealEntryType.Other]: 'other',
  [MealEntryType.WheyProtein]: 'whey_protein',
  [MealEntryType.OtherMeal]: 'other_meal_old',
};

/** "eaa,snack". A type without a name stands last, as an empty item. */
export function getMealTealiumTypes(types: readonly MealEntryType[]): string {
  if (types.length === 0) return 'null';
  return types
    .map((type) => mealTealiumTypes[type])
    .sort()
    .join(',');
}

/** "greens:2,condiments:1" */
export function getTealiumConsumableValues(
  greens?: number,
  fats?: number,
  condiments?: number,
): string {
  const counts = Object.entries({ greens, fats, condiments });
  if (counts.every(([, count]) => count === 0)) return 'null';
  return counts
    .filter(([, count]) => count)
    .map(([name, count]) => `${name}:${count}`)
    .join(',');
}
