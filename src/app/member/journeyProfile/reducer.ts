/*
 * Keeps the member's journey data in one slice: loaded records, the flags of their requests, and
 * lists of changes that are still pending. Loads write beside their own flags, while saves of the
 * text and the start date write into the branch of the matching load. Plan, activity and
 * measurement changes wait in the requested lists, which selectors lay over the confirmed data
 * until the changeCases callbacks merge them. The open body part decides which measurement edits
 * and deletions touch the history.
 */
import { type ActionReducerMapBuilder, createReducer } from '@reduxjs/toolkit';
import type { TrackerUser } from '@/app/member/units/api';
import type { Identifier } from '@/core/http/shapes';
import { changeCases } from '@/core/store/changeCases';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import {
  ADD_MY_PLAN,
  ADD_MY_PLAN_START_DATE,
  ADD_MY_WHY,
  CLEAR_BODY_PART_HISTORY,
  DELETE_BODY_PART_ENTRY,
  EDIT_ACTIVITY,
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
import type {
  ActivityEdit,
  ActivityLevel,
  BodyMeasurements,
  BodyPartChange,
  BodyPartEntry,
  MealPlan,
  MyWhy,
} from './records';
import { withMeasurementEdits } from './withMeasurementEdits';

interface JourneyProfileState {
  myWhy: RequestState & { myWhy: MyWhy | null };
  addMyWhy: RequestState;
  /**
   * Undefined until a load or a save brings a date; an empty string is the answer for a member who
   * hasn't chosen one.
   */
  myPlanStartDate: RequestState & { startDate?: string };
  addMyPlanStartDate: RequestState;
  myPlan: RequestState & { plan?: MealPlan };
  myPlans: RequestState & { plans?: MealPlan[] };
  activityLevels: RequestState & { levels?: ActivityLevel[] };
  userProfile?: TrackerUser;
  /**
   * The order matters: getPlanChoice takes the last element as the newest choice.
   */
  requestedPlans: { mealPlanId: string }[];
  /**
   * Mixes two kinds of edit, one with activity_level_id and tee, one with mswl. Selectors tell
   * them apart by key and search from the end, so a later edit of one kind doesn't hide a pending
   * edit of the other.
   */
  requestedActivity: ActivityEdit[];
  /** Pending edits of all body parts. */
  requestedMeasurements: BodyPartChange[];
  bodyMeasurements: RequestState & { measurements: BodyMeasurements | null };
  /** The history of the body part on screen. */
  bodyPartEntries: RequestState & {
    /** Written as in requests, "right-arm"; null while no history is open. */
    bodyPart: string | null;
    isLoadingMore: boolean;
    hasMoreFailed: boolean;
    /**
     * Null means that no history is loaded, an empty array that the loaded history has no entries.
     * The case for a further page relies on this difference.
     */
    entries: BodyPartEntry[] | null;
    /** Asks for the next page; null when there is none. */
    cursor: string | number | null;
  };
  healthProfile: RequestState & {
    avoidances: Identifier[];
    dietaryPreferences: Identifier[];
    /** False while the lists are empty only because they haven't been loaded yet. */
    isKnown: boolean;
  };
}

/**
 * Selectors accept any state that has this key, so the reducer must be mounted as journeyProfile.
 */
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
  activityLevels: { isLoading: false },
  userProfile: undefined,
  requestedPlans: [],
  requestedActivity: [],
  requestedMeasurements: [],
  bodyMeasurements: { isLoading: false, measurements: null },
  bodyPartEntries: {
    bodyPart: null,
    isLoading: false,
    isLoadingMore: false,
    hasMoreFailed: false,
    entries: null,
    cursor: null,
  },
  healthProfile: { isLoading: false, avoidances: [], dietaryPreferences: [], isKnown: false },
};

/**
 * Works on the builder of journeyProfileReducer. Redux Toolkit wants addCase calls before any
 * addMatcher, so a matcher for this slice has to be added after this function has run.
 */
