import { createAction } from '@reduxjs/toolkit';
import type { Range } from '@/core/dates/timeProcessing';
import { actionFamily, none, payload, stages } from '@/core/store/actionFamily';
import type { PageQuery } from '@/trackers/periods/rangeRequests';
import type {
  NewWeightEntryPayload,
  WeightEntry,
  WeightEntryEdit,
  WeightGraphData,
  WeightRangePage,
} from './api';
import type { ProfileAnswer, StartingWeight, WeightGoal } from './profileAPI';

// Entries

/** Every entry of the member. */
export const GET_WEIGHT_ENTRIES = actionFamily('Get Weight Entries', {
  ...stages,
  /** True for a load in the background, which shows no banner if it fails. */
  TRIGGER: payload<boolean | undefined>(),
  COMPLETED: payload<{ data: WeightEntry[] }>(),
});

/** The list under the chart. A year's next page needs an offset; without one, the list starts from the first page. */
export const GET_WEIGHT_RANGE_ENTRIES = actionFamily('Get Weight Range Entries', {
  ...stages,
  TRIGGER: payload<PageQuery | undefined>(),
  COMPLETED: payload<WeightRangePage>(),
});

export const GET_WEIGHT_GRAPH_ENTRIES = actionFamily('Get Weight Graph Entries', {
  ...stages,
  TRIGGER: none,
  COMPLETED: payload<{ data: WeightGraphData }>(),
});

export const ADD_NEW_WEIGHT_ENTRY = actionFamily('Add New Weight Entry', {
  ...stages,
  TRIGGER: payload<NewWeightEntryPayload>(),
});

export const EDIT_ENTRY = actionFamily('Edit Weight Entry', {
  ...stages,
  TRIGGER: payload<WeightEntryEdit>(),
});

export const DELETE_ENTRY = actionFamily('Delete Weight Entry', {
  ...stages,
  /** The entry's id. */
  TRIGGER: payload<string>(),
  STARTED: payload<string>(),
  POP_UP_TRIGGERED: none,
  COMPLETED: payload<string>(),
});

// The chart's period

export const UPDATE_WEIGHT_GRAPH_RANGE = createAction<Range>('[Update Weight Graph Range]');
/** How many months or years back. */
export const UPDATE_WEIGHT_GRAPH_PERIOD = createAction<number>('[Update Weight Graph Period]');
/** Back to the current month. */
export const UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO = createAction(
  '[Update Weight Graph Range To Zero]',
);

// The goal: triggers carry it in the member's unit

export const GET_WEIGHT_GOAL = actionFamily('Get Weight Goal', {
  ...stages,
  TRIGGER: none,
  COMPLETED: payload<WeightGoal>(),
});

export const ADD_WEIGHT_GOAL = actionFamily('Add Weight Goal', {
  ...stages,
  TRIGGER: payload<number>(),
});

export const ADD_WEIGHT_GOAL_AND_CREATE_WEIGHT_PROFILE = actionFamily(
  'Add Weight Goal And Create Weight Profile',
  { TRIGGER: payload<number>() },
);

export const EDIT_WEIGHT_GOAL = actionFamily('Edit Weight Goal', {
  ...stages,
  TRIGGER: payload<number>(),
});

export const DELETE_WEIGHT_GOAL = actionFamily('Delete Weight Goal', {
  ...stages,
  TRIGGER: none,
});

export const RESET_WEIGHT_GOAL = createAction('[Reset Weight Goal]');

// Null if no choice is stored on this device.
export const ENABLE_DISABLE_WEIGHT_GOAL = createAction<boolean | null>(
  '[Enable Disable Weight Goal]',
);
/** True once the member has closed the invitation to set a goal. */
export const DISABLE_WEIGHT_GOAL_CTA = createAction<boolean | null>('[Disable Weight Goal CTA]');

// The profile

export const CREATE_WEIGHT_PROFILE = createAction('[Create Weight Profile]');

export const GET_WEIGHT_PROFILE = actionFamily('Get Weight Profile', {
  ...stages,
  TRIGGER: none,
  COMPLETED: payload<ProfileAnswer>(),
});

export const EDIT_HEIGHT = actionFamily('Edit Height', {
  /** In inches or centimetres. */
  TRIGGER: payload<{ height: number; isImperial: boolean }>(),
  STARTED: none,
  COMPLETED: payload<ProfileAnswer>(),
  FAILED: none,
});

export const SET_STARTING_WEIGHT = actionFamily('Set Starting Weight', {
  TRIGGER: payload<StartingWeight>(),
  STARTED: none,
  COMPLETED: none,
  FAILED: none,
});

// The phone's health app

export const SYNC_APPLE_HEALTH_WEIGHT_ENTRIES = createAction(
  '[Set Apple Health Historical Weight Data] Trigger',
);
export const UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY = createAction(
  '[Update Last Apple Health Weight Entry]',
);
export const SYNC_GOOGLE_FIT_WEIGHT_ENTRIES = createAction('[Sync Google Fit Weight Entries]');
export const UPDATE_LAST_GOOGLE_FIT_WEIGHT_ENTRY = createAction(
  '[Update Last Google Fit Weight Entry]',
);

export const UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY = actionFamily(
  'Update Last Apple Health Height Entry',
  { TRIGGER: none, STARTED: payload<{ height: number; isImperial: boolean }>() },
);
