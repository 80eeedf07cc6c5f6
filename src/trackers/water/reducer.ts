import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { EDIT_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { ApiError } from '@/core/http/API';
import type { Identifier } from '@/core/http/shapes';
import { endingsOf } from '@/core/store/actionFamily';
import { changeCases } from '@/core/store/changeCases';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import { RETURN_TO_APP } from '@/trackers/dashboard/actions';
import type { Dated, HeldLog } from '@/trackers/dashboard/dashboardSagas';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import {
  ADD_NEW_WATER_ENTRY,
  CREATE_WATER_LOG,
  DELETE_WATER_ENTRY,
  DELETE_WATER_LOG,
  EDIT_WATER_DAILY_NOTE,
  EDIT_WATER_ENTRY,
  EDIT_WATER_LOG,
  EDIT_WATER_PROFILE,
  ENABLE_DISABLE_WATER_TRACKER,
  entryWrites,
  GET_WATER_ENTRIES,
  GET_WATER_PROFILE,
  logWrites,
  RESET_WATER_LOGS,
  SET_HAS_WATER_PROFILE,
  totalWrites,
  type WaterEntryEdit,
} from './actions';
import type { ChangedWaterLog, WaterDailyLog, WaterDashboard, WaterEntry } from './api';
import { withWaterEdits } from './withWaterEdits';

type Loaded = RequestState<ApiError | null>;

interface WaterTrackerState extends Loaded, HeldLog {
  /** The dashboard as last received. A goal of 0 means that it hasn't loaded yet. */
  waterTracker: WaterDashboard;
  /** The day's total as each pending write will set it, the oldest first. */
  pendingTotals: number[];
  /** The day's note as each pending write will set it, the oldest first. */
  pendingNotes: string[];
  /** The day's note as the member typed it, until the back end has it. */
  unsavedNote?: string;
  waterEntries: Loaded & { entries: WaterEntry[] };
  /** Pending edits of the history's entries, the oldest first. */
  requestedEdits: WaterEntryEdit[];
  /** Undefined until it is restored from the device. Null means that the switch was never touched, and counts as on. */
  isActive?: boolean | null;
  /** True if the last attempt to create the profile showed that there is one. */
  hasProfile?: boolean;
}

interface WaterDetailsState {
  newEntry: RequestState<ApiError>;
  editEntry: RequestState<ApiError>;
  deleteEntry: RequestState<ApiError>;
}

export interface WaterSlices {
  waterTracker: WaterTrackerState;
  waterDetails: WaterDetailsState;
}

const noLog: WaterDailyLog = { total_logged_imperial: 0, total_logged_metric: 0 };

const initialTracker: WaterTrackerState = {
  waterTracker: { goal_imperial: 0, goal_metric: 0, daily_log: noLog },
  pendingTotals: [],
  pendingNotes: [],
  waterEntries: { isLoading: true, entries: [], error: null },
  requestedEdits: [],
  error: null,
  isLoading: false,
};

const initialDetails: WaterDetailsState = {
  newEntry: { isLoading: false },
  editEntry: { isLoading: false },
  deleteEntry: { isLoading: false },
};

const endsTotalWrite = isAnyOf(...endingsOf(totalWrites));
const endsNoteWrite = isAnyOf(...endingsOf([EDIT_WATER_DAILY_NOTE]));

const endsEntryWrite = isAnyOf(...endingsOf(entryWrites));
const failsLogWrite = isAnyOf(...logWrites.map(({ FAILED }) => FAILED));

function keepLog(state: WaterTrackerState, { data, day }: Dated<ChangedWaterLog>) {
  // The response to a request from before midnight must not replace the new day's log.
  if (state.loggedDay !== day) return;
  state.waterTracker.daily_log = data.daily_log;
  if (state.unsavedNote === (data.daily_log.notes ?? '')) state.unsavedNote = undefined;
}

function keepDashboard(state: WaterTrackerState, dashboard: Dated<WaterDashboard>) {
  state.waterTracker = dashboard.data;
  state.loggedDay = dashboard.day;
  state.hasBeenAway = undefined;
  keepLog(state, dashboard);
}

/** Removes the entry without waiting for the list's reload, which may be slow or fail. */
function dropEntry({ waterEntries }: WaterTrackerState, deletedId: Identifier | undefined) {
  waterEntries.entries = waterEntries.entries.filter(({ id }) => id !== deletedId);
}

export const waterTrackerReducer = createReducer(initialTracker, (builder) => {
  builder
    .addCase(ENABLE_DISABLE_WATER_TRACKER, (state, { payload }) => {
      state.isActive = payload;
    })
    .addCase(SET_HAS_WATER_PROFILE, (state, { payload }) => {
      state.hasProfile = payload;
    });

  const whole = (state: WaterTrackerState) => state;
  requestCases(builder, GET_WATER_PROFILE, whole, keepDashboard);
  requestCases(builder, CREATE_WATER_LOG, whole, keepLog);
  requestCases(builder, EDIT_WATER_LOG, whole, keepLog);
  requestCases(builder, DELETE_WATER_LOG, whole, (state) => {
    dropEntry(state, state.waterTracker.daily_log.id);
    state.waterTracker.daily_log = noLog;
  });
  requestCases(builder, EDIT_WATER_PROFILE, whole, ({ waterTracker }, goals) => {
    waterTracker.goal_imperial = goals.goal_imperial;
    waterTracker.goal_metric = goals.goal_metric;
  });
  requestCases(
    builder,
    GET_WATER_ENTRIES,
    (state) => state.waterEntries,
    (list, { data }, state) => {
      list.entries = data.map((entry) => ({ ...entry, log_date: getCorrectDate(entry.log_date) }));
      // Update the tile's log too: the history shows it in place of this entry, and it may lack a drink that was logged
      // on another phone.
      const log = list.entries.find(({ log_date }) => log_date === state.loggedDay);
      if (log) keepLog(state, { data: { daily_log: log }, day: log.log_date });
    },
  );

  changeCases(
    builder,
    EDIT_WATER_ENTRY,
    (state) => state.requestedEdits,
    ({ waterEntries }, saved) => {
      waterEntries.entries = withWaterEdits(waterEntries.entries, [saved]);
    },
  );

  for (const { TRIGGER } of [CREATE_WATER_LOG, EDIT_WATER_LOG]) {
    builder.addCase(TRIGGER, ({ pendingTotals }, { payload }) => {
      pendingTotals.push(payload.amount);
    });
  }
  builder
    .addCase(DELETE_WATER_LOG.TRIGGER, ({ pendingTotals }) => {
      pendingTotals.push(0);
    })
    // Pending totals are in the old unit: 1750 mL would pass for 1750 oz, more than the maximum, and the tile would
    // refuse further drinks.
    .addCase(EDIT_UNITS_SETTINGS.COMPLETED, (state) => {
      state.pendingTotals = [];
    })
    .addCase(EDIT_WATER_DAILY_NOTE.TRIGGER, (state, { payload }) => {
      state.unsavedNote = payload;
      state.pendingNotes.push(payload);
    })
    .addCase(EDIT_WATER_DAILY_NOTE.COMPLETED, (state, { payload }) => keepLog(state, payload))
    .addCase(DELETE_WATER_ENTRY.COMPLETED, (state, { payload }) => dropEntry(state, payload))
    .addCase(RETURN_TO_APP, (state) => {
      state.hasBeenAway = true;
    })
    .addCase(RESET_WATER_LOGS, (state) => {
      const { daily_log } = state.waterTracker;
      // Copy the log to its entry, which may lack the day's last drinks: until now, the history showed the log instead.
      const entry = state.waterEntries.entries.find(({ id }) => id === daily_log.id);
      if (entry && state.loggedDay) Object.assign(entry, daily_log, { log_date: state.loggedDay });
      // Reset only the totals: the note stays until the new day is loaded.
      Object.assign(daily_log, noLog);
      state.loggedDay = undefined;
      state.unsavedNote = undefined;
    })
    .addMatcher(endsTotalWrite, ({ pendingTotals }) => {
      pendingTotals.shift();
    })
    .addMatcher(endsNoteWrite, ({ pendingNotes }) => {
      pendingNotes.shift();
    })
    .addMatcher(endsEntryWrite, (state) => {
      state.loggedDay = undefined;
    })
    .addMatcher(failsLogWrite, (state, { payload: error }) => {
      // A write that fails without an error was never sent.
      if (error) state.loggedDay = undefined;
    });
});

export const waterDetailsReducer = createReducer(initialDetails, (builder) => {
  requestCases(builder, ADD_NEW_WATER_ENTRY, (state) => state.newEntry);
  requestCases(builder, EDIT_WATER_ENTRY, (state) => state.editEntry);
  requestCases(builder, DELETE_WATER_ENTRY, (state) => state.deleteEntry);
});
