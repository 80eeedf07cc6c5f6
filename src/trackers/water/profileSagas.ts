import { call, put, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { getIsImperial } from '@/app/member/units/selectors';
import { endingsOf } from '@/core/store/actionFamily';
import { inTurn, latest } from '@/core/store/listeners';
import { readAfterChanges, request, unwrapping } from '@/core/store/request';
import { RETURN_TO_APP } from '@/trackers/dashboard/actions';
import { hasProfileNow, isProfileInactive, ofToday } from '@/trackers/dashboard/dashboardSagas';
import {
  CREATE_WATER_PROFILE,
  EDIT_WATER_PROFILE,
  ENABLE_DISABLE_WATER_TRACKER,
  entryWrites,
  GET_WATER_PROFILE,
  logWrites,
  RESET_WATER_LOGS,
  SET_HAS_WATER_PROFILE,
} from './actions';
import { waterProfileApi } from './api';
import { setWaterIsActiveToStorage, setWaterProfileCreated } from './deviceFlags';
import { getHasWaterProfile } from './selectors';
import { getWaterGoalByRegion } from './waterObject';

const dashboardChanges = [
  ...endingsOf([EDIT_WATER_PROFILE, ...logWrites, ...entryWrites]),
  RESET_WATER_LOGS,
  RETURN_TO_APP,
];

export function* listenForWaterTracker() {
  yield* latest(ENABLE_DISABLE_WATER_TRACKER, enableDisableWaterTrackerSaga);
  yield* latest(CREATE_WATER_PROFILE, createWaterProfileSaga);
  yield* latest(GET_WATER_PROFILE.TRIGGER, ({ payload: silent }) => getWaterProfileSaga(silent));
  yield* inTurn(EDIT_WATER_PROFILE.TRIGGER, editWaterProfileSaga);
  // A change in the history may concern today's log. The tracker's screen reloads that too, but the member may have
  // left it before the response came.
  for (const ending of endingsOf(entryWrites)) {
    yield* latest(ending, () => getWaterProfileSaga(true));
  }
}

function* enableDisableWaterTrackerSaga({
  payload,
}: ReturnType<typeof ENABLE_DISABLE_WATER_TRACKER>) {
  // Null means that the switch was never touched. Leave it unset on the device.
  if (payload !== null) yield* call(setWaterIsActiveToStorage, payload);
}

/** Runs at each mount and refresh of Today: the back end refuses a second profile, and then the first one is loaded. */
export function* createWaterProfileSaga() {
  const isImperial = yield* select(getIsImperial);
  const goal = getWaterGoalByRegion(isImperial, yield* select(getCurrentUser));
  const { error } = yield* call(waterProfileApi.createWaterProfile, isImperial, goal);
  if (!error) yield* call(setWaterProfileCreated, true);
  yield* put(SET_HAS_WATER_PROFILE(hasProfileNow(error)));
  yield* call(getWaterProfileSaga);
}

/** Loads the dashboard. Returns false if that fails. */
export function* getWaterProfileSaga(silent?: boolean) {
  return yield* readAfterChanges(() => readDashboard(silent), dashboardChanges);
}

function* readDashboard(silent?: boolean) {
  const hadProfile = yield* select(getHasWaterProfile);
  const ask = () => waterProfileApi.getWaterProfile(silent);
  const outcome = yield* request(ofToday(GET_WATER_PROFILE), ask, {
    *beforeCompleted() {
      yield* call(setWaterProfileCreated, true);
    },
  });
  if (hadProfile && isProfileInactive(outcome.error, 'Water')) {
    yield* call(setWaterIsActiveToStorage, false);
    yield* call(setWaterProfileCreated, false);
  }
  return outcome;
}

function* editWaterProfileSaga({ payload }: ReturnType<typeof EDIT_WATER_PROFILE.TRIGGER>) {
  const fields = { goal: payload.goal, is_imperial: payload.isImperial };
  const ask = () => waterProfileApi.editWaterProfile(fields);
  const { succeeded } = yield* request(unwrapping(EDIT_WATER_PROFILE), ask);
  // Refetch: the back end may have processed the request; only the response was lost.
  if (!succeeded) yield* put(GET_WATER_PROFILE.TRIGGER());
}
