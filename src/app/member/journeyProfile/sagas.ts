import { call, put, select } from 'typed-redux-saga';
import {
  ENABLE_DISABLE_MEAL_NOTIFICATIONS,
  GET_MEAL_NOTIFICATIONS,
} from '@/app/member/profile/actions';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import { unitsSettingsService } from '@/app/member/units/api';
import { getAreUnitsChanging, getUnitsSettingsState } from '@/app/member/units/selectors';
import { sendWithUnits } from '@/app/member/units/trackerUserQueue';
import { Market } from '@/core/configuration/Market';
import { ERROR_NETWORK } from '@/core/http/errors';
import { createQueue, inTurn, latest } from '@/core/store/listeners';
import { loadUntil, readAfterChanges, request, unwrapping } from '@/core/store/request';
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
import type { DietaryChoices } from './records';

export function* listenForMyWhy() {
  yield* latest(GET_MY_WHY.TRIGGER, getMyWhy);
  yield* latest(ADD_MY_WHY.TRIGGER, addMyWhy);
}

/** For saves of the dietary choices. A load of the saved choices waits for them too. */
const dietaryQueue = createQueue();

export function* listenForDietaryPreferencesAndAvoidances() {
  yield* latest(
    GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES,
    getAllDietaryPreferencesAndAvoidancesSaga,
  );
  yield* latest(
    GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.TRIGGER,
    getUserDietaryPreferencesAndAvoidancesSaga,
  );
  yield* inTurn(
    ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
    addUserDietaryPreferencesAndAvoidancesSaga,
    dietaryQueue,
  );
}

export function* listenForMyPlanSaga() {
  yield* latest(GET_MY_PLAN_START_DATE.TRIGGER, getMyPlanStartDate);
  yield* latest(ADD_MY_PLAN_START_DATE.TRIGGER, addMyPlanStartDate);
  yield* latest(GET_MY_PLAN.TRIGGER, getMyPlan);
  yield* latest(GET_PLANS.TRIGGER, getPlans);
  yield* inTurn(ADD_MY_PLAN.TRIGGER, addMyPlan);
  yield* latest(GET_USER_PROFILE.TRIGGER, getUserProfile);
}

// `addMyWhy`, `addMyPlanStartDate`, `addMyPlan` and `editActivity` reload after a failure too: the back end may have
// processed the request; only the response was lost.

function* getMyWhy() {
  yield* request(GET_MY_WHY, journeyProfileAPI.getMyWhy);
}

function* addMyWhy({ payload }: ReturnType<typeof ADD_MY_WHY.TRIGGER>) {
  yield* request(
    { ...ADD_MY_WHY, COMPLETED: () => ADD_MY_WHY.COMPLETED({ myWhy: payload.myWhy }) },
    () => journeyProfileAPI.addMyWhy(payload),
    { banner: ERROR_NETWORK },
  );
  yield* put(GET_MY_WHY.TRIGGER());
}

function* getMyPlanStartDate() {
  yield* request(GET_MY_PLAN_START_DATE, journeyProfileAPI.getPlanStartDate);
}

function* addMyPlanStartDate({ payload }: ReturnType<typeof ADD_MY_PLAN_START_DATE.TRIGGER>) {
  yield* request(
    { ...ADD_MY_PLAN_START_DATE, COMPLETED: () => ADD_MY_PLAN_START_DATE.COMPLETED(payload) },
    () => journeyProfileAPI.addPlanStartDate(payload),
    { banner: ERROR_NETWORK },
  );
  yield* put(GET_MY_PLAN_START_DATE.TRIGGER());
}

function* getMyPlan({ payload: language }: ReturnType<typeof GET_MY_PLAN.TRIGGER>) {
  const query = { language: language.toUpperCase() };
  yield* request(GET_MY_PLAN, () => journeyProfileAPI.getPlan(query));
}

function* getPlans({ payload: language }: ReturnType<typeof GET_PLANS.TRIGGER>) {
  const user = yield* select(getCurrentUser);
  const query = { market: user?.marketCode || Market.US, language: language.toUpperCase() };
  yield* request(GET_PLANS, () => journeyProfileAPI.getPlans(query));
}

