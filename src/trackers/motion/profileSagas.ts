import { call, delay, put, select } from 'typed-redux-saga';
import { endingsOf } from '@/core/store/actionFamily';
import { inTurn, latest } from '@/core/store/listeners';
import { readAfterChanges, request, unwrapping } from '@/core/store/request';
import { RETURN_TO_APP } from '@/trackers/dashboard/actions';
import { hasProfileNow, isProfileInactive, ofToday } from '@/trackers/dashboard/dashboardSagas';
import {
  ADD_MOTION_CHALLENGE,
  CREATE_MOTION_PROFILE,
  DELETE_MOTION_CHALLENGE,
  EDIT_MOTION_CHALLENGE,
  EDIT_MOTION_PROFILE,
  ENABLE_DISABLE_MOTION_TRACKER,
  entryWrites,
  GET_MOTION_PROFILE,
  logWrites,
  RESET_MOTION_TRACKER,
  SET_HAS_MOTION_PROFILE,
} from './actions';
import { motionProfileAPI } from './api';
import { setMotionIsActiveToStorage, setMotionProfileCreated } from './deviceFlags';
import { getHasMotionProfile } from './selectors';

/** The back end needs a moment before a new profile has its dashboard. */
const NEW_PROFILE_MS = 500;

const dashboardChanges = [
  ...endingsOf([
    ...logWrites,
    ...entryWrites,
    EDIT_MOTION_PROFILE,
    ADD_MOTION_CHALLENGE,
    EDIT_MOTION_CHALLENGE,
    DELETE_MOTION_CHALLENGE,
  ]),
  RESET_MOTION_TRACKER,
  RETURN_TO_APP,
];

export function* listenForMotionTracker() {
  yield* latest(ENABLE_DISABLE_MOTION_TRACKER, enableDisableMotionTrackerSaga);
  yield* latest(CREATE_MOTION_PROFILE, createMotionProfileSaga);
  yield* latest(GET_MOTION_PROFILE.TRIGGER, () => getMotionProfileSaga());
  yield* inTurn(EDIT_MOTION_PROFILE.TRIGGER, editMotionProfileSaga);
  // Reload the dashboard here after a change in the history, which may concern today. The tracker's screen reloads it
  // too, but the member may have left that before the response came.
  for (const ending of endingsOf(entryWrites)) yield* latest(ending, () => getMotionProfileSaga());
}

function* enableDisableMotionTrackerSaga({
  payload,
}: ReturnType<typeof ENABLE_DISABLE_MOTION_TRACKER>) {
  // Null means that the switch was never touched. Leave it unset on the device.
  if (payload !== null) yield* call(setMotionIsActiveToStorage, payload);
}

/** Runs at each mount and refresh of Today: the back end refuses a second profile, and then the first one is loaded. */
export function* createMotionProfileSaga() {
  const { error } = yield* call(motionProfileAPI.createMotionProfile);
  if (!error) {
    yield* call(setMotionProfileCreated, true);
    yield* delay(NEW_PROFILE_MS);
  }
  yield* put(SET_HAS_MOTION_PROFILE(hasProfileNow(error)));
  yield* call(getMotionProfileSaga);
}

/** Loads the dashboard. Returns false if that fails. */
export function* getMotionProfileSaga(silent?: boolean) {
  return yield* readAfterChanges(() => readDashboard(silent), dashboardChanges);
}

function* readDashboard(silent?: boolean) {
  const hadProfile = yield* select(getHasMotionProfile);
  const ask = () => motionProfileAPI.getMotionProfile(silent);
  const outcome = yield* request(ofToday(GET_MOTION_PROFILE), ask);
  if (hadProfile && isProfileInactive(outcome.error, 'Motion')) {
    yield* call(setMotionIsActiveToStorage, false);
    yield* call(setMotionProfileCreated, false);
  } else if (outcome.succeeded) yield* call(setMotionProfileCreated, true);
  return outcome;
}

/**
 * Reloads the dashboard afterwards, because the day's status depends on the goal. After a failure too: the back end may
 * have processed the request; only the response was lost.
 */
function* editMotionProfileSaga({ payload: goal }: ReturnType<typeof EDIT_MOTION_PROFILE.TRIGGER>) {
  const ask = () => motionProfileAPI.editMotionProfile(goal);
  yield* request(unwrapping(EDIT_MOTION_PROFILE), ask);
  yield* put(GET_MOTION_PROFILE.TRIGGER());
}
