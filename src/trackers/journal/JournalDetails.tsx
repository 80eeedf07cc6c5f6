import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { DeleteEntryButton } from '@/ui/trackerForm/DeleteEntryButton';
import { FORGET_UNSAVED_JOURNAL_ENTRY } from './actions';
import type { NewJournalEntry } from './api';
import { EditJournalEntryForm } from './EditJournalEntryForm';
import type { HabitsTagsEnum } from './habits';
import type { JournalEntryParams, JournalEntryValues } from './JournalEntryParams';
import type { JournalTrackerSlice } from './reducer';
import { getJournalTrackerIsLoading, getUnsavedJournalEntry } from './selectors';

const page = { flex: 1, backgroundColor: colors.white };

/** The delete button stands at the foot; a small phone scrolls down to it. */
const content = { flexGrow: 1, justifyContent: 'space-between', paddingBottom: 32 } as const;

function emptyNote(habits: HabitsTagsEnum[] = []): NewJournalEntry {
  const now = (pattern: string) => timeProcessing.format(undefined, pattern);
  return { log_date: now('DD-MM-YYYY'), log_time: now('HH:mm:00'), entry: '', habits };
}

/** Writes a note, or shows a stored one to change or delete it. */
export function JournalDetails({ route: { params } }: { route: { params: JournalEntryParams } }) {
  const { t } = i18nService.useTranslation();
  const { dispatch, getState } = useStore<JournalTrackerSlice>();
  const isDisabled = useSelector(getJournalTrackerIsLoading);
  const stored = params.isNewEntry ? undefined : params.entryDetails;

  // What could not be saved the last time stays until it is saved or emptied.
  const [unsaved] = useState(() => getUnsavedJournalEntry(getState(), stored?.id));
  const [initial] = useState(
    () => unsaved ?? stored ?? emptyNote(params.isNewEntry ? params.tags : undefined),
  );
  const forgetUnsaved = () => {
    if (unsaved) dispatch(FORGET_UNSAVED_JOURNAL_ENTRY(unsaved));
  };

  const save = (values: JournalEntryValues) => {
    forgetUnsaved();
    params.handleEditPress(values);
  };
  const cancel = (values: JournalEntryValues) => {
    if (!values.notes) forgetUnsaved();
    params.handleCancelPress?.(values);
  };

  return (
    <ScrollView
      style={page}
      contentContainerStyle={content}
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
    >
      <EditJournalEntryForm
        initial={initial}
        stored={stored}
        handleEditPress={save}
        handleCancelPress={cancel}
      />
      {!params.isNewEntry && (
        <DeleteEntryButton
          title={t('trackers.hydration.deleteEntry')}
          disabled={isDisabled}
          textStyle={{ color: colors.milanoRed, opacity: isDisabled ? 0.5 : 1 }}
          onPress={withSingleTap(() => params.handleDeletePress(params.entryDetails.id))}
          testID={testIDs.healthyHabitsLog('journal').deleteButton}
        />
      )}
    </ScrollView>
  );
}
