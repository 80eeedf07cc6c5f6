import { type DateTimeNote, isSameDateTimeNote } from '@/trackers/entry/useDateTimeNote';
import type { JournalEntry, NewJournalEntry, UnsavedJournalEntry } from './api';
import { getArraysAreEqual } from './habits';
import type { JournalEntryValues } from './JournalEntryParams';

export function toEntry({ date, time, notes, tags }: JournalEntryValues): NewJournalEntry {
  return { log_date: date, log_time: time, entry: notes, habits: tags };
}

export function toDateTimeNote({ log_date, log_time, entry }: NewJournalEntry): DateTimeNote {
  return { date: log_date, time: log_time, note: entry };
}

export function isSameNote(one: NewJournalEntry, other: NewJournalEntry): boolean {
  return (
    isSameDateTimeNote(toDateTimeNote(one), toDateTimeNote(other)) &&
    getArraysAreEqual(one.habits, other.habits)
  );
}

/** Finds the unsaved note among the stored ones. A match after a failed save means that only the response was lost. */
export function findArrived(entries: readonly JournalEntry[], unsaved: UnsavedJournalEntry) {
  return entries.find(
    (entry) => (unsaved.id ?? entry.id) === entry.id && isSameNote(entry, unsaved),
  );
}
