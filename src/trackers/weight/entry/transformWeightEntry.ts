import type { EntryValues } from '@/trackers/entry/entryParams';
import { unitOf, type WeightEntry } from '@/trackers/weight/api';

/** What the form shows of a stored entry. */
export function transformWeightEntry(
  { id, entryDateandTime, weight, notes }: WeightEntry,
  isImperial: boolean,
): EntryValues {
  return { id, date: entryDateandTime, value: weight[unitOf(isImperial)], notes };
}
