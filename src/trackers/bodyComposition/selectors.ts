/*
 * Reads the body composition slice: the current value of each part, and the history of one part at
 * a time. The current values come from separate records, and a missing record turns into null or
 * an empty string. The history belongs to whichever part was requested last, so its readers have
 * to compare the part before they use the entries. The list with the pending edits is memoized,
 * and is rebuilt only when the part, the entries or the edits change.
 */
import { createSelector } from 'reselect';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial } from '@/app/member/units/selectors';
import type { BodyCompositionPartName } from './parts';
import type { BodyCompositionSlice as State } from './reducer';
import { withPartEdits } from './withPartEdits';

export const getBodyCompositionState = (state: State) => state.bodyComposition;

export const getIsBodyCompositionLoading = (state: State) => state.bodyComposition.isLoading;
export const getIsBodyCompositionSyncLoading = (state: State) =>
  state.bodyComposition.isSyncLoading;

/**
 * Looks at the records, not their values, so a part with a value of 0 counts as present.
 */
export const getIsBodyCompositionEmpty = ({ bodyComposition: summary }: State) =>
  !summary.bmi && !summary.fat_percentage && !summary.lean_mass;

/** True if there are no values because the load has failed: the member may have some. */
export const getIsBodyCompositionMissing = (state: State) =>
  state.bodyComposition.hasFailed === true && getIsBodyCompositionEmpty(state);

// The current value of each part

export const getBmi = (state: State) => state.bodyComposition.bmi?.value ?? null;
/**
 * An empty string stands for both a missing record and a record without a source.
 */
export const getBmiSource = (state: State) => state.bodyComposition.bmi?.source ?? '';
export const getBmiLogDate = (state: State) => state.bodyComposition.bmi?.log_date ?? '';

const getFatRecord = (state: State) => state.bodyComposition.fat_percentage;

/**
 * `??` keeps a value of 0, which `||` would turn into null, as if nothing had been entered.
 */
export const getFatPercentage = (state: State) => getFatRecord(state)?.value ?? null;
export const getFatPercentageSource = (state: State) => getFatRecord(state)?.source ?? '';
export const getFatPercentageLogDate = (state: State) => getFatRecord(state)?.log_date ?? '';

const getLeanRecord = (state: State) => state.bodyComposition.lean_mass;

/** In the member's unit. */
export const getLeanMass = (state: State & UnitsSettingsSlice) =>
  getLeanRecord(state)?.[getIsImperial(state) ? 'value_imperial' : 'value_metric'] ?? null;
/**
 * Pounds or not, this ignores the member's unit, and gives undefined instead of null without a
 * record.
 */
export const getImperialLeanMass = (state: State) => getLeanRecord(state)?.value_imperial;
export const getLeanMassSource = (state: State) => getLeanRecord(state)?.source ?? '';
export const getLeanMassLogDate = (state: State) => getLeanRecord(state)?.log_date ?? '';

// The history

const getHistory = (state: State) => getBodyCompositionState(state).historyEntries;

/**
 * `usePartHistory` compares this with the selected part, to avoid showing one part's entries under
 * another.
 */
export const getBodyCompositionHistoryPart = (state: State) => getHistory(state).part;
/** Includes the pending edits (optimistic update). */
export const getBodyCompositionEntries = createSelector(
  [
    getBodyCompositionHistoryPart,
    (state: State) => getHistory(state).entries,
    (state: State) => state.bodyComposition.requestedEdits,
  ],
  withPartEdits,
);
/** Undefined while the store has another part's history. */
export const getBodyCompositionEntry = (
  state: State,
  part: BodyCompositionPartName,
  day: string,
) =>
  part === getBodyCompositionHistoryPart(state)
    ? getBodyCompositionEntries(state)?.find(({ log_date }) => log_date === day)
    : undefined;
export const getBodyCompositionHistoryCursor = (state: State) => getHistory(state).cursor;
/**
 * Separate from the flag for loading more: `usePartHistory` reads only this one, so fetching
 * further entries does not count as loading the list.
 */
export const getIsBodyCompositionEntriesLoading = (state: State) => getHistory(state).isLoading;
export const getIsMoreBodyCompositionEntriesLoading = (state: State) =>
  getHistory(state).isLoadingMore;
export const getHaveMoreBodyCompositionEntriesFailed = (state: State) =>
  getHistory(state).hasMoreFailed;
export const getIsBodyCompositionEntrieDeleting = (state: State) => getHistory(state).isDeleting;
