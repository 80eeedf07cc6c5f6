import { createSelector } from 'reselect';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial } from '@/app/member/units/selectors';
import { compareDays } from '@/trackers/entry/days';
import type { WaterSlices } from './reducer';

export const getWaterTrackerIsActive = (state: WaterSlices) => state.waterTracker.isActive;

export const getWaterTrackerHasFailed = (state: WaterSlices) => state.waterTracker.hasFailed;

// Today

const getWaterTrackerData = (state: WaterSlices) => state.waterTracker.waterTracker;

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

/** What a drink is added to: the last total sent while writes are under way, otherwise the stored one. */
export const getWaterTotalToCountFrom = (state: WaterSlices & UnitsSettingsSlice) =>
  state.waterTracker.pendingTotals.at(-1) ?? getWaterDailyTotal(state);

export const getWaterLoggedDay = (state: WaterSlices) => state.waterTracker.loggedDay;

/** What the note's sheet opens with after a save that has failed. */
export const getUnsavedWaterNote = (state: WaterSlices) => state.waterTracker.unsavedNote;

// The history

const getWaterTrackerEntries = (state: WaterSlices) => state.waterTracker.waterEntries.entries;

export const getWaterEntriesLoading = (state: WaterSlices) =>
  state.waterTracker.waterEntries.isLoading;

export const getWaterEntriesHasFailed = (state: WaterSlices) =>
  state.waterTracker.waterEntries.hasFailed;

/** Newest first. The same list until another has come: the tracker's screen reloads the day whenever it changes. */
export const getWaterEntriesSortedData = createSelector([getWaterTrackerEntries], (entries) =>
  [...entries].sort((a, b) => compareDays(b.log_date, a.log_date)),
);

/** A day with neither a drink nor a note has nothing to show. */
export const getListedWaterEntries = createSelector([getWaterEntriesSortedData], (entries) =>
  entries.filter(
    (entry) => (entry.total_logged_imperial > 0 && entry.total_logged_metric > 0) || entry.notes,
  ),
);

export const getNewWaterEntryLoading = (state: WaterSlices) =>
  state.waterDetails.newEntry.isLoading;
export const getWaterEditEntryLoading = (state: WaterSlices) =>
  state.waterDetails.editEntry.isLoading;
export const getWaterDeleteEntryLoading = (state: WaterSlices) =>
  state.waterDetails.deleteEntry.isLoading;
