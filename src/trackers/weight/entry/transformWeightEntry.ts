import type { EntryValues } from '@/trackers/entry/entryParams';
import { unitOf, type WeightEntry } from '@/trackers/weight/api';
import { roundHundredth } from '@/ui/format/numbers';

/** What the form shows of a stored entry. Google Fit's weights are stored with all their decimals: 81.5999984741211. */
export function transformWeightEntry(
  { id, entryDateandTime, weight, notes }: WeightEntry,
  isImperial: boolean,
): EntryValues {
  const value = roundHundredth(weight[unitOf(isImperial)]);
  return { id, date: entryDateandTime, value, notes };
}
