import { createAction } from '@reduxjs/toolkit';
import type { Identifier } from '@/core/http/shapes';
import { actionFamily, none, payload, stages } from '@/core/store/actionFamily';
import type { Dated } from '@/trackers/dashboard/dashboardSagas';
import type { EntryValues, NewEntryValues } from '@/trackers/entry/entryParams';
import type { ChangedWaterLog, WaterDashboard, WaterEntry, WaterGoals } from './api';

const logStages = { ...stages, COMPLETED: payload<Dated<ChangedWaterLog>>() };

/** The member's choice, or the one restored from the device: null if the switch was never touched. */
export const ENABLE_DISABLE_WATER_TRACKER = createAction<boolean | null>(
  '[Enable Disable Water Tracker]',
);

// The profile

export const CREATE_WATER_PROFILE = createAction('[Create Water Profile]');

export const SET_HAS_WATER_PROFILE = createAction<boolean>('[Set Has Water Profile]');

export const GET_WATER_PROFILE = actionFamily('Get Water Profile', {
  ...stages,
  /** True for a load in the background, which shows no banner if it fails. */
  TRIGGER: payload<boolean | undefined>(),
  COMPLETED: payload<Dated<WaterDashboard>>(),
});

export const EDIT_WATER_PROFILE = actionFamily('Edit Water Profile', {
  ...stages,
  TRIGGER: payload<{ goal: number; isImperial: boolean }>(),
  COMPLETED: payload<WaterGoals>(),
});

// Today's log. Its writes are queued, and each looks up today's log when its turn comes: no trigger has an ID.

export interface TotalChange {
  /** The day's new total, counted from `getWaterTotalToCountFrom`. */
  amount: number;
  /** Only for a drink, not for a typed total: what to add to the day's total once the write's turn has come. */
  added?: number;
  /** The unit of `amount` and `added`. The member may change units while the write is queued. */
  isImperial: boolean;
}

export const CREATE_WATER_LOG = actionFamily('Add Water Log', {
  ...logStages,
  TRIGGER: payload<TotalChange>(),
});

export const EDIT_WATER_LOG = actionFamily('Edit Water Log', {
  ...logStages,
  TRIGGER: payload<TotalChange>(),
});

/** Takes the day's total back to 0. A log with a note stays, for the note's sake. */
export const DELETE_WATER_LOG = actionFamily('Delete Water Log', {
  ...stages,
  TRIGGER: none,
});

export const EDIT_WATER_DAILY_NOTE = actionFamily('Edit Water Daily Note', {
  ...logStages,
  TRIGGER: payload<string>(),
});

/** Sets the total to 0 at midnight, until the new day's dashboard is loaded. */
export const RESET_WATER_LOGS = createAction('[Reset Water Logs]');

// The history

export const GET_WATER_ENTRIES = actionFamily('Get Water Entries', {
  ...stages,
  /** True if the member has just opened the list: analytics gets an event once it is loaded. */
  TRIGGER: payload<boolean | undefined>(),
  COMPLETED: payload<{ data: WaterEntry[] }>(),
});

export const ADD_NEW_WATER_ENTRY = actionFamily('Add New Water Entry', {
  ...stages,
  TRIGGER: payload<NewEntryValues>(),
});

export interface WaterEntryEdit extends EntryValues {
  /** The unit of `value`. The history may have to convert it to the other one. */
  isImperial: boolean;
}

export const EDIT_WATER_ENTRY = actionFamily('Edit Water Entry', {
  ...stages,
  TRIGGER: payload<WaterEntryEdit>(),
});

export const DELETE_WATER_ENTRY = actionFamily('Delete Water Entry', {
  ...stages,
  /** The entry's ID. */
  TRIGGER: payload<Identifier>(),
  COMPLETED: payload<Identifier>(),
});

export const totalWrites = [CREATE_WATER_LOG, EDIT_WATER_LOG, DELETE_WATER_LOG];

export const logWrites = [...totalWrites, EDIT_WATER_DAILY_NOTE];

/** These may change today's log too, which is one of the history's entries. */
export const entryWrites = [ADD_NEW_WATER_ENTRY, EDIT_WATER_ENTRY, DELETE_WATER_ENTRY];
