import { createReducer } from '@reduxjs/toolkit';
import { changeCases } from '@/core/store/changeCases';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import {
  appleHealthImports,
  CLEAR_BODY_COMPOSITION_PART_HISTORY,
  DELETE_BODY_COMPOSITION_PART_ENTRY,
  EDIT_BODY_COMPOSITION_PART_ENTRY,
  GET_BODY_COMPOSITION,
  GET_BODY_COMPOSITION_PART_HISTORY,
  GET_BODY_COMPOSITION_WITH_SYNC,
  GET_MORE_BODY_COMPOSITION_PART_HISTORY,
  type PartEntryEdit,
} from './actions';
import type { BodyCompositionHistoryPage, BodyCompositionRecord } from './api';
import type { BodyCompositionPartName } from './parts';
import { withPartEdits } from './withPartEdits';

interface History {
  /** The part that is shown; null before the first. */
  part: BodyCompositionPartName | null;
  /** True while the first page is loading. */
  isLoading: boolean;
  isLoadingMore: boolean;
  hasMoreFailed: boolean;
  /** Null until a page has come. */
  entries: BodyCompositionRecord[] | null;
  cursor: BodyCompositionHistoryPage['cursor'];
  isDeleting: boolean;
}

/** The fields of `RequestState` are about the request for the summary. */
interface BodyCompositionState extends RequestState {
  /** True from the start of an import from Apple Health until the load of the history that follows it has ended. */
  isSyncLoading: boolean;
  bmi: BodyCompositionRecord | null;
  fat_percentage: BodyCompositionRecord | null;
  lean_mass: BodyCompositionRecord | null;
  historyEntries: History;
  /** The pending edits of all parts' entries, oldest first. */
  requestedEdits: PartEntryEdit[];
}

export interface BodyCompositionSlice {
  bodyComposition: BodyCompositionState;
}

const emptyList = {
  isLoading: false,
  isLoadingMore: false,
  hasMoreFailed: false,
  entries: null,
  cursor: null,
};

const initialState: BodyCompositionState = {
  isLoading: false,
  isSyncLoading: false,
  bmi: null,
  fat_percentage: null,
  lean_mass: null,
  historyEntries: { ...emptyList, part: null, isDeleting: false },
  requestedEdits: [],
};

export const bodyCompositionReducer = createReducer(initialState, (builder) => {
  for (const family of [GET_BODY_COMPOSITION, GET_BODY_COMPOSITION_WITH_SYNC]) {
    requestCases(
      builder,
      family,
      (state) => state,
      (state, { bmi = null, fat_percentage = null, lean_mass = null }) => {
        Object.assign(state, { bmi, fat_percentage, lean_mass });
      },
    );
  }

  changeCases(
    builder,
    EDIT_BODY_COMPOSITION_PART_ENTRY,
    (state) => state.requestedEdits,
    ({ historyEntries: history }, saved) => {
      history.entries = withPartEdits(history.part, history.entries, [saved]);
    },
  );

  for (const action of Object.values(appleHealthImports)) {
    builder.addCase(action, (state) => {
      state.isSyncLoading = true;
    });
  }

  builder
    .addCase(CLEAR_BODY_COMPOSITION_PART_HISTORY, (state, { payload: part }) => {
      // Reset the loading flags too: what was loading for the old list will not end in this one.
      Object.assign(state.historyEntries, emptyList, { part });
      state.isSyncLoading = false;
    })
    .addCase(GET_BODY_COMPOSITION_PART_HISTORY.STARTED, ({ historyEntries }) => {
      historyEntries.isLoading = true;
    })
    .addCase(GET_BODY_COMPOSITION_PART_HISTORY.COMPLETED, (state, { payload }) => {
      const { data: entries, cursor } = payload;
      Object.assign(state.historyEntries, emptyList, { entries, cursor });
      state.isSyncLoading = false;
    })
    .addCase(GET_BODY_COMPOSITION_PART_HISTORY.ERROR, (state) => {
      state.historyEntries.isLoading = false;
      state.isSyncLoading = false;
    })
    .addCase(GET_MORE_BODY_COMPOSITION_PART_HISTORY.STARTED, ({ historyEntries }) => {
      historyEntries.isLoadingMore = true;
      historyEntries.hasMoreFailed = false;
    })
    .addCase(GET_MORE_BODY_COMPOSITION_PART_HISTORY.COMPLETED, (state, { payload }) => {
      const history = state.historyEntries;
      history.entries = [...(history.entries ?? []), ...payload.data];
      history.cursor = payload.cursor;
      history.isLoadingMore = false;
    })
    .addCase(GET_MORE_BODY_COMPOSITION_PART_HISTORY.FAILED, ({ historyEntries }) => {
      historyEntries.isLoadingMore = false;
      historyEntries.hasMoreFailed = true;
    })
    .addCase(DELETE_BODY_COMPOSITION_PART_ENTRY.STARTED, ({ historyEntries }) => {
      historyEntries.isDeleting = true;
    })
    .addCase(DELETE_BODY_COMPOSITION_PART_ENTRY.COMPLETED, (state, { payload }) => {
      const history = state.historyEntries;
      history.isDeleting = false;
      // Remove the entry even if the reload has failed.
      if (history.entries && history.part === payload.bodyCompositionPart) {
        history.entries = history.entries.filter(({ log_date }) => log_date !== payload.date);
      }
    })
    .addCase(DELETE_BODY_COMPOSITION_PART_ENTRY.FAILED, ({ historyEntries }) => {
      historyEntries.isDeleting = false;
    });
});
