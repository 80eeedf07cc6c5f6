import { createAction } from '@reduxjs/toolkit';
import type { Range } from '@/core/dates/timeProcessing';
import type { Identifier } from '@/core/http/shapes';
import { actionFamily, none, payload, stages } from '@/core/store/actionFamily';
import type { Dated } from '@/trackers/dashboard/dashboardSagas';
import type { EntryValues } from '@/trackers/entry/entryParams';
import type { RangePage } from '@/trackers/periods/pages';
import type { PageQuery } from '@/trackers/periods/rangeRequests';
import type {
  EntryChallengeChange,
  MotionChallengeItem,
  MotionDashboard,
  MotionGraphPoint,
  MotionLogEntry,
  NewMotionEntryPayload,
  StepsChange,
} from './api';

const logStages = { ...stages, COMPLETED: payload<MotionLogEntry>() };

/** The member's choice, or the one restored from the device: null if the switch was never touched. */
export const ENABLE_DISABLE_MOTION_TRACKER = createAction<boolean | null>(
  '[Enable Disable Motion Tracker]',
);

// The health apps

export const ENABLE_DISABLE_APPLE_HEALTH = createAction<boolean>('[Enable Disable Apple Health]');
export const SET_APPLE_HEALTH_DAILY_STEPS = createAction<number>('[Set Apple Health Daily Steps]');
export const SYNC_APPLE_HEALTH_MOTION_ENTRIES = createAction('[Set Apple Health Motion Entries]');

export const ENABLE_DISABLE_GOOGLE_FIT = createAction<boolean>('[Enable Disable Google Fit]');
export const SET_GOOGLE_FIT_DAILY_STEPS = createAction<number>('[Set Google Fit Daily Steps]');
export const INCREASE_GOOGLE_FIT_DAILY_STEPS = createAction<number>(
  '[Increase Google Fit Daily Steps]',
);

// The profile

/** Makes the profile, or loads the one that is there. */
export const CREATE_MOTION_PROFILE = createAction('[Create Motion Profile]');

export const SET_HAS_MOTION_PROFILE = createAction<boolean>('[Set Has Motion Profile]');

export const GET_MOTION_PROFILE = actionFamily('Get Motion Profile', {
  ...stages,
  TRIGGER: none,
  COMPLETED: payload<Dated<MotionDashboard>>(),
});

export const EDIT_MOTION_PROFILE = actionFamily('Edit Motion Profile', {
  ...stages,
  /** The step goal. */
  TRIGGER: payload<number>(),
  COMPLETED: payload<{ goal: number }>(),
});

// Today's log. Its writes are queued, and each looks up the log's ID, steps and note only when its turn comes.

export const CREATE_MOTION_LOG = actionFamily('Create Motion Log', {
  ...logStages,
  TRIGGER: payload<StepsChange>(),
});

export const EDIT_MOTION_LOG = actionFamily('Edit Motion Log', {
  ...logStages,
  TRIGGER: payload<StepsChange>(),
});

export const EDIT_MOTION_DAILY_NOTE = actionFamily('Edit Motion Daily Note', {
  ...logStages,
  TRIGGER: payload<string>(),
});

export const UPDATE_MOTION_LOG = createAction<MotionLogEntry>('[Update Motion Log]');

/** Clears the old day's log at midnight, before the new day's dashboard has loaded. */
export const RESET_MOTION_TRACKER = createAction('[Reset Motion Tracker]');

// The daily goals

const goalListStages = { ...stages, COMPLETED: payload<{ challenges: MotionChallengeItem[] }>() };

export const ADD_MOTION_CHALLENGE = actionFamily('Add Motion Goal', {
  ...goalListStages,
  TRIGGER: payload<{ challenge: string }>(),
});

export const EDIT_MOTION_CHALLENGE = actionFamily('Edit Motion Goal', {
  ...goalListStages,
  /** `id` is that of the goal in the profile, not of its copy in a day's log. */
  TRIGGER: payload<{ id: number; challenge: string }>(),
});

export interface TypedChallenge {
  /** Absent for a new goal. */
  id?: number;
  challenge: string;
}

