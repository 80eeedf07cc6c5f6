import { createAction } from '@reduxjs/toolkit';
import { actionFamily, none, payload } from '@/core/store/actionFamily';
import type {
  BodyCompositionHistoryPage,
  BodyCompositionSummary,
  FurtherPage,
  NewPartEntry,
  StoredPartEntry,
} from './api';
import type { BodyCompositionPartName } from './parts';

// The current value of each part

const summaryStages = {
  TRIGGER: none,
  STARTED: none,
  COMPLETED: payload<BodyCompositionSummary>(),
  FAILED: none,
};

export const GET_BODY_COMPOSITION = actionFamily('Get Body Composition', summaryStages);

/** Loads the summary, and then imports Apple Health's newest values, if that is connected. */
export const GET_BODY_COMPOSITION_WITH_SYNC = actionFamily(
  'Get Body Composition With Sync',
  summaryStages,
);

// The history, of one part at a time

/** Empties the list and assigns it to this part: from now on, pages of other parts are not added to it. */
export const CLEAR_BODY_COMPOSITION_PART_HISTORY = createAction<BodyCompositionPartName>(
  '[Clear Body Composition Part History]',
);

/** Loads the summary too. */
export const GET_BODY_COMPOSITION_PART_HISTORY = actionFamily('Get Body Composition Part History', {
  TRIGGER: payload<BodyCompositionPartName>(),
  STARTED: none,
  COMPLETED: payload<BodyCompositionHistoryPage>(),
  ERROR: none,
});

export const GET_MORE_BODY_COMPOSITION_PART_HISTORY = actionFamily(
  'Get More Body Composition Part History',
  {
    TRIGGER: payload<FurtherPage>(),
    STARTED: none,
    COMPLETED: payload<BodyCompositionHistoryPage>(),
    FAILED: none,
  },
);

// Entries. A form gets the outcome of its own save from `sendEntry`, not from the store. So saving a sample of Apple
// Health doesn't lock the form or show an error in it.

export const ADD_BODY_COMPOSITION_PART_ENTRY = actionFamily('Add Body Composition Part Entry', {
  TRIGGER: payload<NewPartEntry>(),
  COMPLETED: none,
});

export type PartEntryEdit = NewPartEntry & StoredPartEntry;

export const EDIT_BODY_COMPOSITION_PART_ENTRY = actionFamily('Edit Body Composition Part Entry', {
  TRIGGER: payload<PartEntryEdit>(),
  COMPLETED: none,
  FAILED: none,
});

export const DELETE_BODY_COMPOSITION_PART_ENTRY = actionFamily(
  'Delete Body Composition Part Entry',
  {
    /** `onComplete` is called whatever the outcome, once the history has been reloaded. */
    TRIGGER: payload<StoredPartEntry & { onComplete?: () => void }>(),
    STARTED: none,
    COMPLETED: payload<StoredPartEntry>(),
    FAILED: none,
  },
);

// Apple Health: a part's samples of the last months, and its newest one

export const SYNC_APPLE_HEALTH_BMI_ENTRIES = createAction('[Set Apple Health Historical Bmi Data]');
export const SYNC_APPLE_HEALTH_FAT_PERCENTAGE_ENTRIES = createAction(
  '[Set Apple Health Historical Body Fat Percentage Data]',
);
export const SYNC_APPLE_HEALTH_LEAN_MASS_ENTRIES = createAction(
  '[Set Apple Health Historical Lean Mass Data]',
);

/** Each ends with a load of its part's history. */
export const appleHealthImports = {
  bmi: SYNC_APPLE_HEALTH_BMI_ENTRIES,
  'fat-percentage': SYNC_APPLE_HEALTH_FAT_PERCENTAGE_ENTRIES,
  'lean-mass': SYNC_APPLE_HEALTH_LEAN_MASS_ENTRIES,
};

export const UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY = createAction(
  '[Update Last Apple Health Bmi Entry]',
);
export const UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY = createAction(
  '[Update Last Apple Health Body Fat Percentage Entry]',
);
export const UPDATE_LAST_APPLE_HEALTH_LEAN_MASS_ENTRY = createAction(
  '[Update Last Apple Health Lean Mass Entry]',
);
