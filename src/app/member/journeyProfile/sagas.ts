import { call, put, select } from 'typed-redux-saga';
import { GET_MEAL_NOTIFICATIONS } from '@/app/member/profile/actions';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import { unitsSettingsService } from '@/app/member/units/api';
import { Market } from '@/core/configuration/Market';
import { ERROR_NETWORK, ERROR_UNKNOWN } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { latest } from '@/core/store/listeners';
import {
  ADD_MY_PLAN,
  ADD_MY_PLAN_START_DATE,
  ADD_MY_WHY,
  ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
  EDIT_ACTIVITY,
  GET_ACTIVITY,
  GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES,
  GET_MY_PLAN,
  GET_MY_PLAN_START_DATE,
  GET_MY_WHY,
  GET_PLANS,
  GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
  GET_USER_PROFILE,
} from './actions';
import { journeyProfileAPI } from './api';

export function* listenForMyWhy() {
  yield* latest(GET_MY_WHY.TRIGGER, getMyWhy);
  yield* latest(ADD_MY_WHY.TRIGGER, addMyWhy);
}

export function* listenForDietaryPreferencesAndAvoidances() {
  yield* latest(
    GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES,
    getAllDietaryPreferencesAndAvoidancesSaga,
  );
  yield* latest(
    GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.TRIGGER,
    getUserDietaryPreferencesAndAvoidancesSaga,
  );
  yield* latest(
    ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
    addUserDietaryPreferencesAndAvoidancesSaga,
  );
}

export function* listenForMyPlanSaga() {
  yield* latest(GET_MY_PLAN_START_DATE.TRIGGER, getMyPlanStartDate);
  yield* latest(ADD_MY_PLAN_START_DATE.TRIGGER, addMyPlanStartDate);
  yield* latest(GET_MY_PLAN.TRIGGER, getMyPlan);
  yield* latest(GET_PLANS.TRIGGER, getPlans);
  yield* latest(ADD_MY_PLAN.TRIGGER, addMyPlan);
  yield* latest(GET_USER_PROFILE.TRIGGER, getUserProfile);
}

function* getMyWhy() {
  yield* put(GET_MY_WHY.STARTED());
  const { data, error } = yield* call(journeyProfileAPI.getMyWhy);
  yield* put(data ? GET_MY_WHY.COMPLETED(data) : GET_MY_WHY.FAILED(error));
}

function* addMyWhy({ payload }: ReturnType<typeof ADD_MY_WHY.TRIGGER>) {
  yield* put(ADD_MY_WHY.STARTED());
  const { data, error } = yield* call(journeyProfileAPI.addMyWhy, payload);
  if (data) {
    yield* put(ADD_MY_WHY.COMPLETED(data));
    yield* put(GET_MY_WHY.TRIGGER());
  } else {
    yield* put(ADD_MY_WHY.FAILED(error));
    yield* call(Message.showAlert, ERROR_NETWORK);
  }
}

function* getMyPlanStartDate() {
  yield* put(GET_MY_PLAN_START_DATE.STARTED());
  const { data, error } = yield* call(journeyProfileAPI.getPlanStartDate);
  yield* put(data ? GET_MY_PLAN_START_DATE.COMPLETED(data) : GET_MY_PLAN_START_DATE.FAILED(error));
}

function* addMyPlanStartDate({ payload }: ReturnType<typeof ADD_MY_PLAN_START_DATE.TRIGGER>) {
  yield* put(ADD_MY_PLAN_START_DATE.STARTED());
  const { status, error } = yield* call(journeyProfileAPI.addPlanStartDate, payload);
  if (status === 200) {
    yield* put(ADD_MY_PLAN_START_DATE.COMPLETED());
    yield* put(GET_MY_PLAN_START_DATE.TRIGGER());
  } else {
    yield* put(ADD_MY_PLAN_START_DATE.FAILED(error));
    yield* call(Message.showAlert, ERROR_NETWORK);
  }
}

function* getMyPlan({ payload: language }: ReturnType<typeof GET_MY_PLAN.TRIGGER>) {
  yield* put(GET_MY_PLAN.STARTED());
  const query = { language: language.toUpperCase() };
  const { data, error } = yield* call(journeyProfileAPI.getPlan, query);
  yield* put(data ? GET_MY_PLAN.COMPLETED(data) : GET_MY_PLAN.FAILED(error));
}

