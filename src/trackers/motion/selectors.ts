import { createSelector } from 'reselect';
import { compareDays } from '@/trackers/entry/days';
import { safeRound } from '@/ui/format/numbers';
import type { MotionLogEntry } from './api';
import type { MotionSlices } from './reducer';

export const getMotionTrackerIsActive = (state: MotionSlices) => state.motionTracker.isActive;
export const getMotionTrackerIsLoading = (state: MotionSlices) => state.motionTracker.isLoading;
export const getMotionTrackerHasFailed = (state: MotionSlices) => state.motionTracker.hasFailed;

// Today

const getMotionTrackerData = (state: MotionSlices) => state.motionTracker.motionTracker;

/** 0 until the dashboard has come. */
export const getMotionTrackerGoal = (state: MotionSlices) => getMotionTrackerData(state).goal;
/** The step goal and the daily goals are still on their way, or their load has failed. */
export const getAreMotionGoalsUnknown = (state: MotionSlices) =>
  getMotionTrackerGoal(state) === 0 &&
  Boolean(getMotionTrackerIsLoading(state) || getMotionTrackerHasFailed(state));
export const getMotionTrackerProfileChallenges = (state: MotionSlices) =>
  getMotionTrackerData(state).challenges;

export const getMotionTrackerDailyLog = (state: MotionSlices) =>
  getMotionTrackerData(state).daily_log;
export const getMotionTrackerDailyLogId = (state: MotionSlices) =>
  getMotionTrackerDailyLog(state).id;
export const getMotionDailyTotalLogged = (state: MotionSlices) =>
  getMotionTrackerDailyLog(state).total_logged;

export const getMotionLoggedDay = (state: MotionSlices) => state.motionTracker.loggedDay;

/** What the note's sheet opens with after a save that has failed. */
export const getUnsavedMotionNote = (state: MotionSlices) => state.motionTracker.unsavedNote;

/** The same for the sheet of this daily goal or, without an id, of a new one. */
export function getUnsavedMotionChallenge(state: MotionSlices, id?: number) {
  const unsaved = state.motionTracker.unsavedChallenge;
  return unsaved?.id === id ? unsaved?.challenge : undefined;
}

// The health apps

export const getAppleHealthIsActive = (state: MotionSlices) =>
  state.motionTracker.appleHealth.isActive;
export const getAppleHealthDailySteps = (state: MotionSlices) =>
  safeRound(state.motionTracker.appleHealth.daily);

export const getGoogleFitIsActive = (state: MotionSlices) => state.motionTracker.googleFit.isActive;
export const getAreConnectionsKnown = (state: MotionSlices) =>
  state.motionTracker.areConnectionsKnown;
export const getGoogleFitDailySteps = (state: MotionSlices) =>
  safeRound(state.motionTracker.googleFit.daily);

// The history

const newestFirst = (entries: MotionLogEntry[] = []) =>
  [...entries].sort((a, b) => compareDays(b.log_date, a.log_date));

const getMotionTrackerEntries = (state: MotionSlices) => state.motionTracker.motionEntries.entries;
export const getMotionEntriesSortedData = createSelector([getMotionTrackerEntries], newestFirst);

export const getMotionRangeEntriesState = (state: MotionSlices) =>
  state.motionTracker.motionRangeEntries;
export const getMotionRangeEntriesLoading = (state: MotionSlices) =>
  getMotionRangeEntriesState(state).isLoading;
export const getMotionRangeEntriesData = (state: MotionSlices) =>
  getMotionRangeEntriesState(state).entriesData;
const getMotionRangeEntries = (state: MotionSlices) => getMotionRangeEntriesData(state)?.data;
export const getMotionRangeEntriesSortedData = createSelector([getMotionRangeEntries], newestFirst);

// The entry that is open

const getMotionEntryLogState = (state: MotionSlices) => state.motionTracker.motionLog;

export const getMotionEntryLogLoadingState = (state: MotionSlices) =>
  getMotionEntryLogState(state).isLoading;
/** Absent where the entry couldn't be read. */
export const getMotionEntryLog = (state: MotionSlices) => getMotionEntryLogState(state).entry;
export const getMotionEntryLogChallengesState = (state: MotionSlices) =>
  getMotionEntryLog(state)?.challenges;
export const getMotionEntryLogNoteState = (state: MotionSlices) => getMotionEntryLog(state)?.notes;

export const getNewMotionEntryLoading = (state: MotionSlices) =>
  state.motionDetails.newEntry.isLoading;
export const getMotionEditEntryLoading = (state: MotionSlices) =>
  state.motionDetails.editEntry.isLoading;
export const getMotionDeleteEntryLoading = (state: MotionSlices) =>
  state.motionDetails.deleteEntry.isLoading;
