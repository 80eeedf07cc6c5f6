import { call, put, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { ENABLE_DISABLE_APPLE_HEALTH, ENABLE_DISABLE_GOOGLE_FIT } from '@/trackers/motion/actions';
import {
  getAppleHealthOn,
  getGoogleFitOn,
  getUserEmailForGoogleFit,
  setAppleHealthOn,
  setGoogleFitOn,
  setUserEmailForGoogleFit,
} from './deviceFlags';
import { googleFitService } from './googleFitService';

/** Connects the health app again, but only for the member who had connected it on this phone. */
export function* restoreHealthConnections() {
  const member = yield* select(getCurrentUser);
  if (!member) return;

  if ((yield* call(getUserEmailForGoogleFit)) !== member.emailAddress) {
    yield* call(googleFitService.disconnect);
    yield* call(setGoogleFitOn, false);
    yield* call(setAppleHealthOn, false);
    // Last, so that a run that is cut short can't hand the connection to the new member.
    yield* call(setUserEmailForGoogleFit, member.emailAddress);
  }

  yield* put(ENABLE_DISABLE_APPLE_HEALTH(yield* call(getAppleHealthOn)));
  const isGoogleFitOn = (yield* call(getGoogleFitOn)) ?? false;
  yield* put(ENABLE_DISABLE_GOOGLE_FIT(isGoogleFitOn));
  if (isGoogleFitOn && !googleFitService.checkIsAuthorized()) {
    yield* call(googleFitService.initialize);
  }
}
