import { inBothUnits } from '@/app/member/units/inBothUnits';
import { withEdits } from '@/core/store/withEdits';
import { momentOf, type WeightEntry, type WeightEntryEdit } from './api';
import { GRAMS_PER_POUND } from './units';

function change(entry: WeightEntry, edit: WeightEntryEdit): WeightEntry {
  const { date, value, isImperial, notes, source = entry.source } = edit;
  const { imperial, metric } = inBothUnits(Number(value), isImperial, GRAMS_PER_POUND / 1000);
  return {
    ...entry,
    // Without the space: `momentOf` takes a date that has one for a picked date.
    entryDateandTime: momentOf(date).replace(' ', 'T'),
    weight: { weightInPounds: imperial, weightInKilos: metric },
    notes,
    source,
  };
}

/** Returns the entries with these edits applied. The oldest edit comes first. */
export const withWeightEdits = (entries: WeightEntry[], edits: readonly WeightEntryEdit[]) =>
  withEdits(entries, edits, change);
