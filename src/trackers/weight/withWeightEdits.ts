import { inBothUnits } from '@/app/member/units/inBothUnits';
import { withEdits } from '@/core/store/withEdits';
import { momentOf, type WeightEntry, type WeightEntryEdit } from './api';
import { GRAMS_PER_POUND } from './units';

function change(entry: WeightEntry, edit: WeightEntryEdit): WeightEntry {
  const { date, value, isImperial, notes, source = entry.source } = edit;
  const { imperial, metric } = inBothUnits(Number(value), isImperial, GRAMS_PER_POUND / 1000);
  return {
    ...entry,
    // Replace the space: `momentOf` would take a date that contains one for a picked date.
    entryDateandTime: momentOf(date).replace(' ', 'T'),
    weight: { weightInPounds: imperial, weightInKilos: metric },
    notes,
    source,
  };
}

/** Returns the entries with these edits applied. `edits` has to begin with the oldest. */
export const withWeightEdits = (entries: WeightEntry[], edits: readonly WeightEntryEdit[]) =>
  withEdits(entries, edits, change);