function* addMyPlan({ payload: { language, mealPlanId } }: ReturnType<typeof ADD_MY_PLAN.TRIGGER>) {
  yield* request(ADD_MY_PLAN, () => journeyProfileAPI.addPlan({ mealPlanId }), {
    banner: ERROR_NETWORK,
  });
  yield* put(GET_MY_PLAN.TRIGGER(language));
}

function* getUserProfile() {
  yield* readAfterChanges(readUserProfile, [
    ENABLE_DISABLE_MEAL_NOTIFICATIONS.COMPLETED,
    EDIT_UNITS_SETTINGS.COMPLETED,
  ]);
}

/** One record of the tracker back end fills three slices: `journeyProfile`, `profile` and `unitsSettings`. */
function* readUserProfile() {
  // After a failure, screens ask for the record again at each visit: one banner is enough. Once the units are known,
  // nobody waits for it.
  const { load, status } = yield* select(getUnitsSettingsState);
  const silent = load !== 'none' || status === 'known';
  const outcome = yield* request(unwrapping(GET_USER_PROFILE), () =>
    unitsSettingsService.getUserProfile(silent),
  );
  if (!outcome.succeeded) return outcome;
  const record = outcome.data.data;
  yield* put(GET_MEAL_NOTIFICATIONS.COMPLETED(record.meal_notifications_enabled));
  // While a change of the units is pending, the record may still have the old ones.
  if (!(yield* select(getAreUnitsChanging))) yield* put(GET_UNITS_SETTINGS.COMPLETED(record));
  return outcome;
}

/** `listenForEditAccountDetails` runs this worker and `getActivityLevels`. */
export function* editActivity({ payload }: ReturnType<typeof EDIT_ACTIVITY.TRIGGER>) {
  const { succeeded } = yield* sendWithUnits((is_imperial) =>
    request(EDIT_ACTIVITY, () => journeyProfileAPI.editActivity({ ...payload, is_imperial }), {
      banner: ERROR_NETWORK,
      *beforeCompleted() {
        yield* put(GET_USER_PROFILE.TRIGGER());
      },
    }),
  );
  if (!succeeded) yield* put(GET_USER_PROFILE.TRIGGER());
}

export function* getActivityLevels() {
  yield* request(unwrapping(GET_ACTIVITY), journeyProfileAPI.getActivityLevels, {
    banner: ERROR_NETWORK,
  });
}

function* getAllDietaryPreferencesAndAvoidancesSaga({
  payload: { onComplete },
}: ReturnType<typeof GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES>) {
  const { data, error } = yield* call(journeyProfileAPI.getAllDietaryPreferencesAndAvoidances);
  if (data) onComplete(data.data);
  else onComplete(undefined, error);
}

function* getUserDietaryPreferencesAndAvoidancesSaga() {
  const family = GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES;
  const completed = ({ avoidances, dietary_preferences }: DietaryChoices) =>
    family.COMPLETED({ avoidances, dietaryPreferences: dietary_preferences });
  // Wait for pending saves. Otherwise the member could edit the lists from before a slow save, and the next save, which
  // replaces both lists, would undo that one.
  yield* put(family.STARTED());
  yield* call(() => dietaryQueue.last);
  // A save dispatches COMPLETED too. It ends this load, whose response may be older than the save.
  yield* loadUntil(
    [family.COMPLETED],
    unwrapping({ ...family, COMPLETED: completed }),
    journeyProfileAPI.getUserDietaryPreferencesAndAvoidances,
  );
}

function* addUserDietaryPreferencesAndAvoidancesSaga({
  payload: { avoidances, dietaryPreferences, onComplete },
}: ReturnType<typeof ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES>) {
  const { error } = yield* call(journeyProfileAPI.addUserDietaryPreferencesAndAvoidances, {
    avoidances,
    dietary_preferences: dietaryPreferences,
  });
  if (error) {
    onComplete(error);
    return;
  }
  onComplete();
  yield* put(
    GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.COMPLETED({ avoidances, dietaryPreferences }),
  );
}
