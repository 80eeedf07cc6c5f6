import { createSelector } from 'reselect';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial } from '@/app/member/units/selectors';
import { compareTexts } from '@/ui/format/texts';
import type { WaterEntryEdit } from './actions';
import type { WaterSlices } from './reducer';
import { withWaterEdits } from './withWaterEdits';

export const getWaterTrackerState = (state: WaterSlices) => state.waterTracker;

export const getWaterTrackerIsActive = (state: WaterSlices) => getWaterTrackerState(state).isActive;

export const getHasWaterProfile = (state: WaterSlices) => getWaterTrackerState(state).hasProfile;

// The last request to load or change today's data

export const getWaterTrackerLoading = (state: WaterSlices) => getWaterTrackerState(state).isLoading;
export const getWaterTrackerHasFailed = (state: WaterSlices) =>
  getWaterTrackerState(state).hasFailed;
export const getWaterTrackerError = (state: WaterSlices) => getWaterTrackerState(state).error;

// Today

export const getWaterTrackerData = (state: WaterSlices) => getWaterTrackerState(state).waterTracker;

export const getWaterTrackerGoalImperial = (state: WaterSlices) =>
  getWaterTrackerData(state).goal_imperial;
export const getWaterTrackerGoalMetric = (state: WaterSlices) =>
  getWaterTrackerData(state).goal_metric;

export const getWaterTrackerDailyLog = (state: WaterSlices) => getWaterTrackerData(state).daily_log;
export const getWaterTrackerDailyLogId = (state: WaterSlices) => getWaterTrackerDailyLog(state).id;
export const getWaterTrackerDailyLogNotes = (state: WaterSlices) =>
  getWaterTrackerDailyLog(state).notes;

export const getWaterDailyTotalLoggedImperial = (state: WaterSlices) =>
  getWaterTrackerDailyLog(state).total_logged_imperial;
export const getWaterDailyTotalLoggedMetric = (state: WaterSlices) =>
  getWaterTrackerDailyLog(state).total_logged_metric;

/** In the member's unit. */
export const getWaterDailyTotal = (state: WaterSlices & UnitsSettingsSlice) =>
  getIsImperial(state)
    ? getWaterDailyTotalLoggedImperial(state)
    : getWaterDailyTotalLoggedMetric(state);

/** The total to which a drink is added: the newest pending one, otherwise the stored one. */
export const getWaterTotalToCountFrom = (state: WaterSlices & UnitsSettingsSlice) =>
  getWaterTrackerState(state).pendingTotals.at(-1) ?? getWaterDailyTotal(state);

export function getIsWaterLogChanging(state: WaterSlices): boolean {
  const { pendingTotals, pendingNotes } = getWaterTrackerState(state);
  return pendingTotals.length > 0 || pendingNotes.length > 0;
}

const getWaterLoggedDay = (state: WaterSlices) => getWaterTrackerState(state).loggedDay;

/** What the note's sheet opens with after a save that has failed. */
export const getUnsavedWaterNote = (state: WaterSlices) => getWaterTrackerState(state).unsavedNote;

// The history

export const getWaterEntriesState = (state: WaterSlices) =>
  getWaterTrackerState(state).waterEntries;
/** Must return the stored array, not a copy: the tracker's screen reloads the day whenever it changes. */
export const getWaterTrackerEntries = (state: WaterSlices) => getWaterEntriesState(state).entries;
export const getWaterEntriesLoading = (state: WaterSlices) => getWaterEntriesState(state).isLoading;
export const getWaterEntriesHasFailed = (state: WaterSlices) =>
  getWaterEntriesState(state).hasFailed;

/** Today's log as an edit of its entry in the history. Includes pending drinks and notes (optimistic update). */
const getTodaysEdits = createSelector(
  [
    getWaterTrackerDailyLog,
    getWaterLoggedDay,
    getWaterTotalToCountFrom,
    (state: WaterSlices) => getWaterTrackerState(state).pendingNotes.at(-1),
    getIsImperial,
  ],
  ({ id, notes }, date, value, sentNote, isImperial): WaterEntryEdit[] =>
    id === undefined || date === undefined
      ? []
      : [{ id, date, value, isImperial, notes: sentNote ?? notes }],
);

/** Newest first, with the pending edits applied (optimistic update). */
export const getWaterEntriesSortedData = createSelector(
  [
    getWaterTrackerEntries,
    getTodaysEdits,
    (state: WaterSlices) => getWaterTrackerState(state).requestedEdits,
  ],
  (entries, ofToday, edits) =>
    [...withWaterEdits(entries, [...ofToday, ...edits])].sort((a, b) =>
      compareTexts(b.log_date, a.log_date),
    ),
);

/** A day with neither a drink nor a note has nothing to show. */
export const getListedWaterEntries = createSelector([getWaterEntriesSortedData], (entries) =>
  entries.filter(
    (entry) => (entry.total_logged_imperial > 0 && entry.total_logged_metric > 0) || entry.notes,
  ),
);

// Changes of the history's entries

export const getWaterDetailsScreenState = (state: WaterSlices) => state.waterDetails;

export const getNewWaterEntryState = (state: WaterSlices) =>
  getWaterDetailsScreenState(state).newEntry;
export const getNewWaterEntryLoading = (state: WaterSlices) =>
  getNewWaterEntryState(state).isLoading;
export const getNewWaterEntryError = (state: WaterSlices) => getNewWaterEntryState(state).error;

export const getWaterEditEntryState = (state: WaterSlices) =>
  getWaterDetailsScreenState(state).editEntry;
export const getWaterEditEntryLoading = (state: WaterSlices) =>
  getWaterEditEntryState(state).isLoading;
export const getWaterEditEntryError = (state: WaterSlices) => getWaterEditEntryState(state).error;

export const getWaterDeleteEntryState = (state: WaterSlices) =>
  getWaterDetailsScreenState(state).deleteEntry;
export const getWaterDeleteEntryLoading = (state: WaterSlices) =>
  getWaterDeleteEntryState(state).isLoading;
