import { createReducer, type PayloadAction } from '@reduxjs/toolkit';
import type { TrackerUser } from '@/app/member/units/api';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import {
  ADD_BODY_PART_ENTRY,
  ADD_MY_PLAN_START_DATE,
  ADD_MY_WHY,
  CLEAR_BODY_PART_HISTORY,
  EDIT_BODY_PART_ENTRY,
  GET_ACTIVITY,
  GET_BODY_MEASUREMENTS,
  GET_BODY_PART_HISTORY,
  GET_MORE_BODY_PART_HISTORY,
  GET_MY_PLAN,
  GET_MY_PLAN_START_DATE,
  GET_MY_WHY,
  GET_PLANS,
  GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
  GET_USER_PROFILE,
} from './actions';
import type { ActivityLevel, BodyMeasurements, BodyPartEntry, MealPlan, MyWhy } from './records';

interface JourneyProfileState {
  myWhy: RequestState & { myWhy: MyWhy | null };
  addMyWhy: RequestState;
  myPlanStartDate: RequestState & { startDate?: string };
  addMyPlanStartDate: RequestState;
  myPlan: RequestState & { plan?: MealPlan };
  myPlans: RequestState & { plans?: MealPlan[] };
  activityLevels?: ActivityLevel[];
  userProfile?: TrackerUser;
  bodyMeasurements: { isLoading: boolean; measurements: BodyMeasurements | null };
  /** The history of the body part on screen. */
  bodyPartEntries: {
    isLoading: boolean;
    isLoadingMore: boolean;
    entries: BodyPartEntry[] | null;
    /** Asks for the next page; null when there is none. */
    cursor: string | null;
    /** The day chosen for an entry has one already. */
    entryDateError: boolean;
  };
  healthProfile: RequestState & { avoidances: number[]; dietaryPreferences: number[] };
}

export interface JourneyProfileSlice {
  journeyProfile: JourneyProfileState;
}

const initialState: JourneyProfileState = {
  myWhy: { isLoading: false, myWhy: null },
  addMyWhy: { isLoading: false },
  myPlanStartDate: { isLoading: false },
  addMyPlanStartDate: { isLoading: false },
  myPlan: { isLoading: false },
  myPlans: { isLoading: false },
  activityLevels: undefined,
  userProfile: undefined,
  bodyMeasurements: { isLoading: false, measurements: null },
  bodyPartEntries: {
    isLoading: false,
    isLoadingMore: false,
    entries: null,
    cursor: null,
    entryDateError: false,
  },
  healthProfile: { isLoading: false, avoidances: [], dietaryPreferences: [] },
};

export const journeyProfileReducer = createReducer(initialState, (builder) => {
  requestCases(
    builder,
    GET_MY_WHY,
    (state) => state.myWhy,
    (request, payload) => {
      request.myWhy = payload;
    },
  );
  requestCases(builder, ADD_MY_WHY, (state) => state.addMyWhy);
  requestCases(
    builder,
    GET_MY_PLAN_START_DATE,
    (state) => state.myPlanStartDate,
    (request, { startDate }) => {
      request.startDate = startDate;
    },
  );
  requestCases(
    builder,
    ADD_MY_PLAN_START_DATE,
    (state) => state.addMyPlanStartDate,
    // Not left to the reload, which may be slow or fail.
    (_request, { startDate }, { myPlanStartDate }) => {
      myPlanStartDate.startDate = startDate;
    },
  );
  requestCases(
    builder,
    GET_MY_PLAN,
    (state) => state.myPlan,
    (request, payload) => {
      request.plan = payload;
    },
  );
  requestCases(
    builder,
    GET_PLANS,
    (state) => state.myPlans,
    (request, { mealPlans }) => {
      request.plans = mealPlans;
    },
  );
  requestCases(
    builder,
    GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
    (state) => state.healthProfile,
    (request, { avoidances, dietaryPreferences }) => {
      request.avoidances = avoidances;
      request.dietaryPreferences = dietaryPreferences;
    },
  );

  const entriesBegan = ({ bodyPartEntries }: JourneyProfileState) => {
    bodyPartEntries.isLoading = true;
  };
  const entryRefused = (
    { bodyPartEntries }: JourneyProfileState,
    { payload }: PayloadAction<boolean>,
  ) => {
    bodyPartEntries.entryDateError = payload;
    bodyPartEntries.isLoading = false;
  };

  builder
    .addCase(GET_ACTIVITY.COMPLETED, (state, { payload }) => {
      state.activityLevels = payload;
    })
    .addCase(GET_USER_PROFILE.COMPLETED, (state, { payload }) => {
      state.userProfile = payload;
    })
    .addCase(GET_BODY_MEASUREMENTS.STARTED, ({ bodyMeasurements }) => {
      bodyMeasurements.isLoading = true;
    })
    .addCase(GET_BODY_MEASUREMENTS.COMPLETED, ({ bodyMeasurements }, { payload }) => {
      bodyMeasurements.measurements = payload;
      bodyMeasurements.isLoading = false;
    })
    .addCase(GET_BODY_PART_HISTORY.STARTED, entriesBegan)
    .addCase(GET_BODY_PART_HISTORY.COMPLETED, ({ bodyPartEntries }, { payload }) => {
      bodyPartEntries.entries = payload.data;
      bodyPartEntries.cursor = payload.cursor ?? null;
      bodyPartEntries.isLoading = false;
    })
    .addCase(GET_MORE_BODY_PART_HISTORY.STARTED, ({ bodyPartEntries }) => {
      bodyPartEntries.isLoadingMore = true;
    })
    .addCase(GET_MORE_BODY_PART_HISTORY.COMPLETED, ({ bodyPartEntries }, { payload }) => {
      bodyPartEntries.isLoadingMore = false;
      // The member has left the history meanwhile: on its own, a later page would pass for the first.
      if (!bodyPartEntries.entries) return;
      bodyPartEntries.entries.push(...payload.data);
      bodyPartEntries.cursor = payload.cursor ?? null;
    })
    .addCase(CLEAR_BODY_PART_HISTORY, ({ bodyPartEntries }) => {
      bodyPartEntries.entries = null;
    })
    .addCase(ADD_BODY_PART_ENTRY.STARTED, entriesBegan)
    .addCase(ADD_BODY_PART_ENTRY.ERROR, entryRefused)
    .addCase(EDIT_BODY_PART_ENTRY.STARTED, entriesBegan)
    .addCase(EDIT_BODY_PART_ENTRY.ERROR, entryRefused);
});