function measurementCases(builder: ActionReducerMapBuilder<JourneyProfileState>) {
  requestCases(
    builder,
    GET_BODY_MEASUREMENTS,
    (state) => state.bodyMeasurements,
    (request, payload) => {
      request.measurements = payload;
    },
  );
  requestCases(
    builder,
    GET_BODY_PART_HISTORY,
    (state) => state.bodyPartEntries,
    (request, { data, cursor = null }) => {
      request.entries = data;
      // The last page comes without a cursor; the default in the parameter turns that into null,
      // which stands for no further page.
      request.cursor = cursor;
      // The saga stops loading a further page here: that page would belong to the old list.
      request.isLoadingMore = false;
      // An earlier failure to load more concerned the list that has just been replaced.
      request.hasMoreFailed = false;
    },
  );
  changeCases(
    builder,
    EDIT_BODY_PART_ENTRY,
    (state) => state.requestedMeasurements,
    ({ bodyPartEntries: history }, saved) => {
      // Writes the confirmed edit into the loaded history, so that the value no longer depends on
      // the pending list. An edit of a part that isn't open is filtered out, and a history that
      // isn't loaded stays null.
      history.entries = withMeasurementEdits(history.bodyPart, history.entries, [saved]);
    },
  );
  builder
    .addCase(GET_BODY_PART_HISTORY.TRIGGER, ({ bodyPartEntries }, { payload }) => {
      // Set when the load is asked for, not when it completes, so edits and deletions that finish
      // meanwhile are compared with the newly chosen part.
      bodyPartEntries.bodyPart = payload;
    })
    .addCase(GET_MORE_BODY_PART_HISTORY.STARTED, ({ bodyPartEntries }) => {
      // Kept apart from isLoading, so the entries on screen can stay while a further page loads. A
      // new attempt also clears the failure of the last one.
      bodyPartEntries.isLoadingMore = true;
      bodyPartEntries.hasMoreFailed = false;
    })
    .addCase(GET_MORE_BODY_PART_HISTORY.COMPLETED, ({ bodyPartEntries }, { payload }) => {
      bodyPartEntries.isLoadingMore = false;
      // The member has left the history meanwhile. Drop this page: on its own, it would look like the first one.
      if (!bodyPartEntries.entries) return;
      bodyPartEntries.entries.push(...payload.data);
      // The used cursor must be replaced, or the same page would be asked for and appended again.
      // A cursor of 0 is kept, because ?? replaces only null and undefined.
      bodyPartEntries.cursor = payload.cursor ?? null;
    })
    .addCase(GET_MORE_BODY_PART_HISTORY.FAILED, ({ bodyPartEntries }) => {
      bodyPartEntries.isLoadingMore = false;
      bodyPartEntries.hasMoreFailed = true;
    })
    .addCase(CLEAR_BODY_PART_HISTORY, (state) => {
      // Resetting entries to null is also what makes the case above drop a further page that
      // arrives after this.
      state.bodyPartEntries = initialState.bodyPartEntries;
    })
    .addCase(DELETE_BODY_PART_ENTRY.COMPLETED, ({ bodyPartEntries }, { payload }) => {
      const { bodyPart, entries } = bodyPartEntries;
      // Remove the entry now: the reload may fail.
      if (entries && bodyPart === payload.bodyPart) {
        // Entries are identified by their day: deleting "2026-01-05" removes what has that
        // log_date and keeps the rest. The part is compared first, because another part's history
        // may have an entry on the same day.
        bodyPartEntries.entries = entries.filter(({ log_date }) => log_date !== payload.date);
      }
    });
}

/**
 * The callbacks assign to the state directly because createReducer hands them an Immer draft. The
 * third argument of a requestCases callback is the whole slice, which lets a save update a branch
 * other than its own.
 */
export const journeyProfileReducer = createReducer(initialState, (builder) => {
  requestCases(
    builder,
    GET_ACTIVITY,
    (state) => state.activityLevels,
    (request, payload) => {
      request.levels = payload;
    },
  );
  requestCases(
    builder,
    GET_MY_WHY,
    (state) => state.myWhy,
    (request, payload) => {
      request.myWhy = payload;
    },
  );
  requestCases(
    builder,
    ADD_MY_WHY,
    (state) => state.addMyWhy,
    // Store the saved text now: the reload may be slow or fail.
    (_request, saved, { myWhy }) => {
      myWhy.myWhy = saved;
    },
  );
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
    // Store the saved date now: the reload may be slow or fail.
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
      // A save sets this too, since it dispatches the same COMPLETED with the lists it sent. After
      // a later failed load it stays true, so getIsHealthProfileKnown checks the failure flag as
      // well.
      request.isKnown = true;
    },
  );

  changeCases(
    builder,
    ADD_MY_PLAN,
    (state) => state.requestedPlans,
    ({ myPlan, myPlans }, { mealPlanId }) => {
      // The change holds only an id, so the full plan comes from the loaded catalogue. If that is
      // missing or lacks the id, the current plan stays until the reload that addMyPlan requests.
      myPlan.plan = myPlans.plans?.find(({ id }) => id === mealPlanId) ?? myPlan.plan;
    },
  );
  changeCases(
    builder,
    EDIT_ACTIVITY,
    (state) => state.requestedActivity,
    ({ userProfile }, saved) => {
      // Copies just the fields of this edit: one with mswl leaves tee and activity_level_id alone.
      // Without a loaded profile there is nothing to merge into, and the reload requested by
      // editActivity brings the whole record.
      if (userProfile) Object.assign(userProfile, saved);
    },
  );

  builder.addCase(GET_USER_PROFILE.COMPLETED, (state, { payload }) => {
    // Replaces the whole record. The slice keeps no loading or failure flag for it.
    state.userProfile = payload;
  });

  measurementCases(builder);
});
