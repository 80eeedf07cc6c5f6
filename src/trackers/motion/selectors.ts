import { createSelector } from 'reselect';
import type { EntryValues } from '@/trackers/entry/entryParams';
import { safeRound } from '@/ui/format/numbers';
import { compareTexts } from '@/ui/format/texts';
import type { MotionLogEntry } from './api';
import type { MotionSlices } from './reducer';
import { withMotionEdits } from './withMotionEdits';

export const getMotionTrackerState = (state: MotionSlices) => state.motionTracker;

export const getMotionTrackerIsActive = (state: MotionSlices) =>
  getMotionTrackerState(state).isActive;

export const getHasMotionProfile = (state: MotionSlices) => getMotionTrackerState(state).hasProfile;

// The last request to load or change today's data

export const getMotionTrackerIsLoading = (state: MotionSlices) =>
  getMotionTrackerState(state).isLoading;
export const getMotionTrackerHasFailed = (state: MotionSlices) =>
  getMotionTrackerState(state).hasFailed;
export const getMotionTrackerError = (state: MotionSlices) => getMotionTrackerState(state).error;

// Today

export const getMotionTrackerData = (state: MotionSlices) =>
  getMotionTrackerState(state).motionTracker;

/** 0 until the dashboard has come. */
export const getMotionTrackerGoal = (state: MotionSlices) => getMotionTrackerData(state).goal;
/** True until the step goal and the daily goals have loaded, also after a failed load. */
export const getAreMotionGoalsUnknown = (state: MotionSlices) =>
  getMotionTrackerGoal(state) === 0 &&
  Boolean(getMotionTrackerIsLoading(state) || getMotionTrackerHasFailed(state));
export const getMotionTrackerProfileChallenges = (state: MotionSlices) =>
  getMotionTrackerData(state).challenges;
/** Another name for the selector above, for use with the history's entries. */
export const getMotionEntryTotalChallengesState = getMotionTrackerProfileChallenges;

export const getMotionTrackerDailyLog = (state: MotionSlices) =>
  getMotionTrackerData(state).daily_log;
export const getMotionTrackerDailyLogId = (state: MotionSlices) =>
  getMotionTrackerDailyLog(state).id;
export const getMotionDailyTotalLogged = (state: MotionSlices) =>
  getMotionTrackerDailyLog(state).total_logged;
export const getMotionTrackerDailyChallenges = (state: MotionSlices) =>
  getMotionTrackerDailyLog(state).challenges;
export const getMotionTrackerProfileNotes = (state: MotionSlices) =>
  getMotionTrackerDailyLog(state).notes;

/** What the note's sheet opens with after a save that has failed. */
export const getUnsavedMotionNote = (state: MotionSlices) =>
  getMotionTrackerState(state).unsavedNote;

/** What a daily goal's sheet opens with after a save that has failed. Without `id`: the sheet for a new goal. */
export function getUnsavedMotionChallenge(state: MotionSlices, id?: number) {
  const unsaved = getMotionTrackerState(state).unsavedChallenge;
  return unsaved?.id === id ? unsaved?.challenge : undefined;
}

// The health apps

export const getAreConnectionsKnown = (state: MotionSlices) =>
  getMotionTrackerState(state).areConnectionsKnown;

export const getAppleHealthData = (state: MotionSlices) => getMotionTrackerState(state).appleHealth;
export const getAppleHealthIsActive = (state: MotionSlices) => getAppleHealthData(state).isActive;
export const getAppleHealthDailySteps = (state: MotionSlices) =>
  safeRound(getAppleHealthData(state).daily);

export const getGoogleFitData = (state: MotionSlices) => getMotionTrackerState(state).googleFit;
export const getGoogleFitIsActive = (state: MotionSlices) => getGoogleFitData(state).isActive;
export const getGoogleFitDailySteps = (state: MotionSlices) =>
  safeRound(getGoogleFitData(state).daily);

