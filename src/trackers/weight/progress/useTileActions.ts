/*
 * Supplies the two press handlers of the weight tile: one opens the weight log, the other the
 * entry screen. The entry screen receives two more handlers as navigation parameters and calls
 * them when the member saves or cancels. Each handler that tracks an event takes one snapshot of
 * the store first, so that goal, unit and progress within an event agree.
 */
import { useStore } from 'react-redux';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { withMembership } from '@/app/member/profile/withMembership';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial, getUnitsOfMeasurement, getWeightUnit } from '@/app/member/units/selectors';
import { getDateFullISOStringWithTimezone } from '@/core/dates/dateTexts';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { tealium } from '@/core/telemetry/tealium';
import { getDaysSinceEntry } from '@/trackers/entry/entryDates';
import type { NewEntryParams } from '@/trackers/entry/entryParams';
import { sendEntry } from '@/trackers/entry/saveEntry';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { ADD_NEW_WEIGHT_ENTRY } from '@/trackers/weight/actions';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { getWeightEntriesSortedData } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { getRoundedValue, getWeightLost } from './weightProgress';

type State = WeightLogSlice & UnitsSettingsSlice & ProfileSlice;

/** Properties that the tile's analytics events have in common. */
function getEventBase(state: State) {
  // The goal is in the member's current unit: 180 in pounds is sent as 81.6 in kilograms.
  return withMembership({
    habit: HABIT_WEIGHT_NAME,
    habit_goal: weightObject(getUnitsOfMeasurement(state)).getGoal(state),
  });
}

/** Change of weight since the first entry, in the member's unit: negative after a loss. */
function getProgress(state: State): number {
  // The `false` makes it count from the first entry, even if the tile itself counts from the
  // starting weight. Unknown progress is reported as 0, the same as no change.
  const lost = getWeightLost(state, false) ?? 0;
  // `getRoundedValue` drops the sign, so it is put back here, reversed: 4.85 lost becomes -4.9,
  // and 2 gained, which arrives as -2, becomes 2. A value of 0 takes the second branch, which
  // avoids -0.
  return lost > 0 ? -getRoundedValue(lost) : getRoundedValue(lost);
}

/** Handles presses on the weight tile of My Journey, and what the entry screen that it opens reports back. */
export function useTileActions() {
  // The member may change units while the entry screen is open, so its handlers read them from the store when called.
  const { dispatch, getState } = useStore<State>();
  const { navigate } = useNavigation();

  const openWeightLog = () => {
    const state = getState();
    crashlytics.log('Weight Log was pressed');
    tealium.trackEvent('habit_tracker_card', {
      ...getEventBase(state),
      screen_name: 'journey_profile',
      progress: getProgress(state),
      unit: getWeightUnit(state),
    });
    navigate(screens.WeightLog, { isClickedByTile: true });
  };

  // Tracks the event before it sends the entry, so a save is counted even if the request fails.
  // The unit is "kilos" here, where the other events have "kg"; analytics receives both spellings.
  const handleNewEntry: NewEntryParams['handleNewEntry'] = ({ date, value, notes }) => {
    const state = getState();
    tealium.trackEvent('save_new_entry', {
      ...getEventBase(state),
      days_since_entry: getDaysSinceEntry(getWeightEntriesSortedData(state)),
      entry_date: getDateFullISOStringWithTimezone(new Date(date)),
      screen_name: 'journey_profile',
      unit: getIsImperial(state) ? 'lbs' : 'kilos',
      weight_value: Number(value),
    });
    // The value goes on as the screen reported it; only the event converts it to a number. The
    // result is returned so that the entry screen gets it.
    return sendEntry(
      dispatch,
      ADD_NEW_WEIGHT_ENTRY.TRIGGER({ date, value, notes, source: 'manual' }),
    );
  };

  // Saves nothing. The screen may report no value, in which case the event's weight is undefined.
  const handleNewEntryCancel: NewEntryParams['handleNewEntryCancel'] = ({ date, value }) => {
    const state = getState();
    tealium.trackEvent('abandon_new_entry', {
      ...getEventBase(state),
      event_name: 'abandon_new_entry',
      screen_name: screens.NewEntry,
      days_since_entry: getDaysSinceEntry(getWeightEntriesSortedData(state)),
      entry_date: timeProcessing.format(date, 'YYYY-MM-DD hh:mm:ss'),
      weight_value: value,
      unit: getWeightUnit(state),
    });
  };

  // The details are fixed for the unit at the time of the press, whereas the two handlers look up
  // the unit again when they are called.
  const openNewEntry = () => {
    const { detailsObject } = weightObject(getUnitsOfMeasurement(getState()));
    navigate(screens.NewWeightEntry, {
      handleNewEntry,
      handleNewEntryCancel,
      details: detailsObject,
    });
  };

  return { openWeightLog, openNewEntry };
}
