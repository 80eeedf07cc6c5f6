/*
 * Reads, changes and compares what was eaten in a meal, apart from its date, time and notes. The
 * functions are pure: each leaves its arguments as they were.
 */
import type { MealLog } from '@/trackers/meal/api';
import { consumables } from '@/trackers/meal/consumables';
import { getMealTypes, LeanType, MealEntryType } from '@/trackers/meal/mealTypes';
import { toggled } from '@/ui/controls/ticks';
import type { MealEntryValues } from './MealDetailsParams';

/** What was eaten. */
export type MealContents = Pick<
  MealEntryValues,
  'types' | 'lean_type' | 'greens' | 'fats' | 'condiments'
>;

/**
 * The defaults apply to undefined values only. Without a log the result is an empty meal: no types
 * and three zeros.
 */
export function contentsOf(log: Partial<MealLog> = {}): MealContents {
  const { lean_type, greens = 0, fats = 0, condiments = 0 } = log;
  return { types: getMealTypes(log) ?? [], lean_type, greens, fats, condiments };
}

/** Adds or removes a type. Removing the Verdalo meal also clears its lean protein. */
export function toggleType(contents: MealContents, type: MealEntryType): MealContents {
  const types = toggled(contents.types, type);
  // Checked after the toggle, so adding the Verdalo meal or toggling another type leaves
  // `lean_type` alone.
  const isVerdaloGone = type === MealEntryType.Verdalo && !types.includes(type);
  return { ...contents, types, ...(isVerdaloGone && { lean_type: LeanType.Unselected }) };
}

export function isSameContents(one: MealContents, other: MealContents): boolean {
  // Sorts a copy, because `types` keeps the order of choice. Two meals with the same types chosen
  // in a different order count as equal.
  const sortedTypes = ({ types }: MealContents) => [...types].sort().join();
  return (
    sortedTypes(one) === sortedTypes(other) &&
    one.lean_type === other.lean_type &&
    consumables.every(({ name }) => one[name] === other[name])
  );
}
