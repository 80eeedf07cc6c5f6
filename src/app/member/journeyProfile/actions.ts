/*
 * Declares what can be asked about the member's journey: motivation, start date, meal plan,
 * activity, dietary choices and body measurements. In the families, TRIGGER carries the request
 * and the later stages report how it went, with data only where the payload says so. Two dietary
 * actions are plain actions instead and hand their outcome to a callback in the payload.
 */
import { createAction } from '@reduxjs/toolkit';
import type { TrackerUser } from '@/app/member/units/api';
import type { ApiError } from '@/core/http/API';
import type { Identifier } from '@/core/http/shapes';
import { actionFamily, none, payload } from '@/core/store/actionFamily';
import type {
  ActivityEdit,
  ActivityLevel,
  BodyMeasurements,
  BodyPartAddition,
  BodyPartChange,
  BodyPartDeletion,
  BodyPartPage,
  DietaryCatalogue,
  MealPlan,
  MyWhy,
  NextBodyPartPage,
  PlanStartDate,
} from './records';

/**
 * Shared by the families whose failure carries the error. It may be undefined, so a reader of the
 * payload can't count on one. Families with `FAILED: none` report only that the request failed.
 */
const FAILED = payload<ApiError | undefined>();

// My why

export const GET_MY_WHY = actionFamily('Get My Why', {
  TRIGGER: none,
  STARTED: none,
  COMPLETED: payload<MyWhy>(),
  FAILED,
});

/**
 * TRIGGER also names the customer, and the whole payload is the body of the request. COMPLETED
 * carries only the text.
 */
export const ADD_MY_WHY = actionFamily('Edit My Why', {
  TRIGGER: payload<MyWhy & { customerId: string }>(),
  STARTED: none,
  COMPLETED: payload<MyWhy>(),
  FAILED,
});

// Start date and meal plan; languages are "en" and "es"

export const GET_MY_PLAN_START_DATE = actionFamily('Get My Plan Start Date', {
  TRIGGER: none,
  STARTED: none,
  COMPLETED: payload<PlanStartDate>(),
  FAILED,
});

export const ADD_MY_PLAN_START_DATE = actionFamily('Edit My Plan Start Date', {
  TRIGGER: payload<PlanStartDate>(),
  STARTED: none,
  COMPLETED: payload<PlanStartDate>(),
  FAILED,
});

/**
 * TRIGGER takes the language in small letters; the request has it in capitals, so "en" is sent as
 * "EN".
 */
export const GET_MY_PLAN = actionFamily('Get My Plan', {
  TRIGGER: payload<string>(),
  STARTED: none,
  COMPLETED: payload<MealPlan>(),
  FAILED,
});

export const GET_PLANS = actionFamily('Get Plans', {
  TRIGGER: payload<string>(),
  STARTED: none,
  COMPLETED: payload<{ mealPlans: MealPlan[] }>(),
  FAILED,
});

/**
 * COMPLETED brings no plan. The plan is read again after the save, and `language` is there for
 * that read: the save itself sends only `mealPlanId`.
 */
export const ADD_MY_PLAN = actionFamily('Add My Plan', {
  TRIGGER: payload<{ language: string; mealPlanId: string }>(),
  STARTED: none,
  COMPLETED: none,
  FAILED,
});

// What the tracker back end knows of the member

export const GET_USER_PROFILE = actionFamily('Get User Profile', {
  TRIGGER: none,
  STARTED: none,
  COMPLETED: payload<TrackerUser>(),
  FAILED: none,
});

export const GET_ACTIVITY = actionFamily('Get Activity', {
  TRIGGER: none,
  STARTED: none,
  COMPLETED: payload<ActivityLevel[]>(),
  FAILED: none,
});

/**
 * Carries just the answers that changed. The unit system is added when the request is made, and
 * the tracker record is read again afterwards.
 */
export const EDIT_ACTIVITY = actionFamily('Edit Activity', {
  TRIGGER: payload<ActivityEdit>(),
  STARTED: none,
  COMPLETED: none,
  FAILED: none,
});

// Dietary preferences and avoidances

export interface DietaryLists {
  avoidances: Identifier[];
  dietaryPreferences: Identifier[];
}

/**
 * Gets the catalogue alone on success; on failure the first argument is undefined and the second
 * is the error.
 */
type CatalogueCallback = (catalogue?: DietaryCatalogue, error?: unknown) => void;

export const GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES = createAction<{
  onComplete: CatalogueCallback;
}>('[Get All Dietary Preferences And Avoidances]');

export const GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES = actionFamily(
  'Get User Dietary Preferences And Avoidances',
  { TRIGGER: none, STARTED: none, COMPLETED: payload<DietaryLists>(), FAILED },
);

/**
 * `onComplete` is called without arguments once the choices are saved, and with an error if they
 * aren't. An absent argument therefore means success.
 */
export const ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES = createAction<
  DietaryLists & { onComplete: (error?: unknown) => void }
>('[Add User Dietary Preferences And Avoidances]');

// Body measurements

export const GET_BODY_MEASUREMENTS = actionFamily('Get Body Measurements', {
  TRIGGER: none,
  STARTED: none,
  COMPLETED: payload<BodyMeasurements>(),
  FAILED: none,
});

/** The store holds one history: that of the last TRIGGER's body part, until `CLEAR_BODY_PART_HISTORY`. */
export const GET_BODY_PART_HISTORY = actionFamily('Get Body Part History', {
  TRIGGER: payload<string>(),
  STARTED: none,
  COMPLETED: payload<BodyPartPage>(),
  FAILED: none,
});

/**
 * Adds to the history that is held, using the cursor of the page before. A page that comes in
 * after `CLEAR_BODY_PART_HISTORY` is dropped, as there is no longer a history to extend.
 */
export const GET_MORE_BODY_PART_HISTORY = actionFamily('Get More Body Part History', {
  TRIGGER: payload<NextBodyPartPage>(),
  STARTED: none,
  COMPLETED: payload<BodyPartPage>(),
  FAILED: none,
});

export const CLEAR_BODY_PART_HISTORY = createAction('[Clear Body Part History]');

/** The form gets the outcome through `sendEntry`, as it does for `EDIT_BODY_PART_ENTRY`. */
export const ADD_BODY_PART_ENTRY = actionFamily('Add Body Part Entry', {
  TRIGGER: payload<BodyPartAddition>(),
  COMPLETED: none,
});

export const EDIT_BODY_PART_ENTRY = actionFamily('Edit Body Part Entry', {
  TRIGGER: payload<BodyPartChange>(),
  COMPLETED: none,
  FAILED: none,
});

/**
 * COMPLETED repeats the body part and the day from TRIGGER, without the callback.
 */
export const DELETE_BODY_PART_ENTRY = actionFamily('Delete Body Part Entry', {
  /** `onComplete` is called whatever the outcome, once the history has been reloaded. */
  TRIGGER: payload<BodyPartDeletion & { onComplete: () => void }>(),
  COMPLETED: payload<BodyPartDeletion>(),
});
