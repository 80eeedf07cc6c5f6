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
 * What the member last wrote into this note, or into a new one, where that isn't saved. A new one also takes what was
 * written into a note that has been deleted on another phone.
 */
export function getUnsavedJournalEntry({ journalTracker }: JournalTrackerSlice, id?: Identifier) {
  const { journalEntries, unsavedEntries } = journalTracker;
  if (id !== undefined) return unsavedEntries.find((entry) => entry.id === id);
  return unsavedEntries.find((entry) => !journalEntries.some((one) => one.id === entry.id));
}
