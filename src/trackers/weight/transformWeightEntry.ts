import type { EntryValues } from '@/trackers/entry/entryParams';
import type { WeightEntry } from './api';

/** What the form shows of a stored entry. */
export function transformWeightEntry(
  { id, entryDateandTime, weight }: WeightEntry,
  isImperial: boolean,
): EntryValues {
  const value = isImperial ? weight.weightInPounds : weight.weightInKilos;
  return { id, date: entryDateandTime, value };
}
