import type { Identifier } from '@/core/http/shapes';
import type { JournalTrackerSlice } from './reducer';

export const getJournalTrackerState = (state: JournalTrackerSlice) => state.journalTracker;
export const getJournalTrackerIsLoading = (state: JournalTrackerSlice) =>
  state.journalTracker.isLoading;
export const getHasJournalLoadFailed = (state: JournalTrackerSlice) =>
  state.journalTracker.hasLoadFailed;
export const getJournalTrackerEntries = (state: JournalTrackerSlice) =>
  state.journalTracker.journalEntries;
export const getAreJournalEntriesKnown = (state: JournalTrackerSlice) =>
  state.journalTracker.areEntriesKnown;

/**
 * Returns what the member last wrote into this note, if that isn't saved. Without an `id`, returns an unsaved new note,
 * or the unsaved change to a note that was deleted on another phone.
 */
export function getUnsavedJournalEntry({ journalTracker }: JournalTrackerSlice, id?: Identifier) {
  const { journalEntries, unsavedEntries } = journalTracker;
  if (id !== undefined) return unsavedEntries.find((entry) => entry.id === id);
  return unsavedEntries.find((entry) => !journalEntries.some((one) => one.id === entry.id));
}
