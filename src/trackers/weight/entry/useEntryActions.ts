import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial, getUnitsOfMeasurement, getWeightUnit } from '@/app/member/units/selectors';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { tealium } from '@/core/telemetry/tealium';
import { getDaysSinceEntry } from '@/trackers/entry/entryDates';
import {
  type EntryEvent,
  type EntryEventName,
  entryHandlers,
} from '@/trackers/entry/entryHandlers';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { ADD_NEW_WEIGHT_ENTRY, DELETE_ENTRY, EDIT_ENTRY } from '@/trackers/weight/actions';
import type { WeightEntry } from '@/trackers/weight/api';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { getWeightEntriesSortedData, getWeightGoal } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { transformWeightEntry } from './transformWeightEntry';

type State = UnitsSettingsSlice & WeightLogSlice;

const screenNames: Record<EntryEventName, string> = {
  save_new_entry: screens.NewEntry,
  abandon_new_entry: screens.NewEntry,
  view_entry: screens.WeightLog,
  edit_entry: screens.EntryDetails,
  abandon_edit_entry: screens.NewEntry,
  delete_entry: screens.EntryDetails,
};

function report(state: State, { name, date, value, notes, original }: EntryEvent<WeightEntry>) {
  const unit = getWeightUnit(state);
  const isStored = name === 'view_entry' || name === 'delete_entry';
  const isSave = name === 'save_new_entry' || name === 'edit_entry';
  tealium.trackEvent(
    name,
    withMembership({
      event_name: name,
      screen_name: screenNames[name],
      habit: HABIT_WEIGHT_NAME,
      habit_goal: `${getWeightGoal(state)} ${unit}`,
      unit,
      entry_date: isStored ? date : timeProcessing.format(date, 'YYYY-MM-DD hh:mm:ss'),
      weight_value: value,
      ...(name !== 'abandon_edit_entry' && {
        days_since_entry: getDaysSinceEntry(getWeightEntriesSortedData(state)),
      }),
      ...(isSave && { note_entry: Boolean(notes) }),
      ...(original && {
        original_value: transformWeightEntry(original, getIsImperial(state)).value,
        original_date: timeProcessing.formatString(original.entryDateandTime, 'YYYY-MM-DD'),
      }),
    }),
  );
}

/** Returns functions that open the screens for a new and for a stored entry, and handles what those report back. */
export function useEntryActions(congratulate: () => void) {
  const { dispatch, getState } = useStore<State>();
  const { navigate } = useNavigation();

  return useMemo(() => {
    const { newEntry, viewEntry } = entryHandlers<WeightEntry>(dispatch, {
      add: (values) => ADD_NEW_WEIGHT_ENTRY.TRIGGER({ ...values, source: 'manual' }),
      edit: (values) => EDIT_ENTRY.TRIGGER({ ...values, isImperial: getIsImperial(getState()) }),
      remove: ({ id }) => DELETE_ENTRY.TRIGGER(String(id)),
      valuesOf: (entry) => transformWeightEntry(entry, getIsImperial(getState())),
      report: (event) => report(getState(), event),
      onSaved: ({ value, original }) => {
        const weight = original ? Number(value) : Math.trunc(Number(value));
        if (weight <= getWeightGoal(getState())) congratulate();
      },
    });
    const details = () => weightObject(getUnitsOfMeasurement(getState())).detailsObject;

    return {
      openNewWeightEntry: () =>
        navigate(screens.NewWeightEntry, { ...newEntry, details: details() }),
      openEntryDetails: (entry: WeightEntry) =>
        navigate(screens.WeightDetails, { ...viewEntry(entry), details: details() }),
    };
  }, [dispatch, getState, navigate, congratulate]);
}
