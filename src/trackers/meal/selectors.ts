/*
 * Reads the meal tracker's slice of the store for screens and sagas. Today's dashboard and the
 * loaded history day each pass through a memoized selector that lays the member's pending edits
 * over the stored day, and the field selectors for those days read from that result, so a screen
 * sees an edit before it is saved. The remaining selectors read the slice directly: the flags for
 * adding and removing, the unsaved note and the month of the history. Until a dashboard or a day
 * has loaded, the fields come from the reducer's placeholder day.
 */
import { createSelector } from '@reduxjs/toolkit';
import { formatAMPM } from '@/trackers/entry/clockTime';
import { presentTimeframe } from './mealDays';
import type { MealTrackerSlice } from './reducer';
import { withMealEdits } from './withMealEdits';

export const getMealTrackerState = (state: MealTrackerSlice) => state.mealTracker;

/**
 * Input of both memoized selectors below. It hands out the stored array itself, not a copy,
 * because a new array at each call would make them recompute every time.
 */
const getRequestedEdits = (state: MealTrackerSlice) => state.mealTracker.requestedEdits;

// Today

/** Today's dashboard with the member's pending edits applied (optimistic update). */
export const getNewMealTrackerState = createSelector(
  [(state: MealTrackerSlice) => state.mealTracker.newMealTracker, getRequestedEdits],
  withMealEdits,
);
/**
 * Turns false with the first dashboard and stays false during later reloads, so the day on screen
 * remains while a new one is fetched.
 */
export const getNewMealTrackerIsLoading = (state: MealTrackerSlice) =>
  state.mealTracker.newMealTrackerIsLoading;
/** No dashboard has come yet, and the last try has failed. */
export const getNewMealTrackerHasFailed = (state: MealTrackerSlice) =>
  getNewMealTrackerIsLoading(state) && state.mealTracker.error !== null;
/**
 * Undefined until a dashboard has loaded. The saga that switches the tracker on or off then
 * reports a failure instead of sending a request.
 */
export const getNewMealTrackerId = (state: MealTrackerSlice) => getNewMealTrackerState(state).id;
/**
 * True before the first dashboard too, because the placeholder day counts as active.
 */
export const getNewMealTrackerIsEnabled = (state: MealTrackerSlice) =>
  getNewMealTrackerState(state).is_active;
/**
 * The goal as last stored, or `DEFAULT_MEAL_GOAL` (6) before the first dashboard. A goal that is
 * still being saved shows only in `getMealGoalChoice`.
 */
export const getNewMealTrackerGoal = (state: MealTrackerSlice) =>
  getNewMealTrackerState(state).goal;
/**
 * A number of its own, not the length of `meal_logs`: the reducer takes a removed meal out of the
 * list but leaves this as it is until a dashboard loads.
 */
export const getNewMealTrackerMealsLogged = (state: MealTrackerSlice) =>
  getNewMealTrackerState(state).meals_logged;
export const getNewMealTrackerMealLogs = (state: MealTrackerSlice) =>
  getNewMealTrackerState(state).meal_logs;
/**
 * Becomes undefined when the record it names is deleted, so that the next meal isn't sent to that
 * record.
 */
export const getNewMealTrackerMealDailyId = (state: MealTrackerSlice) =>
  getNewMealTrackerState(state).meal_daily_id;
export const getNewMealTrackerMealInterval = (state: MealTrackerSlice) =>
  getNewMealTrackerState(state).meal_interval;
export const getNewMealTrackerResetTime = (state: MealTrackerSlice) =>
  getNewMealTrackerState(state).reset_time;
export const getNewMealTrackerMealTypes = (state: MealTrackerSlice) =>
  getNewMealTrackerState(state).meal_types;
export const getNewMealTrackerNutritionalFacts = (state: MealTrackerSlice) =>
  getNewMealTrackerState(state).nutritional_facts;

/** The goal as the member has set it, also while it is being saved. */
export const getMealGoalChoice = (state: MealTrackerSlice) =>
  state.mealTracker.requestedGoals.at(-1) ?? getNewMealTrackerGoal(state);

/** "7:05 PM" */
export function getNewMealTrackerFirstMealTime(state: MealTrackerSlice) {
  const time = getNewMealTrackerState(state).first_meal_time;
  // Without a time, the missing value is returned unformatted, so callers can fall back with `||`
  // or `??`.
  return time && formatAMPM(time);
}