/** True while a health app is connected, which counts the steps. Today's steps can't be typed then. */
export const getAreStepsCounted = (state: MotionSlices) =>
  getAppleHealthIsActive(state) || getGoogleFitIsActive(state);

// The history

const getRequestedEdits = (state: MotionSlices) => getMotionTrackerState(state).requestedEdits;

/** Returns the entries newest first, with the pending edits applied (optimistic update). */
const asSent = (entries: MotionLogEntry[] = [], edits: readonly EntryValues[]) =>
  [...withMotionEdits(entries, edits)].sort((a, b) => compareTexts(b.log_date, a.log_date));

export const getMotionEntriesState = (state: MotionSlices) =>
  getMotionTrackerState(state).motionEntries;
export const getMotionEntriesLoading = (state: MotionSlices) =>
  getMotionEntriesState(state).isLoading;
export const getMotionTrackerEntries = (state: MotionSlices) =>
  getMotionEntriesState(state).entries;
export const getMotionEntriesSortedData = createSelector(
  [getMotionTrackerEntries, getRequestedEdits],
  asSent,
);

export const getMotionRangeEntriesState = (state: MotionSlices) =>
  getMotionTrackerState(state).motionRangeEntries;
export const getMotionRangeEntriesLoading = (state: MotionSlices) =>
  getMotionRangeEntriesState(state).isLoading;
export const getMotionRangeEntriesData = (state: MotionSlices) =>
  getMotionRangeEntriesState(state).entriesData;
export const getMotionRangeEntries = (state: MotionSlices) =>
  getMotionRangeEntriesData(state)?.data;
export const getMotionRangeEntriesSortedData = createSelector(
  [getMotionRangeEntries, getRequestedEdits],
  asSent,
);

// The entry that is open

export const getMotionEntryLogState = (state: MotionSlices) =>
  getMotionTrackerState(state).motionLog;
export const getMotionEntryLogLoadingState = (state: MotionSlices) =>
  getMotionEntryLogState(state).isLoading;
export const getMotionEntryLogErrorState = (state: MotionSlices) =>
  getMotionEntryLogState(state).error;

/** Absent where the entry couldn't be read. */
export const getMotionEntryLogDataState = (state: MotionSlices) =>
  getMotionEntryLogState(state).entry;
export const getMotionEntryLogChallengesState = (state: MotionSlices) =>
  getMotionEntryLogDataState(state)?.challenges;
export const getMotionEntryLogNoteState = (state: MotionSlices) =>
  getMotionEntryLogDataState(state)?.notes;
export const getMotionEntryLogTotalLoggedState = (state: MotionSlices) =>
  getMotionEntryLogDataState(state)?.total_logged;
export const getMotionEntryLogDateState = (state: MotionSlices) =>
  getMotionEntryLogDataState(state)?.log_date;

// The changes of the history's entries

export const getMotionDetailsScreenState = (state: MotionSlices) => state.motionDetails;

export const getNewMotionEntryState = (state: MotionSlices) =>
  getMotionDetailsScreenState(state).newEntry;
export const getNewMotionEntryLoading = (state: MotionSlices) =>
  getNewMotionEntryState(state).isLoading;
export const getNewMotionEntryError = (state: MotionSlices) => getNewMotionEntryState(state).error;

export const getMotionEditEntryState = (state: MotionSlices) =>
  getMotionDetailsScreenState(state).editEntry;
export const getMotionEditEntryLoading = (state: MotionSlices) =>
  getMotionEditEntryState(state).isLoading;
export const getMotionEditEntryError = (state: MotionSlices) =>
  getMotionEditEntryState(state).error;

export const getMotionDeleteEntryState = (state: MotionSlices) =>
  getMotionDetailsScreenState(state).deleteEntry;
export const getMotionDeleteEntryLoading = (state: MotionSlices) =>
  getMotionDeleteEntryState(state).isLoading;
