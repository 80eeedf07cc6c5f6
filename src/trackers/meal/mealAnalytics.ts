import type { MealLog } from './api';
import { getMealTypes, MealEntryType } from './mealTypes';

export const mealTealiumTypes: Readonly<Partial<Record<MealEntryType, string>>> = {
  [MealEntryType.Zestlet]: 'zestlet',
  [MealEntryType.Verdalo]: 'verdalo',
  [MealEntryType.EAA]: 'eaa',
  [MealEntryType.Snack]: 'snack',
  [MealEntryType.Other]: 'other',
  [MealEntryType.WheyProtein]: 'whey_protein',
  [MealEntryType.OtherMeal]: 'other_meal_old',
};

export function getMealTealiumType(type: MealEntryType): string | undefined {
  return mealTealiumTypes[type];
}

/** Returns names such as "eaa,snack". A type without a name in analytics comes last, as an empty item: "eaa,". */
export function getMealTealiumTypes(types: readonly MealEntryType[]): string {
  return types.length === 0 ? 'null' : types.map(getMealTealiumType).sort().join(',');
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

type Eaten = Partial<Pick<MealLog, 'types' | 'type' | 'greens' | 'fats' | 'condiments'>>;

/** The properties that describe a meal in events, whether it is logged or still in the editor. */
export function describeMeal(meal: Eaten) {
  const { greens = 0, fats = 0, condiments = 0 } = meal;
  return {
    meal_type: getMealTealiumTypes(getMealTypes(meal) ?? []),
    consumable_values: getTealiumConsumableValues(greens, fats, condiments),
  };
}
