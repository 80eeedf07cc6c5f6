import { call, put } from 'typed-redux-saga';
import { FETCH_USER_EXTRA_DATA } from '@/app/member/profile/actions';
import { fetchAuralisSummarySaga } from '@/app/member/profile/membershipSagas';
import { restoreRemoteConfig } from '@/app/member/remoteConfig/sagas';
import { detached, latest } from '@/core/store/listeners';
import { restoreHealthConnections } from '@/trackers/health/restoreHealthConnections';
import { createMealTrackerSaga } from '@/trackers/meal/profileSagas';
import { ENABLE_DISABLE_MOTION_TRACKER } from '@/trackers/motion/actions';
import { getMotionIsActiveFromStorage } from '@/trackers/motion/deviceFlags';
import { createMotionProfileSaga } from '@/trackers/motion/profileSagas';
import { ENABLE_DISABLE_WATER_TRACKER } from '@/trackers/water/actions';
import { getWaterIsActiveFromStorage } from '@/trackers/water/deviceFlags';
import { createWaterProfileSaga } from '@/trackers/water/profileSagas';
import { DISABLE_WEIGHT_GOAL_CTA, ENABLE_DISABLE_WEIGHT_GOAL } from '@/trackers/weight/actions';
import {
  getWeightGoalCTAIsDisabledFromStorage,
  getWeightGoalIsActiveFromStorage,
} from '@/trackers/weight/deviceFlags';
import { createWeightProfileSaga } from '@/trackers/weight/profileSagas';

/** These load the member's data from the back ends. Each tracker creates its profile, or loads the existing one. */
const memberLoads = [
  fetchAuralisSummarySaga,
  createWaterProfileSaga,
  createMotionProfileSaga,
  createWeightProfileSaga,
  createMealTrackerSaga,
];

export function* listenForFetchUserExtraDataSaga() {
  yield* latest(FETCH_USER_EXTRA_DATA.TRIGGER, fetchUserExtraDataSaga);
}

/** Fills the store for the home screen: first from the phone's storage, then from the back ends. */
export function* fetchUserExtraDataSaga() {
  yield* put(ENABLE_DISABLE_WATER_TRACKER(getWaterIsActiveFromStorage()));
  yield* put(ENABLE_DISABLE_MOTION_TRACKER(getMotionIsActiveFromStorage()));
  yield* put(ENABLE_DISABLE_WEIGHT_GOAL(getWeightGoalIsActiveFromStorage()));
  yield* put(DISABLE_WEIGHT_GOAL_CTA(getWeightGoalCTAIsDisabledFromStorage()));
  yield* call(restoreHealthConnections);
  yield* call(restoreRemoteConfig);

  // Detached, because the next refresh cancels this saga and starts it again, but must not cancel these loads.
  for (const load of memberLoads) yield* detached(load, {});
}
