import type { MealLog } from '@/trackers/meal/api';
import { LeanType, MealEntryType } from '@/trackers/meal/mealTypes';
import { consumables } from '@/trackers/meal/tile/consumables';
import type { MealEntryValues } from './MealDetailsParams';
import { getMealTypes } from './mealEntry';

/** What was eaten. */
type MealContents = Pick<MealEntryValues, 'types' | 'lean_type' | 'greens' | 'fats' | 'condiments'>;

export function contentsOf(log: Partial<MealLog> = {}): MealContents {
  const { lean_type, greens = 0, fats = 0, condiments = 0 } = log;
  return { types: getMealTypes(log), lean_type, greens, fats, condiments };
}

/** The lean protein leaves with the Verdalo meal that it belongs to. */
export function toggleType(contents: MealContents, type: MealEntryType): MealContents {
  const { types, lean_type } = contents;
  if (!types.includes(type)) return { ...contents, types: [...types, type] };
  return {
    ...contents,
    types: types.filter((other) => other !== type),
    lean_type: type === MealEntryType.Verdalo ? LeanType.Unselected : lean_type,
  };
}

export function isSameContents(one: MealContents, other: MealContents): boolean {
  const sortedTypes = ({ types }: MealContents) => [...types].sort().join();
  return (
    sortedTypes(one) === sortedTypes(other) &&
    one.lean_type === other.lean_type &&
    consumables.every(({ name }) => one[name] === other[name])
  );
}
