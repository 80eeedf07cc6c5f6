/*
 * Lays the member's edits over the loaded history of one part, after turning each edit into the
 * shape of a loaded record.
 */
import { inBothUnits } from '@/app/member/units/inBothUnits';
import { withDayEdits } from '@/core/store/withEdits';
import { GRAMS_PER_POUND } from '@/trackers/weight/units';
import type { PartEntryEdit } from './actions';
import type { BodyCompositionRecord } from './api';
import type { BodyCompositionPartName } from './parts';

/**
 * An entry without `is_imperial` has no weight unit and keeps its single `value`. Otherwise both
 * unit fields are filled, so the record reads correctly after a change of units. The factor is
 * kilograms per pound.
 */
function recordOf({ entry }: PartEntryEdit): BodyCompositionRecord {
  const { value, is_imperial, ...record } = entry;
  if (is_imperial === undefined) return { ...record, value };
  const { imperial, metric } = inBothUnits(value, is_imperial, GRAMS_PER_POUND / 1000);
  return { ...record, value_imperial: imperial, value_metric: metric };
}

/** Returns this part's history with the part's edits applied. `edits` are oldest first, and may be of any part. */
export function withPartEdits(
  part: BodyCompositionPartName | null,
  entries: BodyCompositionRecord[] | null,
  edits: readonly PartEntryEdit[],
): BodyCompositionRecord[] | null {
  // Filtering keeps the edits oldest first. A history that is still null stays null, whatever
  // edits there are.
  const ofPart = edits.filter(({ bodyCompositionPart }) => bodyCompositionPart === part);
  return entries && withDayEdits(entries, ofPart, recordOf);
}
