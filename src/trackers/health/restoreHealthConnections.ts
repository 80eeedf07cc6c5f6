import { call, put, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { Logger } from '@/core/telemetry/Logger';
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

/** Answers whether the stored connections are this member's. Those of another are forgotten. */
function* claimConnections(emailAddress: string) {
  try {
    if ((yield* call(getUserEmailForGoogleFit)) === emailAddress) return true;
    yield* call(googleFitService.disconnect);
    yield* call(setGoogleFitOn, false);
    yield* call(setAppleHealthOn, false);
    // Last, so that a run that is cut short can't hand the connection to the new member.
    yield* call(setUserEmailForGoogleFit, emailAddress);
    return true;
  } catch (failure) {
    // A full phone still holds them, and the next start tries again. Nothing else has to wait for that.
    Logger.error(failure);
    return false;
  }
}

/** Connects the health app again, but only for the member who had connected it on this phone. */
export function* restoreHealthConnections() {
  const member = yield* select(getCurrentUser);
  if (!member) return;

  const areTheirs = yield* claimConnections(member.emailAddress);
  yield* put(ENABLE_DISABLE_APPLE_HEALTH(areTheirs && (yield* call(getAppleHealthOn))));
  const isGoogleFitOn = areTheirs && (yield* call(getGoogleFitOn)) === true;
  yield* put(ENABLE_DISABLE_GOOGLE_FIT(isGoogleFitOn));
  if (isGoogleFitOn && !googleFitService.checkIsAuthorized()) {
    yield* call(googleFitService.initialize);
  }
}
