import { createAction } from '@reduxjs/toolkit';
import type { Identifier } from '@/core/http/shapes';
import { actionFamily, none, payload, stages } from '@/core/store/actionFamily';
import type { Meal, MealDashboard, MealHistoryDay, MealProfileChange } from './api';

// Dates are "17-05-2024" unless a comment says otherwise. A month is its first day: "01-05-2024".

/** The screen, as analytics calls it: the list of the history, or a day opened from that list or from the calendar. */
export type MealViewType = 'history' | 'day_view_list' | 'day_view_calendar';

/** What the history sends when a meal is added, edited or deleted. The tile sends at most `date` and `dailyId`. */
interface FromHistory {
  history?: boolean;
  /** The meal's day. */
  date?: string;
  /** The daily record of the day that is shown. */
  dailyId?: Identifier;
  /** The month that is shown. */
  timeframe?: string;
}

interface MealRequest extends Meal, FromHistory {
  /** The day to reload afterwards. It can differ from `date`, because the editor can move the meal to another day. */
  log_date?: string;
  viewType?: MealViewType;
}

export interface AddMealRequest extends MealRequest {
  /** Runs once the meal is stored. */
  callback?: () => void;
}

export interface EditMealRequest extends MealRequest {
  id: Identifier;
  // The meal as it was, for analytics.
  original_value?: string;
  original_time?: string;
  /** "2024-05-17" */
  original_date?: string;
}

interface RemoveMealRequest extends FromHistory {
  id: Identifier;
}

interface MonthRequest {
  timeframe?: string;
  log_date?: string;
  /** Called with the day of `log_date`, if the loaded month has it. */
  callback?: (day: MealHistoryDay) => void;
}

/** What the member wrote into a meal that could not be saved. */
export interface UnsavedNote {
  /** The id of a stored meal, or the day of a new one: "17-05-2024". */
  meal: Identifier;
  notes?: string;
}

// Today

export const GET_NEW_MEAL_TRACKER = actionFamily('Get New Meal Entries', {
  ...stages,
  TRIGGER: none,
  COMPLETED: payload<MealDashboard>(),
});

/** A new day has begun. */
export const RESET_MEAL_LOGS = createAction('[Reset Meal Logs]');

// Meals

export const ADD_NEW_MEAL = actionFamily('Add New Meal Entry', {
  TRIGGER: payload<AddMealRequest>(),
  STARTED: none,
  COMPLETED: none,
  FAILED: payload<UnsavedNote>(),
});

export const EDIT_NEW_MEAL = actionFamily('Edit New Meal Entry', {
  TRIGGER: payload<EditMealRequest>(),
  STARTED: none,
  COMPLETED: none,
  FAILED: payload<UnsavedNote>(),
});

/** Dispatched when the editor that offered the note is saved or closed. */
export const FORGET_UNSAVED_NOTE = createAction<UnsavedNote['meal']>('[Forget Unsaved Meal Note]');

export const REMOVE_NEW_MEAL = actionFamily('Remove New Meal Entry', {
  ...stages,
  TRIGGER: payload<RemoveMealRequest>(),
  POP_UP_TRIGGERED: none,
  /** The ID of the deleted meal. */
  COMPLETED: payload<Identifier>(),
});

// The profile

export const CREATE_MEALS_TRACKER = createAction('[Create Meal Profile]');

export const ENABLE_DISABLE_MEAL_TRACKER = actionFamily('Enable Disable Meal Tracker', {
  ...stages,
  TRIGGER: payload<boolean>(),
  COMPLETED: payload<{ data: { is_active: boolean } }>(),
});

export const CHANGE_MEALS_GOAL = actionFamily('Change Meals Goal', {
  ...stages,
  /** 1 to 12. */
  TRIGGER: payload<number>(),
  COMPLETED: payload<unknown>(),
});

export const CHANGE_MEALS_INTERVAL = actionFamily('Change Meals Interval', {
  ...stages,
  /** Minutes. */
  TRIGGER: payload<number>(),
  COMPLETED: payload<{ data: MealProfileChange }>(),
});

export const CHANGE_FIRST_MEAL_TIME = actionFamily('Change First Meal Time', {
  ...stages,
  /** "19:05:00" */
  TRIGGER: payload<string>(),
  COMPLETED: payload<{ data: MealProfileChange }>(),
});

// The history

/** The days of a month. */
export const GET_NEW_MEAL_ENTRIES = actionFamily('Get New Meal History Entries', {
  ...stages,
  TRIGGER: payload<MonthRequest | undefined>(),
  COMPLETED: payload<{ data: MealHistoryDay[] }>(),
});

/** Loads one day. `viewType` is set only if the member has just opened the day. */
export const GET_MEAL_HISTORY_ENTRY = actionFamily('Get Meal History Entries', {
  ...stages,
  TRIGGER: payload<{ date: string; viewType?: MealViewType }>(),
  COMPLETED: payload<{ data: MealDashboard }>(),
});

/** Deletes all meals of the day that is shown. */
export const DELETE_MEAL_DAILY = actionFamily('Delete Meal Daily', {
  ...stages,
  /** `date` is "2024-05-17" here. */
  TRIGGER: payload<{ timeframe: string; date: string }>(),
  /** The ID of the deleted daily record. The member may have opened another day meanwhile. */
  COMPLETED: payload<Identifier>(),
});
