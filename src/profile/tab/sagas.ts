/*
 * Loads the member's coach and Bonapoints. Each listener ties a trigger to its worker, which calls
 * `userAPI`, reports the outcome through the action family and logs an error.
 */
import { call, put } from 'typed-redux-saga';
import { FETCH_BONAPOINTS, FETCH_MY_COACH } from '@/app/member/profile/actions';
import { userAPI } from '@/app/member/profile/userAPI';
import { latest } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { Logger } from '@/core/telemetry/Logger';

export function* listenForFetchUserCoachSaga() {
  yield* latest(FETCH_MY_COACH.TRIGGER, fetchUserCoachSaga);
}

export function* listenForFetchBonapointsSaga() {
  yield* latest(FETCH_BONAPOINTS.TRIGGER, fetchBonapointsSaga);
}

function* fetchUserCoachSaga() {
  const { error } = yield* request(FETCH_MY_COACH, userAPI.getUserCoach);
  if (error) yield* call(Logger.error, error);
}

function* fetchBonapointsSaga() {
  const { data, error } = yield* call(userAPI.getBonapoints);
  if (data) {
    // A reply without `success` still completes, with 0 points: { success: false, totalBalance: 30
    // } gives 0, not `FAILED`. A missing `totalBalance` also counts as 0.
    yield* put(FETCH_BONAPOINTS.COMPLETED(data.success ? (data.totalBalance ?? 0) : 0));
    return;
  }
  yield* put(FETCH_BONAPOINTS.FAILED());
  yield* call(Logger.error, error);
}
