/*
 * Reads the tracker's three slices for the screens: the loaded log, the entry being changed, and
 * the settings. Plain selectors step from a slice to a part and then to a field, while those that
 * build new lists are memoised, so that unchanged state gives the same array and no needless
 * render. Pending edits join the lists here, before sorting, so the screens see them without
 * waiting for the back end. Selectors that depend on the member's unit pick one of two stored
 * values rather than converting between the units.
 */
import { createSelector, weakMapMemoize } from 'reselect';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial } from '@/app/member/units/selectors';
import { isDeclined } from '@/core/http/errors';
import { unitOf, type WeightEntry } from './api';
import type { WeightEntrySlices } from './entryReducers';
import type { WeightLogSlice } from './reducer';
import type { WeightLogSettingsSlice } from './settingsReducer';
import { sortByTime } from './sortByTime';
import { converterFromGramsToKilos, converterFromOuncesToPounds } from './units';
import { withWeightEdits } from './withWeightEdits';

export const getWeightLogState = (state: WeightLogSlice) => state.weightLog;

/**
 * Input of both entry lists. It returns the stored array itself, so the memoised lists are rebuilt
 * only when the edits or the entries change.
 */
const getRequestedEdits = (state: WeightLogSlice) => state.weightLog.requestedEdits;

// All entries

export const getWeightEntriesState = (state: WeightLogSlice) => state.weightLog.weightEntries;
export const getWeightEntriesLoading = (state: WeightLogSlice) =>
  getWeightEntriesState(state).isLoading;
export const getAreWeightEntriesKnown = (state: WeightLogSlice) =>
  getWeightEntriesState(state).isKnown;
export const getWeightEntriesError = (state: WeightLogSlice) => getWeightEntriesState(state).error;
/** Includes pending edits, as an optimistic update. */
export const getWeightEntriesData = createSelector(
  [(state: WeightLogSlice) => getWeightEntriesState(state).data, getRequestedEdits],
  withWeightEdits,
);

/** Newest first. */
export const getWeightEntriesSortedData = createSelector([getWeightEntriesData], (entries) =>
  sortByTime(entries, 'newest'),
);

// The list under the chart

export const getWeightRangeEntriesState = (state: WeightLogSlice) =>
  state.weightLog.weightRangeEntries;
export const getWeightRangeEntriesLoading = (state: WeightLogSlice) =>
  getWeightRangeEntriesState(state).isLoading;
/**
 * Undefined until a list has been stored. getWeightRangeEntries passes that on, but the sorted
 * list turns it into an empty array, so only the first two can tell "not loaded" from "empty".
 */
export const getWeightRangeEntriesData = (state: WeightLogSlice) =>
  getWeightRangeEntriesState(state).entriesData;
/** Includes pending edits, as an optimistic update. */
export const getWeightRangeEntries = createSelector(
  [getWeightRangeEntriesData, getRequestedEdits],
  (list, edits) => list && withWeightEdits(list.data, edits),
);

export type WeightListItem = WeightEntry & {
  /** Change since the next older entry of the list, in the member's unit. Absent if there is none, or no change. */
  difference?: number;
};

/** Memoised, so that loading a further page doesn't re-render the rows above it. */
const withDifference = weakMapMemoize((entry: WeightEntry, difference: number) => ({
  ...entry,
  difference,
}));

/** Newest first. */
export const getWeightRangeEntriesSortedData = createSelector(
  [getWeightRangeEntries, getIsImperial],
  (entries = [], isImperial): WeightListItem[] => {
    // Each entry holds its weight in both units, so this only picks which of the two to compare.
    const unit = unitOf(isImperial);
    // The third argument is the sorted array, not the stored one. That makes the next index the
    // next older entry.
    return sortByTime(entries, 'newest').map((entry, index, sorted) => {
      // Undefined for the last row. Once a further page brings an older entry, that row gains its
      // difference.
      const older = sorted[index + 1];
      // With 80 above 82, the newer row gets 80 - 82 = -2, a loss, and the older one gets
      // undefined. Two equal weights give 0.
      const difference = older && entry.weight[unit] - older.weight[unit];
      // Both 0 and undefined return the entry object itself. Otherwise the same entry object with
      // the same number gives the same result object, so a row keeps its identity across
      // recalculations.
      return difference ? withDifference(entry, difference) : entry;
    });
  },
);

// One entry being added, changed or deleted

export const getNewWeightEntryScreenState = (state: WeightEntrySlices) => state.newWeightEntry;
export const getNewWeightEntryState = (state: WeightEntrySlices) =>
  state.newWeightEntry.newWeightEntry;
export const getNewWeightEntryLoading = (state: WeightEntrySlices) =>
  getNewWeightEntryState(state).isLoading;
export const getNewWeightEntryError = (state: WeightEntrySlices) =>
  getNewWeightEntryState(state).error;

export const getWeightDetailsScreenState = (state: WeightEntrySlices) => state.weightDetails;
/**
 * Deleting and editing share the weightDetails slice, while adding has a slice of its own.
 */
export const getDeleteEntryState = (state: WeightEntrySlices) => state.weightDetails.deleteEntry;
export const getDeleteEntryLoading = (state: WeightEntrySlices) =>
  getDeleteEntryState(state).isLoading;
/**
 * The deletion saga triggers the pop-up and then waits a tick before COMPLETED clears this flag,
 * so it may be true for one short moment only.
 */
export const getDeleteEntryIsShowConfirmation = (state: WeightEntrySlices) =>
  getDeleteEntryState(state).isShowDeleteConfirmation;
