import type { Identifier } from '@/core/http/shapes';
import type { SaveOutcome } from './saveEntry';
import type { TrackerDetailsData } from './TrackerDetailsData';

// Route parameters of the entry screens, which save and delete entries through these handlers.

export interface NewEntryValues {
  value: number;
  /** In the format of `pickedDateText`: "Thu Dec 17 2026 08:05:00 GMT-0500". */
  date: string;
  notes?: string;
}

export interface NewEntryParams {
  handleNewEntry: (entry: NewEntryValues) => Promise<SaveOutcome>;
  /** The value is what the member has typed by then, if anything. */
  handleNewEntryCancel: (entry: { value?: string; date: string }) => void;
  /** The header takes the tracker's kind from it. */
  details: TrackerDetailsData;
}

export interface EntryValues {
  id: Identifier;
  /** As stored until the member picks another date, which is in the format of `pickedDateText`. */
  date: string;
  value: number;
  notes?: string;
}

export interface EntryDetailsParams<Entry> {
  entryDetails: Entry;
  handleDeletePress: (entry: Entry) => void;
  handleEditPress: (edit: EntryValues & { entryDetails: Entry }) => Promise<SaveOutcome>;
  handleCancelPress: (entry: { value: number; date: string }) => void;
  /** The header takes the tracker's kind from it. */
  details: TrackerDetailsData;
}
