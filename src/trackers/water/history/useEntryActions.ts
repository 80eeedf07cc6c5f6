/*
 * Connects the water history to the shared entry forms. The handlers turn a form's values into
 * store actions and report the steps as tracked events; the functions returned to the list put
 * those handlers in the route of the screen they open. State is read from the store when a handler
 * runs, not when it is made, so an open form works with the current units and entries.
 */
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial, getUnitsOfMeasurement, getVolumeUnit } from '@/app/member/units/selectors';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { tealium } from '@/core/telemetry/tealium';
import { dayOf, findEntryOfDay } from '@/trackers/entry/days';
import { getDaysSinceEntryForTracker } from '@/trackers/entry/entryDates';
import {
  type EntryEvent,
  type EntryEventName,
  entryHandlers,
} from '@/trackers/entry/entryHandlers';
import type { EntryValues } from '@/trackers/entry/entryParams';
import {
  ADD_NEW_WATER_ENTRY,
  DELETE_WATER_ENTRY,
  EDIT_WATER_ENTRY,
} from '@/trackers/water/actions';
import type { WaterEntry } from '@/trackers/water/api';
import type { WaterSlices } from '@/trackers/water/reducer';
import { getWaterEntriesSortedData, getWaterTrackerIsActive } from '@/trackers/water/selectors';
import { getWaterGoalWithShortNameUnit, waterObject } from '@/trackers/water/waterObject';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { transformWaterEntry } from './transformWaterEntry';
import { waterDetailsOf } from './waterDetailsData';

type State = UnitsSettingsSlice & WaterSlices;

/** An abandoned edit isn't reported. */
const screenNames: Partial<Record<EntryEventName, string>> = {
  save_new_entry: screens.NewEntry,
  abandon_new_entry: screens.NewEntry,
  view_entry: screens.WaterEntries,
  edit_entry: screens.EntryDetails,
  delete_entry: screens.EntryDetails,
};

/**
 * Tracks one step of a form, with amounts in the member's unit. A missing value counts as 0, as
 * when a new entry is closed untouched. Where the event has an original, its amount and day are
 * added: an edit from 1182.9 to 1500 reports both.
 */
function report(state: State, { name, date, value = 0, original }: EntryEvent<WaterEntry>) {
  const screen_name = screenNames[name];
  if (!screen_name) return;
  // The units choose the goal as well as its text, so the two must come from the same value:
  // 1892.7 in millilitres reads as "1.89 L".
  const units = getUnitsOfMeasurement(state);
  const properties = {
    habit: 'water',
    screen_name,
    enabled: getWaterTrackerIsActive(state) === true,
    hydration_value: Number(value),
    unit: getVolumeUnit(state),
    habit_goal: getWaterGoalWithShortNameUnit(waterObject()[units].getGoal(state), units),
    entry_date:
      name === 'save_new_entry' ? timeProcessing.format(date, 'YYYY-MM-DD hh:mm:ss') : dayOf(date),
    days_since_entry: getDaysSinceEntryForTracker(getWaterEntriesSortedData(state)),
    ...(original && {
      original_value: transformWaterEntry(original, getIsImperial(state)).value,
      original_date: original.log_date,
    }),
  };
  const key = name === 'abandon_new_entry' ? 'auralis_user' : 'auralis_status';
  tealium.trackEvent(name, withMembership(properties, { asBoolean: true, key }));
}

/** Returns the functions that open the form for a new entry and the details of an existing one. */
export function useEntryActions() {
  const { dispatch, getState } = useStore<State>();
  const { navigate } = useNavigation();

  // The memo keeps both functions the same from one render to the next, which the memoised rows of
  // the list rely on.
  return useMemo(() => {
    // The form hands over one number while an entry holds two totals, so the action must say which
    // unit that number is in.
    const edit = (values: EntryValues) =>
      EDIT_WATER_ENTRY.TRIGGER({ ...values, isImperial: getIsImperial(getState()) });
    const { newEntry, viewEntry } = entryHandlers<WaterEntry>(dispatch, {
      add(values) {
        // The form refuses a day that is listed. An entry found here was emptied, and isn't listed. Edit it: the back
        // end takes no second one for its day.
        const emptied = findEntryOfDay(getWaterEntriesSortedData(getState()), values.date);
        // With March 11 emptied under the ID 11, saving 24 for that day changes entry 11. A day
        // without a stored entry is added.
        return emptied ? edit({ ...values, id: emptied.id }) : ADD_NEW_WATER_ENTRY.TRIGGER(values);
      },
      edit,
      remove: ({ id }) => DELETE_WATER_ENTRY.TRIGGER(id),
      valuesOf: (entry) => transformWaterEntry(entry, getIsImperial(getState())),
      report: (event) => report(getState(), event),
    });
    // A function, so that the units are read at the press and not when the memo is filled.
    const details = () => waterDetailsOf(getIsImperial(getState()));

    return {
      openNewEntry: () => navigate(screens.NewEntry, { ...newEntry, details: details() }),
      // The handlers are made for the pressed entry, whereas a new entry uses the same ones at
      // each opening.
      openEntryDetails: (entry: WaterEntry) =>
        navigate(screens.EntryDetails, { ...viewEntry(entry), details: details() }),
    };
  }, [dispatch, getState, navigate]);
}