// Adding and removing

export const getMealTrackerLoading = (state: MealTrackerSlice) => state.mealTracker.loading;
/**
 * One flag for a failed add and a failed removal. The next add or removal clears it as it starts.
 */
export const getNewMealTrackerIsShowErrorPopup = (state: MealTrackerSlice) =>
  state.mealTracker.isShowErrorPopup;
export const getNewMealTrackerDeleteEntry = (state: MealTrackerSlice) =>
  state.mealTracker.deleteEntry;
export const getNewMealTrackerDeleteIsLoading = (state: MealTrackerSlice) =>
  getNewMealTrackerDeleteEntry(state).isLoading;
export const getNewMealTrackerIsShowDeleteConfirmation = (state: MealTrackerSlice) =>
  getNewMealTrackerDeleteEntry(state).isShowDeleteConfirmation;

/**
 * Kept from a failed add or edit that had notes. It goes once a loaded day contains the note, or
 * when the same meal is edited again.
 */
export const getUnsavedMealNote = (state: MealTrackerSlice) => state.mealTracker.unsavedNote;

// The month of the history

export const getNewMealEntriesState = (state: MealTrackerSlice) => state.mealTracker.mealEntries;
export const getNewMealHistoryEntries = (state: MealTrackerSlice) =>
  getNewMealEntriesState(state).entries;
/**
 * True from the start, before a month has been requested.
 */
export const getNewMealEntriesStateIsLoading = (state: MealTrackerSlice) =>
  getNewMealEntriesState(state).isLoading;
export const getNewMealEntriesHasFailed = (state: MealTrackerSlice) =>
  getNewMealEntriesState(state).hasFailed;
/**
 * Without a requested month this works out the current one at each call, so the result isn't fixed
 * at the time of the request.
 */
export const getNewMealEntriesTimeframe = (state: MealTrackerSlice) =>
  getNewMealEntriesState(state).timeframe || presentTimeframe();

// The day of the history

export const getMealHistoryEntryState = (state: MealTrackerSlice) => state.mealTracker.historyEntry;
/**
 * Also true while a day is being deleted, not only while one is loading.
 */
export const getMealHistoryEntryIsLoading = (state: MealTrackerSlice) =>
  getMealHistoryEntryState(state).isLoading;
/** The day with the member's pending edits applied (optimistic update). */
export const getMealHistoryEntryData = createSelector(
  [(state: MealTrackerSlice) => getMealHistoryEntryState(state).data, getRequestedEdits],
  withMealEdits,
);
export const getMealHistoryEntryGoal = (state: MealTrackerSlice) =>
  getMealHistoryEntryData(state).goal;
export const getMealHistoryEntryMeals = (state: MealTrackerSlice) =>
  getMealHistoryEntryData(state).meal_logs;
export const getMealHistoryEntryDailyId = (state: MealTrackerSlice) =>
  getMealHistoryEntryData(state).meal_daily_id;
export const getMealHistoryEntryInterval = (state: MealTrackerSlice) =>
  getMealHistoryEntryData(state).meal_interval;
export const getMealHistoryEntryMealsLogged = (state: MealTrackerSlice) =>
  getMealHistoryEntryData(state).meals_logged;
export const getMealHistoryEntryMealTypes = (state: MealTrackerSlice) =>
  getMealHistoryEntryData(state).meal_types;
export const getMealHistoryEntryNutritionalFacts = (state: MealTrackerSlice) =>
  getMealHistoryEntryData(state).nutritional_facts;

/** True if the store holds this day, "17-05-2024". Another day must not be shown or changed in its place. */
export const getMealHistoryEntryIsOfDay = (state: MealTrackerSlice, logDate: string) =>
  getMealHistoryEntryData(state).log_date === logDate;

/** Whether the last load was for this day, "17-05-2024", and has failed. */
export function getMealHistoryEntryHasFailed(state: MealTrackerSlice, logDate: string) {
  const { askedDate, hasFailed } = getMealHistoryEntryState(state);
  // Compares the day that was asked for, not the day in `data`. If "17-05-2024" is loaded and a
  // request for "18-05-2024" fails, this is true for the 18th only, while
  // `getMealHistoryEntryIsOfDay` still holds for the 17th.
  return askedDate === logDate && hasFailed;
}
