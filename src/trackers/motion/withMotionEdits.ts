import { withEdits } from '@/core/store/withEdits';
import { dayOf } from '@/trackers/entry/days';
import type { EntryValues } from '@/trackers/entry/entryParams';
import type { MotionLogEntry } from './api';

function change(entry: MotionLogEntry, { date, value, notes }: EntryValues): MotionLogEntry {
  return { ...entry, log_date: dayOf(date), total_logged: value, notes };
}

/** Returns the history's entries with these edits applied. `edits` are in order, the oldest first. */
export const withMotionEdits = (entries: MotionLogEntry[], edits: readonly EntryValues[]) =>
  withEdits(entries, edits, change);