function* getPlans({ payload: language }: ReturnType<typeof GET_PLANS.TRIGGER>) {
  const user = yield* select(getCurrentUser);
  yield* put(GET_PLANS.STARTED());
  const query = { market: user?.marketCode || Market.US, language: language.toUpperCase() };
  const { data, error } = yield* call(journeyProfileAPI.getPlans, query);
  yield* put(data ? GET_PLANS.COMPLETED(data) : GET_PLANS.FAILED(error));
}

function* addMyPlan({ payload }: ReturnType<typeof ADD_MY_PLAN.TRIGGER>) {
  const { language, mealPlanId } = payload;
  yield* put(ADD_MY_PLAN.STARTED());
  const { status, error } = yield* call(journeyProfileAPI.addPlan, { mealPlanId });
  if (status === 200) {
    yield* put(ADD_MY_PLAN.COMPLETED());
    yield* put(GET_MY_PLAN.TRIGGER(language));
  } else {
    yield* put(ADD_MY_PLAN.FAILED(error));
    yield* call(Message.showAlert, ERROR_NETWORK);
  }
}

/** One record of the tracker back end serves three slices. */
function* getUserProfile() {
  const { data } = yield* call(unitsSettingsService.getUserProfile);
  if (!data) return;
  const { data: trackerUser } = data;
  yield* put(GET_USER_PROFILE.COMPLETED(trackerUser));
  yield* put(GET_MEAL_NOTIFICATIONS.COMPLETED(trackerUser.meal_notifications_enabled));
  yield* put(GET_UNITS_SETTINGS.COMPLETED(trackerUser));
}

/** The account's listener runs this worker and the next. */
export function* editActivity({ payload }: ReturnType<typeof EDIT_ACTIVITY.TRIGGER>) {
  yield* put(EDIT_ACTIVITY.STARTED());
  const { data } = yield* call(journeyProfileAPI.editActivity, payload);
  if (data) {
    yield* put(GET_USER_PROFILE.TRIGGER());
    yield* put(EDIT_ACTIVITY.COMPLETED());
  } else {
    yield* put(EDIT_ACTIVITY.FAILED());
    yield* call(Message.showAlert, ERROR_NETWORK);
  }
}

export function* getActivityLevels() {
  yield* put(GET_ACTIVITY.STARTED());
  const { data } = yield* call(journeyProfileAPI.getActivityLevels);
  if (data) {
    yield* put(GET_ACTIVITY.COMPLETED(data.data));
  } else {
    yield* put(GET_ACTIVITY.FAILED());
    yield* call(Message.showAlert, ERROR_NETWORK);
  }
}

function* getAllDietaryPreferencesAndAvoidancesSaga({
  payload: { onComplete },
}: ReturnType<typeof GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES>) {
  const { data, error } = yield* call(journeyProfileAPI.getAllDietaryPreferencesAndAvoidances);
  if (data?.data) onComplete(data.data);
  else onComplete(undefined, error ?? new Error(ERROR_UNKNOWN));
}

function* getUserDietaryPreferencesAndAvoidancesSaga() {
  yield* put(GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.STARTED());
  const { data, error } = yield* call(journeyProfileAPI.getUserDietaryPreferencesAndAvoidances);
  if (!data?.data) {
    yield* put(GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.FAILED(error));
    return;
  }
  const { avoidances = [], dietary_preferences: dietaryPreferences = [] } = data.data;
  yield* put(
    GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.COMPLETED({ avoidances, dietaryPreferences }),
  );
}

function* addUserDietaryPreferencesAndAvoidancesSaga({
  payload: { avoidances, dietaryPreferences, onComplete },
}: ReturnType<typeof ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES>) {
  const { data, error } = yield* call(journeyProfileAPI.addUserDietaryPreferencesAndAvoidances, {
    avoidances,
    dietary_preferences: dietaryPreferences,
  });
  if (!data?.data) {
    // An accepted save that doesn't say what it saved counts as failed, too.
    onComplete(error ?? new Error(ERROR_UNKNOWN));
    return;
  }
  onComplete();
  yield* put(
    GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.COMPLETED({ avoidances, dietaryPreferences }),
  );
}
