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

/** Returns true if the stored connections are this member's. Otherwise removes them. */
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
    // Store the owner last: if this is cut short, another member's connection can't pass to the new member.
    if (ownerId !== userId) yield* call(setUserIdForGoogleFit, userId);
    yield* call(removeUserEmailForGoogleFit);
  } catch (failure) {
    // If the phone's storage is full, the old connections stay in it, and the next call tries again. Everything else
    // goes on without waiting for that.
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

/**
 * Returns true if Google Fit is connected. The phone may prompt for access; after a refusal, the next call may prompt
 * again.
 */
function* restoreGoogleFit() {
  if (!getGoogleFitOn()) return false;
  // Wait for the access: today's steps are read as soon as the trackers have loaded.
  return googleFitService.checkIsAuthorized() || (yield* call(googleFitService.initialize));
}
