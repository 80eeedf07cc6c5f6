import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getToday } from '@/trackers/entry/days';
import { EditEntryForm } from '@/trackers/entry/EditEntryForm';
import type { EntryDetailsParams } from '@/trackers/entry/entryParams';
import { useFormHeader } from '@/trackers/entry/useFormHeader';
import { useStoredEntry } from '@/trackers/entry/useStoredEntry';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';
import { GET_MOTION_LOG, RESET_MOTION_LOG } from '@/trackers/motion/actions';
import type { MotionLogEntry } from '@/trackers/motion/api';
import {
  getAreStepsCounted,
  getMotionEntryLogDataState,
  getMotionEntryLogLoadingState,
  getMotionEntryLogNoteState,
  getMotionRangeEntriesSortedData,
} from '@/trackers/motion/selectors';
import { LoadingScreen } from '@/ui/loading/LoadingScreen';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { EntryGoals } from './EntryGoals';
import { transformMotionEntry } from './transformMotionEntry';
import { useGoalChanges } from './useGoalChanges';

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Motion Entry Details': EntryDetailsParams<MotionLogEntry>;
  }
}

/**
 * True for steps that a connected health app would restore after an edit. Google Fit's steps have no source, but it
 * writes only today's.
 */
function isKeptByHealthApp({ source, log_date }: MotionLogEntry): boolean {
  return source === EntrySourceModel.appleHealth || log_date === getToday();
}

/** Makes the header's Close button work while the entry loads and there is no form yet. */
function LoadingEntry() {
  useFormHeader({ disabled: true, onSubmit: () => {}, onCancel: useCloseScreen() });
  return <LoadingScreen />;
}

/** A day's steps, note and goals. */
export function MotionEntryDetails({ route: { params } }: ScreenProps<'Motion Entry Details'>) {
  const row = useStoredEntry(params.entryDetails, getMotionRangeEntriesSortedData);
  const dispatch = useDispatch();
  const isLoading = useSelector(getMotionEntryLogLoadingState);
  // Use the list's row only if the entry couldn't be loaded. The row may be older than the last edit, and the form
  // sends day, steps and note together.
  const entry = useSelector(getMotionEntryLogDataState) ?? row;
  const notes = useSelector(getMotionEntryLogNoteState) ?? row.notes;
  const areStepsCounted = useSelector(getAreStepsCounted);
  const { goals, hasChanges, saveGoals } = useGoalChanges(row.id);

  useEffect(() => {
    dispatch(GET_MOTION_LOG.TRIGGER(row.id));
    return () => void dispatch(RESET_MOTION_LOG());
  }, [dispatch, row.id]);

  if (isLoading) return <LoadingEntry />;

  const save: typeof params.handleEditPress = async (edit) => {
    const [ofEntry, ofGoals] = await Promise.all([params.handleEditPress(edit), saveGoals()]);
    return ofEntry.refusal ? ofEntry : ofGoals;
  };

  return (
    <EditEntryForm
      {...params}
      {...transformMotionEntry(entry)}
      notes={notes}
      isDisabled={!hasChanges}
      disableFields={areStepsCounted && isKeptByHealthApp(entry)}
      isDeletable
      handleEditPress={save}
    >
      <EntryGoals {...goals} />
    </EditEntryForm>
  );
}
