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
  /** Today's dashboard. After midnight it is an earlier day's until a reload succeeds: compare its `log_date`. */
  newMealTracker: MealDashboard;
  /** True until the first dashboard has loaded. */
  newMealTrackerIsLoading: boolean;
  mealEntries: Loaded & {
    entries: MealHistoryDay[];
    /** The month that was requested last. Undefined means the current month. */
    timeframe?: string;
  };
  deleteEntry: Loaded & { isShowDeleteConfirmation: boolean };
  historyEntry: Loaded & {
    /** The day that was loaded last. It can differ from `askedDate`, the day that was requested last. */
    data: MealDashboard;
    askedDate?: string;
  };
  error: ApiError | null | undefined;
  /** True while a meal is being added or removed. */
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

/**
 * Drops the unsaved note if the loaded day contains it. The back end may have processed the failed save; only the
 * response was lost.
 */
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
    // Update both: the history may have loaded today too. Don't wait for a reload, which may be slow or fail.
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
      // Remove the row now, or it reappears until the dashboard has been reloaded.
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
      // Otherwise, if today's reload fails, the next meal is sent to the deleted record.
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
    // Clear the note here too: an editor that was open when the last save failed doesn't clear it.
    .addMatcher(EDIT_NEW_MEAL.TRIGGER.match, (state, { payload }) => forgetNote(state, payload.id))
    // STARTED sets the flags again for a meal that waited in the queue: the end of the meal before it changed them.
    .addMatcher(isAnyOf(ADD_NEW_MEAL.TRIGGER, ADD_NEW_MEAL.STARTED), (state) => {
      state.loading = true;
      state.isShowErrorPopup = false;
    })
    .addMatcher(isAnyOf(ADD_NEW_MEAL.FAILED, EDIT_NEW_MEAL.FAILED), (state, { payload }) => {
      if (payload.notes) state.unsavedNote = payload;
    });
});
