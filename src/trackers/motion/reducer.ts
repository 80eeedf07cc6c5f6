import { type ActionReducerMapBuilder, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { Range } from '@/core/dates/timeProcessing';
import type { ApiError } from '@/core/http/API';
import { endingsOf } from '@/core/store/actionFamily';
import { changeCases } from '@/core/store/changeCases';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import { RETURN_TO_APP } from '@/trackers/dashboard/actions';
import type { Dated, HeldLog } from '@/trackers/dashboard/dashboardSagas';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import type { EntryValues } from '@/trackers/entry/entryParams';
import { afterFailure, joinPages, type PeriodList } from '@/trackers/periods/pages';
import { periodCases, type ShownPeriod } from '@/trackers/periods/periodCases';
import {
  ADD_MOTION_CHALLENGE,
  ADD_NEW_MOTION_ENTRY,
  CHECK_MOTION_CHALLENGE,
  CREATE_MOTION_LOG,
  DELETE_MOTION_CHALLENGE,
  DELETE_MOTION_ENTRIES,
  DELETE_MOTION_ENTRY,
  EDIT_MOTION_CHALLENGE,
  EDIT_MOTION_DAILY_NOTE,
  EDIT_MOTION_ENTRY,
  EDIT_MOTION_ENTRY_CHALLENGE,
  EDIT_MOTION_LOG,
  EDIT_MOTION_PROFILE,
  ENABLE_DISABLE_APPLE_HEALTH,
  ENABLE_DISABLE_GOOGLE_FIT,
  ENABLE_DISABLE_MOTION_TRACKER,
  entryWrites,
  GET_MOTION_ENTRIES,
  GET_MOTION_GRAPH_ENTRIES,
  GET_MOTION_LOG,
  GET_MOTION_PROFILE,
  GET_MOTION_RANGE_ENTRIES,
  INCREASE_GOOGLE_FIT_DAILY_STEPS,
  KEEP_UNSAVED_MOTION_CHALLENGE,
  logWrites,
  RESET_MOTION_LOG,
  RESET_MOTION_TRACKER,
  SET_APPLE_HEALTH_DAILY_STEPS,
  SET_GOOGLE_FIT_DAILY_STEPS,
  SET_HAS_MOTION_PROFILE,
  type TypedChallenge,
  UPDATE_MOTION_GRAPH_PERIOD,
  UPDATE_MOTION_GRAPH_RANGE,
  UPDATE_MOTION_LOG,
} from './actions';
import type { MotionDailyLog, MotionDashboard, MotionGraphPoint, MotionLogEntry } from './api';
import { withMotionEdits } from './withMotionEdits';

type Loaded = RequestState<ApiError | null>;

interface HealthApp {
  /** True while the health app is connected. */
  isActive: boolean;
  /** Today's steps, as the health app last reported them. Absent until it reports any. */
  daily?: number;
}

interface MotionTrackerState extends Loaded, HeldLog {
  /** The dashboard as last received. A `goal` of 0 means that it hasn't loaded yet. */
  motionTracker: MotionDashboard;
  /** The day's note as the member typed it, until the back end has it. */
  unsavedNote?: string;
  /** A daily goal's text whose save has failed. */
  unsavedChallenge?: TypedChallenge;
  motionEntries: Loaded & { entries: MotionLogEntry[] };
  motionGraphEntries: Loaded & ShownPeriod & { entries: MotionGraphPoint[] };
  motionRangeEntries: Loaded & { entriesData?: PeriodList<MotionLogEntry> };
  /** Pending edits of the history's entries, oldest first. */
  requestedEdits: EntryValues[];
  /** The entry of the history that is open. */
  motionLog: Loaded & { entry?: MotionLogEntry };
  /** Undefined until it is restored from the device. Null means that the switch was never touched, and counts as on. */
  isActive?: boolean | null;
  /** True if the last attempt to create the profile showed that there is one. */
  hasProfile?: boolean;
  appleHealth: HealthApp;
  googleFit: HealthApp;
  /** True once the connections are restored from the device. Until then, both health apps count as disconnected. */
  areConnectionsKnown?: true;
}

interface MotionDetailsState {
  newEntry: RequestState<ApiError>;
  editEntry: RequestState<ApiError>;
  deleteEntry: RequestState<ApiError>;
}

export interface MotionSlices {
  motionTracker: MotionTrackerState;
  motionDetails: MotionDetailsState;
}

type Builder = ActionReducerMapBuilder<MotionTrackerState>;

export const noLog: MotionDailyLog = { total_logged: 0, challenges: [] };

const initialTracker: MotionTrackerState = {
  motionTracker: { goal: 0, daily_log: noLog, challenges: [] },
  motionEntries: { isLoading: true, error: null, entries: [] },
  motionGraphEntries: { isLoading: false, error: null, entries: [], range: Range.week, period: 0 },
  motionRangeEntries: { isLoading: true, error: null },
  requestedEdits: [],
  motionLog: { isLoading: true, error: null },
  isLoading: true,
  error: null,
  appleHealth: { isActive: false },
  googleFit: { isActive: false },
};

const initialDetails: MotionDetailsState = {
  newEntry: { isLoading: false },
  editEntry: { isLoading: false },
  deleteEntry: { isLoading: false },
};

const mayHaveChangedLog = isAnyOf(
  ...endingsOf(entryWrites),
  ...logWrites.map(({ FAILED }) => FAILED),
  // A new daily goal is added to today's log too.
  ADD_MOTION_CHALLENGE.FAILED,
);

const isOfDay = ({ log_date }: MotionDailyLog, day: string) =>
  log_date === undefined || getCorrectDate(log_date) === day;

/** Stores the log only if it is the loaded day's: a late response from before midnight must not replace the new day. */
function keepLog(state: MotionTrackerState, log: MotionDailyLog) {
  if (state.loggedDay === undefined || !isOfDay(log, state.loggedDay)) return;
  state.motionTracker.daily_log = log;
  if (state.unsavedNote === (log.notes ?? '')) state.unsavedNote = undefined;
}

function keepDashboard(state: MotionTrackerState, { data, day }: Dated<MotionDashboard>) {
  state.motionTracker = { ...data, daily_log: noLog };
  state.loggedDay = day;
  state.hasBeenAway = undefined;
  keepLog(state, data.daily_log);
  // The failed save did reach the back end; only its response was lost.
  const typed = state.unsavedChallenge?.challenge;
  if (data.challenges.some(({ challenge }) => challenge === typed)) {
    state.unsavedChallenge = undefined;
  }
}

function todayCases(builder: Builder) {
  const whole = (state: MotionTrackerState) => state;
  requestCases(builder, GET_MOTION_PROFILE, whole, keepDashboard);
  requestCases(builder, CREATE_MOTION_LOG, whole, keepLog);
  requestCases(builder, EDIT_MOTION_LOG, whole, keepLog);
  requestCases(builder, EDIT_MOTION_PROFILE, whole, ({ motionTracker }, { goal }) => {
    motionTracker.goal = goal;
  });
  requestCases(builder, ADD_MOTION_CHALLENGE, whole, ({ motionTracker }, { challenges }) => {
    motionTracker.challenges = challenges;
  });
  for (const action of [
    UPDATE_MOTION_LOG,
    EDIT_MOTION_DAILY_NOTE.COMPLETED,
    CHECK_MOTION_CHALLENGE.COMPLETED,
  ]) {
    builder.addCase(action, (state, { payload }) => keepLog(state, payload));
  }
  for (const { TRIGGER } of [ADD_MOTION_CHALLENGE, EDIT_MOTION_CHALLENGE]) {
    builder.addCase(TRIGGER, (state) => {
      state.unsavedChallenge = undefined;
    });
  }
  builder
    .addCase(KEEP_UNSAVED_MOTION_CHALLENGE, (state, { payload }) => {
      state.unsavedChallenge = payload;
    })
    .addCase(EDIT_MOTION_CHALLENGE.COMPLETED, ({ motionTracker }, { payload }) => {
      motionTracker.challenges = payload.challenges;
    })
    // Remove the goal now: the reload may be slow or fail.
    .addCase(DELETE_MOTION_CHALLENGE.COMPLETED, ({ motionTracker }, { payload }) => {
      motionTracker.challenges = motionTracker.challenges.filter(({ id }) => id !== payload.id);
    })
    .addCase(EDIT_MOTION_DAILY_NOTE.TRIGGER, (state, { payload }) => {
      state.unsavedNote = payload;
    })
    .addCase(RETURN_TO_APP, (state) => {
      state.hasBeenAway = true;
    })
    .addCase(RESET_MOTION_TRACKER, (state) => {
      state.motionTracker.daily_log = noLog;
      state.loggedDay = undefined;
      state.unsavedNote = undefined;
      delete state.appleHealth.daily;
      delete state.googleFit.daily;
    });
}

/**
 * Forgets the count on disconnecting. The first count after the next connection is then new, and is saved over what was
 * typed in between.
 */
function connection({ daily }: HealthApp, isActive: boolean): HealthApp {
  return isActive ? { isActive, daily } : { isActive };
}

function healthAppCases(builder: Builder) {
  builder
    .addCase(ENABLE_DISABLE_APPLE_HEALTH, (state, { payload }) => {
      state.appleHealth = connection(state.appleHealth, payload);
    })
    .addCase(SET_APPLE_HEALTH_DAILY_STEPS, ({ appleHealth }, { payload }) => {
      appleHealth.daily = payload;
    })
    .addCase(ENABLE_DISABLE_GOOGLE_FIT, (state, { payload }) => {
      state.googleFit = connection(state.googleFit, payload);
      // Google Fit is restored last, after Apple Health, and on both Android and iPhone.
      state.areConnectionsKnown = true;
    })
    .addCase(SET_GOOGLE_FIT_DAILY_STEPS, ({ googleFit }, { payload }) => {
      googleFit.daily = payload;
    })
    .addCase(INCREASE_GOOGLE_FIT_DAILY_STEPS, ({ googleFit }, { payload }) => {
      // Without a total yet, ignore these steps: the total will include them when it comes.
      if (googleFit.daily !== undefined) googleFit.daily += payload;
    });
}

function withYearFirst<Day extends { log_date: string }>(day: Day): Day {
  return { ...day, log_date: getCorrectDate(day.log_date) };
}

function historyCases(builder: Builder) {
  periodCases(
    builder,
    { updateRange: UPDATE_MOTION_GRAPH_RANGE, updatePeriod: UPDATE_MOTION_GRAPH_PERIOD },
    (state) => state.motionGraphEntries,
    (graph) => {
      graph.entries = [];
    },
  );
  requestCases(
    builder,
    GET_MOTION_ENTRIES,
    (state) => state.motionEntries,
    (list, { data }) => {
      list.entries = data.map(withYearFirst);
    },
  );
  requestCases(
    builder,
    GET_MOTION_GRAPH_ENTRIES,
    (state) => state.motionGraphEntries,
    (graph, { data }) => {
      graph.entries = data.map(withYearFirst);
    },
  );
  requestCases(
    builder,
    GET_MOTION_RANGE_ENTRIES,
    (state) => state.motionRangeEntries,
    (list, page, { motionGraphEntries }) => {
      const data = page.data.map(withYearFirst);
      list.entriesData = joinPages(motionGraphEntries, list.entriesData, { ...page, data });
    },
  );
  requestCases(
    builder,
    GET_MOTION_LOG,
    (state) => state.motionLog,
    (open, entry) => {
      open.entry = withYearFirst(entry);
    },
  );
  changeCases(
    builder,
    EDIT_MOTION_ENTRY,
    (state) => state.requestedEdits,
    ({ motionEntries, motionRangeEntries: { entriesData } }, saved) => {
      motionEntries.entries = withMotionEdits(motionEntries.entries, [saved]);
      if (entriesData) entriesData.data = withMotionEdits(entriesData.data, [saved]);
    },
  );
  builder
    .addCase(RESET_MOTION_LOG, (state) => {
      state.motionLog = initialTracker.motionLog;
    })
    .addCase(DELETE_MOTION_ENTRIES, ({ motionEntries, motionRangeEntries }) => {
      motionEntries.entries = [];
      motionRangeEntries.entriesData = undefined;
    })
    // Remove the entry now: the reload may be slow or fail.
    .addCase(
      DELETE_MOTION_ENTRY.COMPLETED,
      ({ motionEntries, motionRangeEntries: { entriesData } }, { payload }) => {
        const isKept = ({ id }: MotionLogEntry) => id !== payload;
        motionEntries.entries = motionEntries.entries.filter(isKept);
        if (entriesData) entriesData.data = entriesData.data.filter(isKept);
      },
    );
}

export const motionTrackerReducer = createReducer(initialTracker, (builder) => {
  builder
    .addCase(ENABLE_DISABLE_MOTION_TRACKER, (state, { payload }) => {
      state.isActive = payload;
    })
    .addCase(SET_HAS_MOTION_PROFILE, (state, { payload }) => {
      state.hasProfile = payload;
    });
  todayCases(builder);
  healthAppCases(builder);
  historyCases(builder);
  builder
    .addMatcher(mayHaveChangedLog, (state) => {
      state.loggedDay = undefined;
    })
    .addMatcher(
      GET_MOTION_RANGE_ENTRIES.FAILED.match,
      ({ motionGraphEntries, motionRangeEntries: list }) => {
        list.entriesData = afterFailure(motionGraphEntries, list.entriesData);
      },
    );
});

export const motionDetailsReducer = createReducer(initialDetails, (builder) => {
  requestCases(builder, ADD_NEW_MOTION_ENTRY, (state) => state.newEntry);
  requestCases(builder, EDIT_MOTION_ENTRY, (state) => state.editEntry);
  requestCases(builder, EDIT_MOTION_ENTRY_CHALLENGE, (state) => state.editEntry);
  requestCases(builder, DELETE_MOTION_ENTRY, (state) => state.deleteEntry);
});
