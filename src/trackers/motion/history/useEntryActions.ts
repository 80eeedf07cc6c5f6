import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { dayOf } from '@/trackers/entry/days';
import { getDaysSinceEntryForTracker } from '@/trackers/entry/entryDates';
import {
  type EntryEvent,
  type EntryEventName,
  entryHandlers,
} from '@/trackers/entry/entryHandlers';
import { HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import {
  ADD_NEW_MOTION_ENTRY,
  DELETE_MOTION_ENTRY,
  EDIT_MOTION_ENTRY,
} from '@/trackers/motion/actions';
import type { MotionLogEntry } from '@/trackers/motion/api';
import type { MotionSlices } from '@/trackers/motion/reducer';
import {
  getMotionEntriesSortedData,
  getMotionTrackerGoal,
  getMotionTrackerIsActive,
} from '@/trackers/motion/selectors';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { motionDetailsData as details } from './motionDetailsData';
import { transformMotionEntry } from './transformMotionEntry';

/** An abandoned edit isn't reported. */
const screenNames: Partial<Record<EntryEventName, string>> = {
  save_new_entry: screens.MotionNewEntry,
  abandon_new_entry: screens.MotionNewEntry,
  view_entry: screens.MotionEntries,
  edit_entry: screens.MotionEntryDetails,
  delete_entry: screens.MotionEntryDetails,
};

function report(state: MotionSlices, event: EntryEvent<MotionLogEntry>) {
  const { name, date, value = 0, original } = event;
  const screen_name = screenNames[name];
  if (!screen_name) return;
  const goal = getMotionTrackerGoal(state);
  const properties = {
    habit: HABIT_MOTION_NAME,
    screen_name,
    enabled: getMotionTrackerIsActive(state) === true,
    motion_value: Number(value),
    entry_date: dayOf(date),
    days_since_entry: getDaysSinceEntryForTracker(getMotionEntriesSortedData(state)),
    ...(goal > 0 && { habit_goal: String(goal) }),
    ...(original && { original_value: original.total_logged, original_date: original.log_date }),
  };
  tealium.trackEvent(name, withMembership(properties, { asBoolean: true }));
}

/** Returns the functions that open the form for a new entry and the details of an existing one. */
export function useEntryActions() {
  const { dispatch, getState } = useStore<MotionSlices>();
  const { navigate } = useNavigation();

  return useMemo(() => {
    const { newEntry, viewEntry } = entryHandlers<MotionLogEntry>(dispatch, {
      add: (values) => ADD_NEW_MOTION_ENTRY.TRIGGER({ ...values, source: 'manual' }),
      edit: EDIT_MOTION_ENTRY.TRIGGER,
      remove: ({ id }) => DELETE_MOTION_ENTRY.TRIGGER(id),
      valuesOf: transformMotionEntry,
      report: (event) => report(getState(), event),
    });

    return {
      openNewEntry: () => navigate(screens.MotionNewEntry, { ...newEntry, details }),
      openEntryDetails: (entry: MotionLogEntry) =>
        navigate(screens.MotionEntryDetails, { ...viewEntry(entry), details }),
    };
  }, [dispatch, getState, navigate]);
}