/** Keeps the text of a failed save. Not dispatched earlier: the sheet must not offer a text that is being saved. */
export const KEEP_UNSAVED_MOTION_CHALLENGE = createAction<TypedChallenge>(
  '[Keep Unsaved Motion Goal]',
);

export const DELETE_MOTION_CHALLENGE = actionFamily('Delete Motion Goal', {
  ...stages,
  TRIGGER: payload<{ id: number }>(),
  COMPLETED: payload<{ id: number }>(),
});

interface ChallengeTick {
  completed: boolean;
  challengeId: number;
  /** The ID of the log whose goals are shown. Absent while the profile's goals are shown, on a day without a log. */
  id?: Identifier;
  /** The goal's index in ID order. Finds the goal's copy if today's log isn't the shown one when the tick is sent. */
  index: number;
}

export const CHECK_MOTION_CHALLENGE = actionFamily('Check Motion Challenge', {
  ...logStages,
  TRIGGER: payload<ChallengeTick>(),
});

// The history

export const GET_MOTION_ENTRIES = actionFamily('Get Motion Entries', {
  ...stages,
  TRIGGER: none,
  COMPLETED: payload<{ data: MotionLogEntry[] }>(),
});

export const GET_MOTION_RANGE_ENTRIES = actionFamily('Get Motion Range Entries', {
  ...stages,
  /** The payload asks for a further page of a year. */
  TRIGGER: payload<PageQuery | undefined>(),
  COMPLETED: payload<RangePage<MotionLogEntry>>(),
});

export const GET_MOTION_GRAPH_ENTRIES = actionFamily('Get Motion Graph Entries', {
  ...stages,
  /** True if the member has just opened the history: analytics gets an event once the graph has loaded. */
  TRIGGER: payload<boolean | undefined>(),
  COMPLETED: payload<{ data: MotionGraphPoint[] }>(),
});

export const UPDATE_MOTION_GRAPH_RANGE = createAction<Range>('[Update Motion Graph Range]');
export const UPDATE_MOTION_GRAPH_PERIOD = createAction<number>('[Update Motion Graph Period]');

/** Forgets the lists when the history is left. Nothing is deleted on the back end. */
export const DELETE_MOTION_ENTRIES = createAction('[Delete Motion Entries]');

// One entry of the history

export const GET_MOTION_LOG = actionFamily('Get Motion Log', {
  ...logStages,
  /** The entry's ID. */
  TRIGGER: payload<Identifier>(),
});

export const RESET_MOTION_LOG = createAction('[Reset Motion Log]');

export const ADD_NEW_MOTION_ENTRY = actionFamily('Add New Motion Entry', {
  ...stages,
  TRIGGER: payload<NewMotionEntryPayload>(),
});

export const EDIT_MOTION_ENTRY = actionFamily('Edit Motion Entry', {
  ...stages,
  TRIGGER: payload<EntryValues>(),
});

/** The form dispatches it with `sendEntry`, like the two actions above, to learn the outcome. */
export const EDIT_MOTION_ENTRY_CHALLENGE = actionFamily('Edit Motion Entry Challenge', {
  ...stages,
  TRIGGER: payload<EntryChallengeChange>(),
});

export const DELETE_MOTION_ENTRY = actionFamily('Delete Motion Entry', {
  ...stages,
  /** The entry's ID. */
  TRIGGER: payload<Identifier>(),
  COMPLETED: payload<Identifier>(),
});

/** The back end responds to each of these with the whole log. */
export const logWrites = [
  CREATE_MOTION_LOG,
  EDIT_MOTION_LOG,
  EDIT_MOTION_DAILY_NOTE,
  CHECK_MOTION_CHALLENGE,
];

/** Changes made in the history. They can concern today's log too, which is one of the history's entries. */
export const entryWrites = [
  ADD_NEW_MOTION_ENTRY,
  EDIT_MOTION_ENTRY,
  EDIT_MOTION_ENTRY_CHALLENGE,
  DELETE_MOTION_ENTRY,
];
