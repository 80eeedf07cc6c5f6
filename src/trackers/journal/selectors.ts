import type { JournalTrackerSlice } from './reducer';

export const getJournalTrackerState = (state: JournalTrackerSlice) => state.journalTracker;
export const getJournalTrackerIsLoading = (state: JournalTrackerSlice) =>
  state.journalTracker.isLoading;
export const getHasJournalLoadFailed = (state: JournalTrackerSlice) =>
  state.journalTracker.hasLoadFailed;
export const getJournalTrackerEntries = (state: JournalTrackerSlice) =>
  state.journalTracker.journalEntries;

/** What the member last wrote into this note, or into a new one, where that isn't saved. */
export const getUnsavedJournalEntry = (state: JournalTrackerSlice, id?: number) =>
  state.journalTracker.unsavedEntries.find((entry) => entry.id === id);
