import { createReducer, isAnyOf, original } from '@reduxjs/toolkit';
import { endingsOf } from '@/core/store/actionFamily';
import {
  ADD_NEW_JOURNAL_ENTRY,
  DELETE_JOURNAL_ENTRY,
  EDIT_JOURNAL_ENTRY,
  FORGET_UNSAVED_JOURNAL_ENTRY,
  GET_JOURNAL_ENTRIES,
} from './actions';
import type { JournalEntry, UnsavedJournalEntry } from './api';
import { findArrived } from './noteValues';

interface JournalTrackerState {
  /** Set by the request that started or ended last, of whichever kind. */
  isLoading: boolean;
  hasLoadFailed: boolean;
  /** In the back end's order. */
  journalEntries: JournalEntry[];
  /** False until the list has loaded. Until then, an empty list doesn't mean that the member has no notes. */
  areEntriesKnown: boolean;
  /** New notes that could not be saved, and changes that have not been saved yet, oldest first. */
  unsavedEntries: UnsavedJournalEntry[];
}

export interface JournalTrackerSlice {
  journalTracker: JournalTrackerState;
}

const initialState: JournalTrackerState = {
  isLoading: false,
  hasLoadFailed: false,
  journalEntries: [],
  areEntriesKnown: false,
  unsavedEntries: [],
};

const without = (unsaved: UnsavedJournalEntry[], stored: JournalEntry[]) =>
  unsaved.filter((entry) => !findArrived(stored, entry));

const families = [
  ADD_NEW_JOURNAL_ENTRY,
  GET_JOURNAL_ENTRIES,
  EDIT_JOURNAL_ENTRY,
  DELETE_JOURNAL_ENTRY,
];

export const journalTrackerReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(GET_JOURNAL_ENTRIES.STARTED, (state) => {
      state.hasLoadFailed = false;
    })
    .addCase(GET_JOURNAL_ENTRIES.FAILED, (state) => {
      state.hasLoadFailed = true;
    })
    .addCase(GET_JOURNAL_ENTRIES.COMPLETED, (state, { payload }) => {
      state.journalEntries = payload;
      state.areEntriesKnown = true;
      state.unsavedEntries = without(state.unsavedEntries, payload);
    })
    .addCase(ADD_NEW_JOURNAL_ENTRY.FAILED, (state, { payload }) => {
      state.unsavedEntries.push(payload);
    })
    // Keep the change from the start, not only after a failure: a note reopened before the response must show it.
    .addCase(EDIT_JOURNAL_ENTRY.TRIGGER, (state, { payload }) => {
      const others = state.unsavedEntries.filter(({ id }) => id !== payload.id);
      state.unsavedEntries = [...others, payload];
    })
    // In the next two cases, change the list now: the reload may be slow or fail.
    .addCase(EDIT_JOURNAL_ENTRY.COMPLETED, (state, { payload }) => {
      const place = state.journalEntries.findIndex(({ id }) => id === payload.id);
      if (place >= 0) state.journalEntries[place] = payload;
      state.unsavedEntries = without(state.unsavedEntries, [payload]);
    })
    .addCase(DELETE_JOURNAL_ENTRY.COMPLETED, (state, { payload }) => {
      state.journalEntries = state.journalEntries.filter(({ id }) => id !== payload);
      state.unsavedEntries = state.unsavedEntries.filter(({ id }) => id !== payload);
    })
    .addCase(FORGET_UNSAVED_JOURNAL_ENTRY, (state, { payload }) => {
      state.unsavedEntries = state.unsavedEntries.filter((entry) => original(entry) !== payload);
    })
    .addMatcher(isAnyOf(...families.map(({ STARTED }) => STARTED)), (state) => {
      state.isLoading = true;
    })
    .addMatcher(isAnyOf(...endingsOf(families)), (state) => {
      state.isLoading = false;
    });
});
