import { call, put } from 'typed-redux-saga';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
import { every, inTurn, latest } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { leaveEntry } from '@/trackers/entry/leaveEntry';
import { screens } from '@/ui/navigation/screens';
import {
  ADD_NEW_JOURNAL_ENTRY,
  DELETE_JOURNAL_ENTRY,
  EDIT_JOURNAL_ENTRY,
  GET_JOURNAL_ENTRIES,
} from './actions';
import { journalTrackerAPI } from './api';

export function* listenForAddNewJournalTracker() {
  // Not `latest`: it would cancel the worker of an earlier note, and if that save failed, the note would be lost.
  yield* every(ADD_NEW_JOURNAL_ENTRY.TRIGGER, addNewJournalEntry);
  // Send edits one at a time: a slow one must not overwrite the next one.
  yield* inTurn(EDIT_JOURNAL_ENTRY.TRIGGER, editJournalEntry);
  yield* every(DELETE_JOURNAL_ENTRY.TRIGGER, deleteJournalEntry);
  yield* latest(GET_JOURNAL_ENTRIES.TRIGGER, getJournalEntries);
}

// Reload the list after a failed change too: it shows whether the change was saved and only the response was lost.

function* addNewJournalEntry({ payload }: ReturnType<typeof ADD_NEW_JOURNAL_ENTRY.TRIGGER>) {
  yield* request(
    { ...ADD_NEW_JOURNAL_ENTRY, FAILED: () => ADD_NEW_JOURNAL_ENTRY.FAILED(payload) },
    () => journalTrackerAPI.addNewJournalEntry(payload),
  );
  yield* put(GET_JOURNAL_ENTRIES.TRIGGER());
}

function* getJournalEntries() {
  yield* request(GET_JOURNAL_ENTRIES, journalTrackerAPI.getJournalEntries);
}

function* editJournalEntry({ payload }: ReturnType<typeof EDIT_JOURNAL_ENTRY.TRIGGER>) {
  yield* request(
    { ...EDIT_JOURNAL_ENTRY, COMPLETED: () => EDIT_JOURNAL_ENTRY.COMPLETED(payload) },
    () => journalTrackerAPI.editJournalEntry(payload),
  );
  yield* put(GET_JOURNAL_ENTRIES.TRIGGER());
}

function* deleteJournalEntry({ payload: id }: ReturnType<typeof DELETE_JOURNAL_ENTRY.TRIGGER>) {
  yield* request(
    { ...DELETE_JOURNAL_ENTRY, COMPLETED: () => DELETE_JOURNAL_ENTRY.COMPLETED(id) },
    () => journalTrackerAPI.deleteJournalEntry(id).then(treatNotFoundAsDeleted),
  );
  yield* put(GET_JOURNAL_ENTRIES.TRIGGER());
  yield* call(leaveEntry, screens.NewJournalEntry, id);
}