export const getEditEntryState = (state: WeightEntrySlices) => state.weightDetails.editEntry;
export const getEditEntryLoading = (state: WeightEntrySlices) => getEditEntryState(state).isLoading;
export const getEditEntryError = (state: WeightEntrySlices) => getEditEntryState(state).error;

/**
 * Adding, editing and deleting each have their own request; this is true while at least one of
 * them runs.
 */
export const getIsEntryChanging = (state: WeightEntrySlices) =>
  getNewWeightEntryLoading(state) || getEditEntryLoading(state) || getDeleteEntryLoading(state);

// The profile

export const getWeightProfileState = (state: WeightLogSlice) => state.weightLog.weightProfile;
export const getWeightProfileIsLoading = (state: WeightLogSlice) =>
  getWeightProfileState(state).isLoading;
/**
 * Not the opposite of loading: saving a height sets the profile loading again although it is
 * already known.
 */
export const getIsWeightProfileKnown = (state: WeightLogSlice) =>
  getWeightProfileState(state).isKnown;
export const getWeightProfileDataState = (state: WeightLogSlice) =>
  getWeightProfileState(state).data;
/** Returns the whole profile, which contains the height in both units. */
export const getHeight = getWeightProfileDataState;
/** Inches. */
export const getHeightImperial = (state: WeightLogSlice) => getHeight(state).height_imperial;
/** Centimetres. */
export const getHeightMetric = (state: WeightLogSlice) => getHeight(state).height_metric;
export const getWeightProfileStartingWeightImperial = (state: WeightLogSlice) =>
  getWeightProfileDataState(state).starting_weight_imperial;
export const getWeightProfileStartingWeightMetric = (state: WeightLogSlice) =>
  getWeightProfileDataState(state).starting_weight_metric;
/** In the member's unit; null until it is set. */
export const getStartingWeight = (state: WeightLogSlice & UnitsSettingsSlice) =>
  getIsImperial(state)
    ? getWeightProfileStartingWeightImperial(state)
    : getWeightProfileStartingWeightMetric(state);

// The goal

const getWeightGoalState = (state: WeightLogSlice) => state.weightLog.weightGoal;
/**
 * A refusal because there is no goal leaves this false. To learn whether a goal may be set, use
 * getCanSetWeightGoal.
 */
export const getIsWeightGoalKnown = (state: WeightLogSlice) => getWeightGoalState(state).isKnown;
export const getWeightGoalLoading = (state: WeightLogSlice) => getWeightGoalState(state).isLoading;
/**
 * The raw goal, with value_imperial in ounces and value_metric in grams. The selectors below
 * convert them for display.
 */
export const getWeightGoalDetails = (state: WeightLogSlice) => getWeightGoalState(state).data;
export const getWeightGoalDetailsAchievedDate = (state: WeightLogSlice) =>
  getWeightGoalDetails(state).achieved_date;
export const getWeightGoalDetailsAdjustedTimestamp = (state: WeightLogSlice) =>
  getWeightGoalDetails(state).adjusted_timestamp;

/** Pounds. */
export const getWeightGoalDetailsImperial = (state: WeightLogSlice) =>
  converterFromOuncesToPounds(getWeightGoalDetails(state).value_imperial);
/** Kilograms. */
export const getWeightGoalDetailsMetric = (state: WeightLogSlice) =>
  converterFromGramsToKilos(getWeightGoalDetails(state).value_metric);
/** In the member's unit; 0 is no goal. */
export const getWeightGoal = (state: WeightLogSlice & UnitsSettingsSlice) =>
  getIsImperial(state) ? getWeightGoalDetailsImperial(state) : getWeightGoalDetailsMetric(state);

/**
 * True once the back end has sent the goal, or refused because there is none. Before that, a new goal could replace one
 * that the member hasn't seen.
 */
export function getCanSetWeightGoal(state: WeightLogSlice): boolean {
  // The first state, loading and not known, gives false. A refusal counts only when no request is
  // running, because a repeated request may still bring a goal. After a failure that isDeclined
  // doesn't accept, the result stays false and GoalSettings offers to try again.
  const { isKnown, isLoading, error } = getWeightGoalState(state);
  return isKnown || (!isLoading && isDeclined(error));
}

// The settings

export const getWeightLogSettingsState = (state: WeightLogSettingsSlice) => state.weightLogSettings;
export const getAddGoalWeightLoading = (state: WeightLogSettingsSlice) =>
  state.weightLogSettings.addWeightGoal.isLoading;
export const getEditGoalWeightLoading = (state: WeightLogSettingsSlice) =>
  state.weightLogSettings.editWeightGoal.isLoading;
export const getDeleteGoalWeightLoading = (state: WeightLogSettingsSlice) =>
  state.weightLogSettings.deleteWeightGoal.isLoading;
/**
 * Covers all three requests that change the goal, whichever of them the member started.
 */
export const getIsWeightGoalChanging = (state: WeightLogSettingsSlice) =>
  getAddGoalWeightLoading(state) ||
  getEditGoalWeightLoading(state) ||
  getDeleteGoalWeightLoading(state);
export const getIsStartingWeightSaving = (state: WeightLogSettingsSlice) =>
  state.weightLogSettings.setStartingWeight.isLoading;
/**
 * The on/off choice is separate from the goal's value, so it can be on while getWeightGoal still
 * gives 0.
 */
export const getWeightGoalIsActive = (state: WeightLogSettingsSlice) =>
  state.weightLogSettings.weightGoalIsActive;
export const getWeightGoalCTAIsDisabled = (state: WeightLogSettingsSlice) =>
  state.weightLogSettings.weightGoalCTAIsDisabled;
