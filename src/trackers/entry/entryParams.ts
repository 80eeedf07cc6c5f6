import type { Identifier } from '@/core/http/shapes';
import type { SaveOutcome } from './saveEntry';
import type { TrackerDetailsData } from './TrackerDetailsData';

// What a list gives the entry screens that it opens. The screens send nothing themselves: they call back.

export interface NewEntryValues {
  value: number;
  /** As `pickedDateText` writes it. */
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
  /** As stored until the member picks another, then as `pickedDateText` writes it. */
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
