import { createAction } from '@reduxjs/toolkit';
import { actionFamily, none, payload } from '@/core/store/actionFamily';
import type { JournalEntry, NewJournalEntry, UnsavedJournalEntry } from './api';

/** FAILED contains the note, so that what the member wrote isn't lost. */
export const ADD_NEW_JOURNAL_ENTRY = actionFamily('Add New Journal Entry', {
  TRIGGER: payload<NewJournalEntry>(),
  STARTED: none,
  COMPLETED: none,
  FAILED: payload<NewJournalEntry>(),
});

export const GET_JOURNAL_ENTRIES = actionFamily('Get Journal Entries', {
  TRIGGER: none,
  STARTED: none,
  COMPLETED: payload<JournalEntry[]>(),
  FAILED: none,
});

export const EDIT_JOURNAL_ENTRY = actionFamily('Edit Journal Entry', {
  TRIGGER: payload<JournalEntry>(),
  STARTED: none,
  COMPLETED: payload<JournalEntry>(),
  FAILED: none,
});

export const DELETE_JOURNAL_ENTRY = actionFamily('Delete Journal Entry', {
  TRIGGER: payload<JournalEntry['id']>(),
  STARTED: none,
  COMPLETED: payload<JournalEntry['id']>(),
  FAILED: none,
});

/** The member has saved this note again, or emptied it. */
export const FORGET_UNSAVED_JOURNAL_ENTRY = createAction<UnsavedJournalEntry>(
  '[Forget Unsaved Journal Entry]',
);
