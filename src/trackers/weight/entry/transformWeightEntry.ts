import type { EntryValues } from '@/trackers/entry/entryParams';
import { unitOf, type WeightEntry } from '@/trackers/weight/api';
import { roundHundredth } from '@/ui/format/numbers';

/** What the form shows of a stored entry. */
export function transformWeightEntry(
  { id, entryDateandTime, weight, notes }: WeightEntry,
  isImperial: boolean,
): EntryValues {
  return { id, date: entryDateandTime, value: roundHundredth(weight[unitOf(isImperial)]), notes };
}
