import { call, put } from 'typed-redux-saga';
import { every, latest } from '@/core/store/listeners';
import { navigationService } from '@/ui/navigation/navigationService';
import { screens } from '@/ui/navigation/screens';
import {
  ADD_NEW_JOURNAL_ENTRY,
  DELETE_JOURNAL_ENTRY,
  EDIT_JOURNAL_ENTRY,
  GET_JOURNAL_ENTRIES,
} from './actions';
import { journalTrackerAPI } from './api';
import type { JournalEntryParams } from './JournalEntryParams';

export function* listenForAddNewJournalTracker() {
  // Each of them: a note whose failure nobody waits for would be lost.
  yield* every(ADD_NEW_JOURNAL_ENTRY.TRIGGER, addNewJournalEntry);
  yield* every(EDIT_JOURNAL_ENTRY.TRIGGER, editJournalEntry);
  yield* latest(GET_JOURNAL_ENTRIES.TRIGGER, getJournalEntries);
  yield* latest(DELETE_JOURNAL_ENTRY.TRIGGER, deleteJournalEntry);
}

function* addNewJournalEntry({ payload }: ReturnType<typeof ADD_NEW_JOURNAL_ENTRY.TRIGGER>) {
  yield* put(ADD_NEW_JOURNAL_ENTRY.STARTED());
  const { data } = yield* call(journalTrackerAPI.addNewJournalEntry, payload);
  if (!data) {
    yield* put(ADD_NEW_JOURNAL_ENTRY.FAILED(payload));
    return;
  }
  yield* put(ADD_NEW_JOURNAL_ENTRY.COMPLETED());
  yield* put(GET_JOURNAL_ENTRIES.TRIGGER());
}

function* getJournalEntries() {
  yield* put(GET_JOURNAL_ENTRIES.STARTED());
  const { data } = yield* call(journalTrackerAPI.getJournalEntries);
  yield* put(data ? GET_JOURNAL_ENTRIES.COMPLETED(data) : GET_JOURNAL_ENTRIES.FAILED());
}

function* editJournalEntry({ payload }: ReturnType<typeof EDIT_JOURNAL_ENTRY.TRIGGER>) {
  yield* put(EDIT_JOURNAL_ENTRY.STARTED());
  const { data } = yield* call(journalTrackerAPI.editJournalEntry, payload);
  if (!data) {
    yield* put(EDIT_JOURNAL_ENTRY.FAILED(payload));
    return;
  }
  yield* put(EDIT_JOURNAL_ENTRY.COMPLETED());
  yield* put(GET_JOURNAL_ENTRIES.TRIGGER());
}

function* deleteJournalEntry({ payload }: ReturnType<typeof DELETE_JOURNAL_ENTRY.TRIGGER>) {
  yield* put(DELETE_JOURNAL_ENTRY.STARTED());
  const { status } = yield* call(journalTrackerAPI.deleteJournalEntry, payload);
  if (status === 204) {
    yield* put(DELETE_JOURNAL_ENTRY.COMPLETED());
    yield* put(GET_JOURNAL_ENTRIES.TRIGGER());
  } else {
    yield* put(DELETE_JOURNAL_ENTRY.FAILED());
  }
  if (isShown(payload)) yield* call(navigationService.goBack);
}

/** The member may have closed the note meanwhile, and opened another one. */
function isShown(id: number): boolean {
  const route = navigationService.getNavigationRef()?.getCurrentRoute();
  if (route?.name !== screens.NewJournalEntry) return false;
  const params = route.params as JournalEntryParams;
  return !params.isNewEntry && params.entryDetails.id === id;
}
