import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { withMembership } from '@/app/member/profile/withMembership';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getUnitsOfMeasurement, getWeightUnit } from '@/app/member/units/selectors';
import { timeProcessing } from '@/core/dates/timeProcessing';
import type { RequestState } from '@/core/store/requestCases';
import { tealium } from '@/core/telemetry/tealium';
import { getDaysSinceEntry } from '@/trackers/entry/entryDates';
import type { EntryDetailsParams, NewEntryParams } from '@/trackers/entry/entryParams';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { ADD_NEW_WEIGHT_ENTRY, DELETE_ENTRY, EDIT_ENTRY } from '@/trackers/weight/actions';
import type { Weight, WeightEntry } from '@/trackers/weight/api';
import type { WeightEntrySlices } from '@/trackers/weight/entryReducers';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import {
  getEditEntryState,
  getNewWeightEntryState,
  getWeightEntriesSortedData,
  getWeightGoal,
} from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';

type State = ProfileSlice & UnitsSettingsSlice & WeightLogSlice & WeightEntrySlices;

const writeMoment = (date: string) => timeProcessing.format(date, 'YYYY-MM-DD hh:mm:ss');

/**
 * What the weight log opens, and what the entry screens do for it. They keep these functions while they are open, so
 * everything is read from the store when it is needed: the member may change units on the way.
 */
export function useEntryActions(congratulate: () => void) {
  const { dispatch, getState, subscribe } = useStore<State>();
  const { navigate } = useNavigation();

  return useMemo(() => {
    const units = () => weightObject(getUnitsOfMeasurement(getState()));
    const inUnits = (weight: Weight) => units().getValue(weight);

    const report = (eventName: string, screenName: string, properties: Record<string, unknown>) => {
      const state = getState();
      const unit = getWeightUnit(state);
      tealium.trackEvent(
        eventName,
        withMembership({
          event_name: eventName,
          screen_name: screenName,
          habit: HABIT_WEIGHT_NAME,
          habit_goal: `${getWeightGoal(state)} ${unit}`,
          unit,
          ...properties,
        }),
      );
    };
    const daysSinceEntry = () => getDaysSinceEntry(getWeightEntriesSortedData(getState()));
    const describe = ({ entryDateandTime, weight }: WeightEntry) => ({
      days_since_entry: daysSinceEntry(),
      entry_date: entryDateandTime,
      weight_value: inUnits(weight),
    });

    /** Congratulates only when the entry was saved: one that is refused has reached nothing. */
    const watchGoal = (weight: number, getSave: (state: State) => RequestState<Error>) => {
      const earlierError = getSave(getState()).error;
      let isSaving = false;
      const stop = subscribe(() => {
        const { isLoading, error } = getSave(getState());
        const hasEnded = isSaving && !isLoading;
        isSaving = isLoading;
        if (!hasEnded) return;
        stop();
        const isRefused = error !== undefined && error !== earlierError;
        if (!isRefused && weight <= getWeightGoal(getState())) congratulate();
      });
    };

    const newEntry: Omit<NewEntryParams, 'details'> = {
      handleNewEntry: ({ date, value, notes }) => {
        report('save_new_entry', screens.NewEntry, {
          days_since_entry: daysSinceEntry(),
          entry_date: writeMoment(date),
          weight_value: value,
          note_entry: Boolean(notes),
        });
        watchGoal(Math.trunc(value), getNewWeightEntryState);
        dispatch(ADD_NEW_WEIGHT_ENTRY.TRIGGER({ date, value, notes, source: 'manual' }));
      },
      handleNewEntryCancel: ({ date, value }) => {
        report('abandon_new_entry', screens.NewEntry, {
          days_since_entry: daysSinceEntry(),
          entry_date: writeMoment(date),
          weight_value: value,
        });
        dispatch(ADD_NEW_WEIGHT_ENTRY.FAILED());
      },
    };

    const entryDetails: Omit<EntryDetailsParams<WeightEntry>, 'details' | 'entryDetails'> = {
      handleEditPress: (edit) => {
        const { weight, entryDateandTime } = edit.entryDetails;
        report('edit_entry', screens.EntryDetails, {
          days_since_entry: daysSinceEntry(),
          entry_date: writeMoment(edit.date),
          weight_value: edit.value,
          note_entry: Boolean(edit.notes),
          original_value: inUnits(weight),
          original_date: timeProcessing.formatString(entryDateandTime, 'YYYY-MM-DD'),
        });
        watchGoal(edit.value, getEditEntryState);
        dispatch(EDIT_ENTRY.TRIGGER(edit));
      },
      handleCancelPress: ({ date, value }) => {
        report('abandon_edit_entry', screens.NewEntry, {
          entry_date: writeMoment(date),
          weight_value: value,
        });
        dispatch(EDIT_ENTRY.FAILED());
      },
      handleDeletePress: (entry) => {
        report('delete_entry', screens.EntryDetails, describe(entry));
        dispatch(DELETE_ENTRY.TRIGGER(String(entry.id)));
      },
    };

    return {
      openNewWeightEntry: () =>
        navigate(screens.NewWeightEntry, { ...newEntry, details: units().detailsObject }),
      openEntryDetails: (entry: WeightEntry) => {
        report('view_entry', screens.WeightLog, describe(entry));
        navigate(screens.WeightDetails, {
          ...entryDetails,
          entryDetails: entry,
          details: units().detailsObject,
        });
      },
    };
  }, [dispatch, getState, subscribe, navigate, congratulate]);
}
