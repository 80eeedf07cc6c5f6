import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import type {
  EntryDetailsParams,
  EntryValues,
  NewEntryParams,
  NewEntryValues,
} from './entryParams';
import { sendEntry } from './saveEntry';

export type EntryEventName =
  | 'save_new_entry'
  | 'abandon_new_entry'
  | 'view_entry'
  | 'edit_entry'
  | 'abandon_edit_entry'
  | 'delete_entry';

/** Contains what the member has entered or, for an entry that is viewed or deleted, its stored values. */
export interface EntryEvent<Entry> {
  name: EntryEventName;
  date: string;
  value?: number | string;
  notes?: string;
  /** The entry before an edit. */
  original?: Entry;
}

/** The entry screens keep these functions, and units may change meanwhile: read those from the store in each call. */
interface Tracker<Entry> {
  add: (values: NewEntryValues) => UnknownAction;
  edit: (values: EntryValues & { entryDetails: Entry }) => UnknownAction;
  remove: (entry: Entry) => UnknownAction;
  valuesOf: (entry: Entry) => EntryValues;
  report: (event: EntryEvent<Entry>) => void;
  /** Called after the back end has accepted a new or changed entry. */
  onSaved?: (event: EntryEvent<Entry>) => void;
}

/** Creates the handlers that a tracker's list passes to its two entry screens, for a new and for a stored entry. */
export function entryHandlers<Entry>(
  dispatch: Dispatch,
  { add, edit, remove, valuesOf, report, onSaved }: Tracker<Entry>,
) {
  const save = async (event: EntryEvent<Entry>, trigger: UnknownAction) => {
    report(event);
    const outcome = await sendEntry(dispatch, trigger);
    if (!outcome.refusal) onSaved?.(event);
    return outcome;
  };

  const newEntry: Omit<NewEntryParams, 'details'> = {
    handleNewEntry: (values) => save({ name: 'save_new_entry', ...values }, add(values)),
    handleNewEntryCancel: (values) => report({ name: 'abandon_new_entry', ...values }),
  };

  /** Reports the entry as viewed. */
  const viewEntry = (entry: Entry): Omit<EntryDetailsParams<Entry>, 'details'> => {
    report({ name: 'view_entry', ...valuesOf(entry) });
    return {
      entryDetails: entry,
      handleEditPress: (values) =>
        save({ name: 'edit_entry', ...values, original: entry }, edit(values)),
      handleCancelPress: (values) => report({ name: 'abandon_edit_entry', ...values }),
      handleDeletePress: () => {
        report({ name: 'delete_entry', ...valuesOf(entry) });
        dispatch(remove(entry));
      },
    };
  };

  return { newEntry, viewEntry };
}
