/*
 * Lays measurement edits over a loaded history, both for the reducer's confirmed edits and for the
 * selector's pending ones.
 */
import { CENTIMETRES_PER_INCH, inBothUnits } from '@/app/member/units/inBothUnits';
import { withDayEdits } from '@/core/store/withEdits';
import type { BodyPartChange, BodyPartEntry } from './records';

function entryOf({ entry: { log_date, value, is_imperial } }: BodyPartChange): BodyPartEntry {
  // An edit has one value and its unit, but an entry needs the value in both.
  const { imperial, metric } = inBothUnits(value, is_imperial, CENTIMETRES_PER_INCH);
  return { log_date, value_imperial: imperial, value_metric: metric };
}

/** Returns the history with this body part's edits applied. `edits` starts with the oldest. */
export function withMeasurementEdits(
  bodyPart: string | null,
  entries: BodyPartEntry[] | null,
  edits: readonly BodyPartChange[],
): BodyPartEntry[] | null {
  const ofPart = edits.filter((edit) => edit.bodyPart === bodyPart);
  // A history that isn't loaded stays null, even if there are edits.
  return entries && withDayEdits(entries, ofPart, entryOf);
}
