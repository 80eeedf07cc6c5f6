import { type ActionReducerMapBuilder, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { ApiError } from '@/core/http/API';
import type { Identifier } from '@/core/http/shapes';
import { changeCases } from '@/core/store/changeCases';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import {
  ADD_NEW_MEAL,
  CHANGE_FIRST_MEAL_TIME,
  CHANGE_MEALS_GOAL,
  CHANGE_MEALS_INTERVAL,
  DELETE_MEAL_DAILY,
  EDIT_NEW_MEAL,
  type EditMealRequest,
  ENABLE_DISABLE_MEAL_TRACKER,
  FORGET_UNSAVED_NOTE,
  GET_MEAL_HISTORY_ENTRY,
  GET_NEW_MEAL_ENTRIES,
  GET_NEW_MEAL_TRACKER,
  REMOVE_NEW_MEAL,
  RESET_MEAL_LOGS,
  type UnsavedNote,
} from './actions';
import type { MealDashboard, MealHistoryDay } from './api';
import { withMealEdits } from './withMealEdits';

type Loaded = RequestState<ApiError | null>;

interface MealTrackerState {
  /** Today, as far as its `log_date` agrees. */
  newMealTracker: MealDashboard;
  /** Until the first dashboard has come. */
  newMealTrackerIsLoading: boolean;
  mealEntries: Loaded & {
    entries: MealHistoryDay[];
    /** Of the month that was asked for last; absent for the present one. */
    timeframe?: string;
  };
  deleteEntry: Loaded & { isShowDeleteConfirmation: boolean };
  historyEntry: Loaded & {
    /** The day that was loaded last, which need not be the one that was asked for last. */
    data: MealDashboard;
    askedDate?: string;
  };
  error: ApiError | null | undefined;
  /** A meal is being added or removed. */
  loading: boolean;
  isShowErrorPopup: boolean;
  unsavedNote?: UnsavedNote;
  requestedGoals: number[];
  requestedEdits: EditMealRequest[];
}

type Builder = ActionReducerMapBuilder<MealTrackerState>;

export interface MealTrackerSlice {
  mealTracker: MealTrackerState;
}

export const DEFAULT_MEAL_GOAL = 6;

const unloadedDay: MealDashboard = {
  is_active: true,
  meal_logs: [],
  goal: DEFAULT_MEAL_GOAL,
  meals_logged: 0,
};

const initialState: MealTrackerState = {
  newMealTracker: unloadedDay,
  newMealTrackerIsLoading: true,
  mealEntries: { entries: [], isLoading: true },
  deleteEntry: { isLoading: false, isShowDeleteConfirmation: false },
  historyEntry: { data: unloadedDay, isLoading: false, error: null },
  error: null,
  loading: false,
  isShowErrorPopup: false,
  requestedGoals: [],
  requestedEdits: [],
};

function clearMeals(day: MealDashboard): void {
  day.meal_logs = [];
  day.meals_logged = 0;
  day.meal_types = undefined;
}

function forgetNote(state: MealTrackerState, meal: Identifier): void {
  if (state.unsavedNote?.meal === meal) state.unsavedNote = undefined;
}

/** A save that has failed may have lost no more than its answer. */
function forgetSavedNote(state: MealTrackerState, { log_date, meal_logs }: MealDashboard): void {
  const { meal, notes } = state.unsavedNote ?? {};
  const isSaved = meal_logs.some((log) => log.notes === notes && [log.id, log_date].includes(meal));
  if (isSaved) state.unsavedNote = undefined;
}

function setRemoving(state: MealTrackerState, isRemoving: boolean): void {
  state.deleteEntry.isShowDeleteConfirmation = false;
  state.deleteEntry.isLoading = isRemoving;
  state.loading = isRemoving;
}

function todayCases(builder: Builder) {
  for (const { FAILED } of [GET_NEW_MEAL_TRACKER, ENABLE_DISABLE_MEAL_TRACKER]) {
    builder.addCase(FAILED, (state, { payload }) => {
      state.error = payload;
    });
  }
  for (const { COMPLETED } of [CHANGE_MEALS_INTERVAL, CHANGE_FIRST_MEAL_TIME]) {
    builder.addCase(COMPLETED, ({ newMealTracker }, { payload }) => {
      Object.assign(newMealTracker, payload.data);
    });
  }
  changeCases(
    builder,
    CHANGE_MEALS_GOAL,
    (state) => state.requestedGoals,
    ({ newMealTracker }, saved) => {
      newMealTracker.goal = saved;
    },
  );
  builder
    .addCase(RESET_MEAL_LOGS, ({ newMealTracker }) => clearMeals(newMealTracker))
    .addCase(GET_NEW_MEAL_TRACKER.COMPLETED, (state, { payload }) => {
      state.newMealTracker = payload;
      state.newMealTrackerIsLoading = false;
      state.error = null;
      forgetSavedNote(state, payload);
    })
    .addCase(ENABLE_DISABLE_MEAL_TRACKER.COMPLETED, ({ newMealTracker }, { payload }) => {
      newMealTracker.is_active = payload.data.is_active;
    });
}

function mealCases(builder: Builder) {
  changeCases(
    builder,
    EDIT_NEW_MEAL,
    (state) => state.requestedEdits,
    // Today may be held in both places, and its reload may be slow or fail.
    (state, saved) => {
      state.newMealTracker = withMealEdits(state.newMealTracker, [saved]);
      state.historyEntry.data = withMealEdits(state.historyEntry.data, [saved]);
    },
  );
  builder
    .addCase(ADD_NEW_MEAL.COMPLETED, (state) => {
      state.loading = false;
      state.isShowErrorPopup = false;
    })
    .addCase(ADD_NEW_MEAL.FAILED, (state) => {
      state.loading = false;
      state.isShowErrorPopup = true;
    })
    .addCase(REMOVE_NEW_MEAL.STARTED, (state) => {
      setRemoving(state, true);
      state.isShowErrorPopup = false;
    })
    .addCase(REMOVE_NEW_MEAL.POP_UP_TRIGGERED, ({ deleteEntry }) => {
      deleteEntry.isShowDeleteConfirmation = true;
    })
    .addCase(REMOVE_NEW_MEAL.COMPLETED, (state, { payload }) => {
      setRemoving(state, false);
      // Or its row would be back until the dashboard has been read again.
      const { newMealTracker: today } = state;
      today.meal_logs = today.meal_logs.filter(({ id }) => id !== payload);
    })
    .addCase(REMOVE_NEW_MEAL.FAILED, (state, { payload }) => {
      setRemoving(state, false);
      state.deleteEntry.error = payload;
      state.isShowErrorPopup = true;
    });
}

function historyCases(builder: Builder) {
  requestCases(
    builder,
    GET_NEW_MEAL_ENTRIES,
    (state) => state.mealEntries,
    (month, { data }) => {
      month.entries = data;
    },
  );
  requestCases(
    builder,
    GET_MEAL_HISTORY_ENTRY,
    (state) => state.historyEntry,
    (day, { data }, state) => {
      day.data = data;
      forgetSavedNote(state, data);
    },
  );

  builder
    .addCase(GET_NEW_MEAL_ENTRIES.TRIGGER, ({ mealEntries }, { payload }) => {
      mealEntries.timeframe = payload?.timeframe;
    })
    .addCase(GET_MEAL_HISTORY_ENTRY.TRIGGER, ({ historyEntry }, { payload }) => {
      historyEntry.isLoading = true;
      historyEntry.askedDate = payload.date;
    })
    .addCase(DELETE_MEAL_DAILY.TRIGGER, ({ historyEntry }) => {
      historyEntry.isLoading = true;
    })
    .addCase(DELETE_MEAL_DAILY.COMPLETED, ({ historyEntry, newMealTracker }, { payload }) => {
      historyEntry.isLoading = false;
      if (historyEntry.data.meal_daily_id === payload) {
        clearMeals(historyEntry.data);
        historyEntry.data.nutritional_facts = undefined;
      }
      // Should today's reload fail, the next meal must not go to a record that is gone.
      if (newMealTracker.meal_daily_id === payload) newMealTracker.meal_daily_id = undefined;
    })
    .addCase(DELETE_MEAL_DAILY.FAILED, ({ historyEntry }, { payload }) => {
      historyEntry.isLoading = false;
      historyEntry.error = payload;
    });
}

export const mealTrackerReducer = createReducer(initialState, (builder) => {
  todayCases(builder);
  mealCases(builder);
  historyCases(builder);
  builder
    .addCase(FORGET_UNSAVED_NOTE, (state, { payload }) => forgetNote(state, payload))
    // Its editor may have been opened before the last change failed.
    .addMatcher(EDIT_NEW_MEAL.TRIGGER.match, (state, { payload }) => forgetNote(state, payload.id))
    // Again for a meal that had to wait: the end of the one before it has changed the flags.
    .addMatcher(isAnyOf(ADD_NEW_MEAL.TRIGGER, ADD_NEW_MEAL.STARTED), (state) => {
      state.loading = true;
      state.isShowErrorPopup = false;
    })
    .addMatcher(isAnyOf(ADD_NEW_MEAL.FAILED, EDIT_NEW_MEAL.FAILED), (state, { payload }) => {
      if (payload.notes) state.unsavedNote = payload;
    });
});
