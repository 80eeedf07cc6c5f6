import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { NewEntryWrapper } from '@/trackers/entry/NewEntryWrapper';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { testIDs } from '@/ui/testIDs/testIDs';
import { DeleteEntryButton, Wrapper } from '@/ui/trackerForm/DeleteEntryButton';
import { FORGET_UNSAVED_JOURNAL_ENTRY, GET_JOURNAL_ENTRIES } from './actions';
import type { NewJournalEntry } from './api';
import { EditJournalEntryForm } from './EditJournalEntryForm';
import type { HabitsTagsEnum } from './habits';
import type { JournalEntryParams, JournalEntryValues } from './JournalEntryParams';
import { findArrived } from './noteValues';
import type { JournalTrackerSlice } from './reducer';
import {
  getJournalTrackerEntries,
  getJournalTrackerIsLoading,
  getUnsavedJournalEntry,
} from './selectors';

function emptyNote(habits: HabitsTagsEnum[] = []): NewJournalEntry {
  const now = (pattern: string) => timeProcessing.format(undefined, pattern);
  return { log_date: now('DD-MM-YYYY'), log_time: now('HH:mm:00'), entry: '', habits };
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'New Journal Entry': JournalEntryParams;
  }
}

/** Writes a note, or shows a stored one to change or delete it. */
export function JournalDetails({ route: { params } }: ScreenProps<'New Journal Entry'>) {
  // The key remounts the form for another note: if this screen is already open, React Navigation may only replace its
  // parameters.
  return <Note key={params.isNewEntry ? 'new' : params.entryDetails.id} params={params} />;
}

function Note({ params }: { params: JournalEntryParams }) {
  const { dispatch, getState } = useStore<JournalTrackerSlice>();
  const isLoading = useSelector(getJournalTrackerIsLoading);
  const stored = params.isNewEntry ? undefined : params.entryDetails;

  // Begin with what the member wrote last time, until it is saved or emptied.
  const [unsaved] = useState(() => getUnsavedJournalEntry(getState(), stored?.id));
  const [initial] = useState(
    () => unsaved ?? stored ?? emptyNote(params.isNewEntry ? params.tags : undefined),
  );
  const forgetUnsaved = () => {
    if (unsaved) dispatch(FORGET_UNSAVED_JOURNAL_ENTRY(unsaved));
  };

  // A new note whose save has failed may be stored after all, with only the response lost. Load the list to find out.
  const inDoubt = stored ? undefined : unsaved;
  useEffect(() => {
    if (inDoubt) dispatch(GET_JOURNAL_ENTRIES.TRIGGER());
  }, [inDoubt, dispatch]);

  const save = (values: JournalEntryValues) => {
    forgetUnsaved();
    const arrived = inDoubt && findArrived(getJournalTrackerEntries(getState()), inDoubt);
    params.handleEditPress(arrived ? { ...values, id: arrived.id } : values);
  };
  const cancel = (values: JournalEntryValues) => {
    if (!values.notes) forgetUnsaved();
    params.handleCancelPress?.(values);
  };

  return (
    <Wrapper>
      <NewEntryWrapper>
        <EditJournalEntryForm
          initial={initial}
          stored={stored}
          handleEditPress={save}
          handleCancelPress={cancel}
        />
      </NewEntryWrapper>
      {!params.isNewEntry && (
        <DeleteEntryButton
          disabled={isLoading}
          onPress={() => params.handleDeletePress(params.entryDetails.id)}
          testID={testIDs.healthyHabitsLog('journal').deleteButton}
        />
      )}
    </Wrapper>
  );
}
