import { inBothUnits, ML_PER_OUNCE } from '@/app/member/units/inBothUnits';
import { withEdits } from '@/core/store/withEdits';
import { dayOf } from '@/trackers/entry/days';
import type { WaterEntryEdit } from './actions';
import type { WaterEntry } from './api';

function change(entry: WaterEntry, { date, value, isImperial, notes }: WaterEntryEdit): WaterEntry {
  const { imperial, metric } = inBothUnits(value, isImperial, ML_PER_OUNCE);
  return {
    ...entry,
    log_date: dayOf(date),
    total_logged_imperial: imperial,
    total_logged_metric: metric,
    notes,
  };
}

/** Returns the history's entries with these edits applied. `edits` are in order, the oldest first. */
export const withWaterEdits = (entries: WaterEntry[], edits: readonly WaterEntryEdit[]) =>
  withEdits(entries, edits, change);
