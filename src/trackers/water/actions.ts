import { createAction } from '@reduxjs/toolkit';
import type { Identifier } from '@/core/http/shapes';
import { actionFamily, none, payload, stages } from '@/core/store/actionFamily';
import type { Dated } from '@/trackers/dashboard/dashboardSagas';
import type { EntryValues, NewEntryValues } from '@/trackers/entry/entryParams';
import type { ChangedWaterLog, WaterDashboard, WaterEntry, WaterGoals } from './api';

const logStages = { ...stages, COMPLETED: payload<Dated<ChangedWaterLog>>() };

/** The member's choice, also as the device remembers it: null where the switch was never touched. */
export const ENABLE_DISABLE_WATER_TRACKER = createAction<boolean | null>(
  '[Enable Disable Water Tracker]',
);

// The profile

export const CREATE_WATER_PROFILE = createAction('[Create Water Profile]');

export const SET_HAS_WATER_PROFILE = createAction<boolean>('[Set Has Water Profile]');

export const GET_WATER_PROFILE = actionFamily('Get Water Profile', {
  ...stages,
  /** True where nobody has asked for the load, nor needs to hear that it has failed. */
  TRIGGER: payload<boolean | undefined>(),
  COMPLETED: payload<Dated<WaterDashboard>>(),
});

export const EDIT_WATER_PROFILE = actionFamily('Edit Water Profile', {
  ...stages,
  TRIGGER: payload<{ goal: number; isImperial: boolean }>(),
  COMPLETED: payload<WaterGoals>(),
});

// Today's log. Its writes wait for each other, and each finds out at its turn which log is today's: no trigger names one.

export interface TotalChange {
  /** The day's new total, counted from `getWaterTotalToCountFrom`. */
  amount: number;
  /** For a drink, as against a typed total: it is added to what the day holds when the write's turn has come. */
  added?: number;
  /** The unit of both, which the member may change while the write waits. */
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

/** At midnight, until the new day's dashboard has come. */
export const RESET_WATER_LOGS = createAction('[Reset Water Logs]');

// The history

export const GET_WATER_ENTRIES = actionFamily('Get Water Entries', {
  ...stages,
  /** True where the member has just opened the list, which analytics wants to hear. */
  TRIGGER: payload<boolean | undefined>(),
  COMPLETED: payload<{ data: WaterEntry[] }>(),
});

export const ADD_NEW_WATER_ENTRY = actionFamily('Add New Water Entry', {
  ...stages,
  TRIGGER: payload<NewEntryValues>(),
});

export interface WaterEntryEdit extends EntryValues {
  /** The unit of the value, which the history may have to show in the other one. */
  isImperial: boolean;
}

export const EDIT_WATER_ENTRY = actionFamily('Edit Water Entry', {
  ...stages,
  TRIGGER: payload<WaterEntryEdit>(),
});

export const DELETE_WATER_ENTRY = actionFamily('Delete Water Entry', {
  ...stages,
  /** The entry's id. */
  TRIGGER: payload<Identifier>(),
  COMPLETED: payload<Identifier>(),
});

export const totalWrites = [CREATE_WATER_LOG, EDIT_WATER_LOG, DELETE_WATER_LOG];

export const logWrites = [...totalWrites, EDIT_WATER_DAILY_NOTE];

/** These reach today's log too, which is one of the history's entries. */
export const entryWrites = [ADD_NEW_WATER_ENTRY, EDIT_WATER_ENTRY, DELETE_WATER_ENTRY];
