import type { JournalEntry } from './api';
import type { HabitsTagsEnum } from './habits';

/** What the note screen hands back. */
export interface JournalEntryValues {
  /** "DD-MM-YYYY" */
  date: string;
  /** "14:05:00" */
  time: string;
  notes: string;
  /** Absent for a note that the back end doesn't have. */
  id?: JournalEntry['id'];
  tags: HabitsTagsEnum[];
}

/** What a screen gives the note screen that it opens. */
export type JournalEntryParams = {
  handleEditPress: (values: JournalEntryValues) => void;
  handleCancelPress?: (values: JournalEntryValues) => void;
} & (
  | {
      isNewEntry: true;
      /** Selected from the start. */
      tags?: HabitsTagsEnum[];
    }
  | {
      isNewEntry: false;
      handleDeletePress: (id: JournalEntry['id']) => void;
      entryDetails: JournalEntry;
    }
);
