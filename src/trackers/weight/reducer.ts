/*
 * Keeps the weight tracker's server data in one Redux slice: the entries, the chart, the list of
 * the chosen period, the goal and the profile, each with its own loading state. Answers arrive
 * through requestCases, and keep stores them whole, except for the period list, whose pages are
 * joined. Pending edits are held apart in requestedEdits, so that the selectors can lay them over
 * lists that still hold what the back end sent; a completed edit is written into the lists
 * themselves.
 */
import { createReducer } from '@reduxjs/toolkit';
import { Range } from '@/core/dates/timeProcessing';
import type { ApiError } from '@/core/http/API';
import { changeCases } from '@/core/store/changeCases';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import { afterFailure, joinPages, type PeriodList } from '@/trackers/periods/pages';
import { periodCases, type ShownPeriod } from '@/trackers/periods/periodCases';
import {
  DELETE_ENTRY,
  EDIT_ENTRY,
  EDIT_HEIGHT,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
  GET_WEIGHT_RANGE_ENTRIES,
  RESET_WEIGHT_GOAL,
  SYNC_APPLE_HEALTH_WEIGHT_ENTRIES,
  UPDATE_WEIGHT_GRAPH_PERIOD,
  UPDATE_WEIGHT_GRAPH_RANGE,
  UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO,
} from './actions';
import type { WeightEntry, WeightEntryEdit, WeightGraphData } from './api';
import { Gain, type WeightGoal, type WeightProfile } from './profileAPI';
import { withWeightEdits } from './withWeightEdits';

type Loaded = RequestState<ApiError | null>;

interface Held<Data> extends Loaded {
  data: Data;
  /** True once the back end has sent the data. Until then, an empty list or a 0 doesn't mean that there is none. */
  isKnown: boolean;
}

interface WeightLogState {
  weightEntries: Held<WeightEntry[]>;
  weightGraphEntries: Held<WeightGraphData> & ShownPeriod;
  /**
   * Has no isKnown flag: entriesData is simply absent at first, so code that touches it has to
   * allow for undefined. It has no range or period either, and relies on those of
   * weightGraphEntries.
   */
  weightRangeEntries: Loaded & { entriesData?: PeriodList<WeightEntry> };
  /** Pending edits of entries, in flight or queued, the oldest first. */
  requestedEdits: WeightEntryEdit[];
  weightGoal: Held<WeightGoal>;
  weightProfile: Held<WeightProfile>;
}

export interface WeightLogSlice {
  weightLog: WeightLogState;
}

/**
 * Four parts start as loading before any request is sent, so that the zeros and empty lists below
 * aren't taken for results.
 */
const initialState: WeightLogState = {
  weightEntries: { isLoading: true, isKnown: false, data: [] },
  weightGraphEntries: {
    isLoading: true,
    isKnown: false,
    error: null,
    data: { healthy_weight_range: [], weight_goal: 0, weight_logs: [] },
    range: Range.month,
    period: 0,
  },
  weightRangeEntries: { isLoading: false, error: null },
  requestedEdits: [],
  weightGoal: {
    isLoading: true,
    isKnown: false,
    data: {
      id: 0,
      type: Gain.loss,
      value_imperial: 0,
      value_metric: 0,
      achieved_date: null,
      adjusted_timestamp: '',
    },
  },
  weightProfile: {
    isLoading: true,
    isKnown: false,
    data: {
      id: 0,
      is_imperial: true,
      height_imperial: 0,
      height_metric: 0,
      starting_weight_imperial: null,
      starting_weight_metric: null,
    },
  },
};

/**
 * Replaces the data whole instead of merging it. The answer must carry it in a data property,
 * which is why the goal's case wraps its answer first.
 */
function keep<Data>(held: Held<Data>, answer: { data: Data }) {
  held.data = answer.data;
  held.isKnown = true;
}

export const weightLogReducer = createReducer(initialState, (builder) => {
  periodCases(
    builder,
    { updateRange: UPDATE_WEIGHT_GRAPH_RANGE, updatePeriod: UPDATE_WEIGHT_GRAPH_PERIOD },
    (state) => state.weightGraphEntries,
    (graph) => {
      // Empties only the points: the healthy range and the goal stay until the next answer
      // replaces them.
      graph.data.weight_logs = [];
    },
  );
  builder
    .addCase(UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO, ({ weightGraphEntries }) => {
      weightGraphEntries.range = Range.month;
      weightGraphEntries.period = 0;
    })
    // Removes the entry without waiting for the reload, which may be slow or fail.
    .addCase(DELETE_ENTRY.COMPLETED, ({ weightEntries, weightRangeEntries }, { payload }) => {
      // The payload is the id as text, so an entry with the number 12 is removed by '12' only
      // thanks to String. An id that isn't in a list removes nothing.
      for (const list of [weightEntries, weightRangeEntries.entriesData]) {
        if (list) list.data = list.data.filter(({ id }) => String(id) !== payload);
      }
    })
    // The list is loaded only after the upload. Until then it has to show as loading, not as empty.
    .addCase(SYNC_APPLE_HEALTH_WEIGHT_ENTRIES, ({ weightRangeEntries }) => {
      weightRangeEntries.isLoading = true;
    })
    .addCase(RESET_WEIGHT_GOAL, ({ weightGoal }) => {
      // Touches only the two values, so isKnown stays as it was and 0 reads as no goal.
      weightGoal.data.value_imperial = 0;
      weightGoal.data.value_metric = 0;
    });

  changeCases(
    builder,
    EDIT_ENTRY,
    (state) => state.requestedEdits,
    ({ weightEntries, weightRangeEntries }, saved) => {
      // Uses the same function as the selectors do for pending edits, so the saved value stays on
      // show once the edit is no longer pending.
      for (const list of [weightEntries, weightRangeEntries.entriesData]) {
        if (list) list.data = withWeightEdits(list.data, [saved]);
      }
    },
  );
  requestCases(builder, GET_WEIGHT_ENTRIES, (state) => state.weightEntries, keep);
  requestCases(builder, GET_WEIGHT_GRAPH_ENTRIES, (state) => state.weightGraphEntries, keep);
  requestCases(
    builder,
    GET_WEIGHT_RANGE_ENTRIES,
    (state) => state.weightRangeEntries,
    (list, page, { weightGraphEntries }) => {
      list.entriesData = joinPages(weightGraphEntries, list.entriesData, page);
    },
  );
  requestCases(
    builder,
    GET_WEIGHT_GOAL,
    (state) => state.weightGoal,
    (goal, data) => keep(goal, { data }),
  );
  // Both answer with the whole profile, so a saved height needs no reload. They also share one
  // isLoading, which can thus mean a save as well as a load.
  for (const family of [GET_WEIGHT_PROFILE, EDIT_HEIGHT]) {
    requestCases(builder, family, (state) => state.weightProfile, keep);
  }
  // Matchers run after the case reducer of the same action, and the builder accepts no addCase
  // after addMatcher, so new cases belong above this.
  builder.addMatcher(
    GET_WEIGHT_RANGE_ENTRIES.FAILED.match,
    ({ weightGraphEntries, weightRangeEntries: list }) => {
      list.entriesData = afterFailure(weightGraphEntries, list.entriesData);
    },
  );
});
