import { useDispatch } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { transformDateAndTimeToIsoFormat } from '@/trackers/entry/entryDates';
import { ADD_NEW_JOURNAL_ENTRY, DELETE_JOURNAL_ENTRY, EDIT_JOURNAL_ENTRY } from './actions';
import type { JournalEntry, NewJournalEntry } from './api';
import { getTealiumHabitsTagsForJournal } from './habits';
import type { JournalEntryValues } from './JournalEntryParams';
import { toEntry } from './noteValues';

/**
 * Returns the functions that save and delete a note; `screenName` is for analytics. The note screen keeps them while it
 * is open, so they read the store only when they are called.
 */
export function useNoteActions(screenName: string) {
  const dispatch = useDispatch();

  const report = (action: 'add' | 'edit' | 'delete', entry: NewJournalEntry) =>
    tealium.trackEvent(
      'note_entry',
      withMembership({
        habit: getTealiumHabitsTagsForJournal(entry.habits),
        entry_date: transformDateAndTimeToIsoFormat(entry.log_date, entry.log_time),
        screen_name: screenName,
        action,
        note_type: 'journal',
      }),
    );

  return {
    saveNote: ({ id, ...values }: JournalEntryValues) => {
      const entry = toEntry(values);
      const isNew = id === undefined;
      dispatch(
        isNew ? ADD_NEW_JOURNAL_ENTRY.TRIGGER(entry) : EDIT_JOURNAL_ENTRY.TRIGGER({ id, ...entry }),
      );
      report(isNew ? 'add' : 'edit', entry);
    },
    deleteNote: (entry: JournalEntry) => {
      dispatch(DELETE_JOURNAL_ENTRY.TRIGGER(entry.id));
      report('delete', entry);
    },
  };
}
