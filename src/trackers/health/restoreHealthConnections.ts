import { call, put, select } from 'typed-redux-saga';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { Logger } from '@/core/telemetry/Logger';
import { ENABLE_DISABLE_APPLE_HEALTH, ENABLE_DISABLE_GOOGLE_FIT } from '@/trackers/motion/actions';
import {
  getAppleHealthOn,
  getGoogleFitOn,
  getUserEmailForGoogleFit,
  getUserIdForGoogleFit,
  removeUserEmailForGoogleFit,
  setAppleHealthOn,
  setGoogleFitOn,
  setUserIdForGoogleFit,
} from './deviceFlags';
import { googleFitService } from './googleFitService';

/** Answers whether the stored connections are this member's. Those of another are forgotten. */
function* claimConnections({ userId, emailAddress }: CurrentUser) {
  let areTheirs = false;
  try {
    const ownerId = yield* call(getUserIdForGoogleFit);
    areTheirs = ownerId
      ? ownerId === userId
      : (yield* call(getUserEmailForGoogleFit)) === emailAddress;
    if (!areTheirs) {
      yield* call(googleFitService.disconnect);
      yield* call(setGoogleFitOn, false);
      yield* call(setAppleHealthOn, false);
    }
    // Last, so that a run that is cut short can't hand the connection to the new member.
    if (ownerId !== userId) yield* call(setUserIdForGoogleFit, userId);
    yield* call(removeUserEmailForGoogleFit);
  } catch (failure) {
    // A full phone still holds them, and the next start tries again. Nothing else has to wait for that.
    Logger.error(failure);
  }
  return areTheirs;
}

/** Connects the health app again, but only for the member who had connected it on this phone. */
export function* restoreHealthConnections() {
  const member = yield* select(getCurrentUser);
  if (!member) return;

  const areTheirs = yield* claimConnections(member);
  yield* put(ENABLE_DISABLE_APPLE_HEALTH(areTheirs && getAppleHealthOn()));
  yield* put(ENABLE_DISABLE_GOOGLE_FIT(areTheirs && (yield* restoreGoogleFit())));
}

/** Says whether it is connected. The phone may ask the member; after a refusal the next start may ask again. */
function* restoreGoogleFit() {
  if (!getGoogleFitOn()) return false;
  // Waited for, since today's steps are read when the trackers have loaded.
  return googleFitService.checkIsAuthorized() || (yield* call(googleFitService.initialize));
}
