/*
 * Connects and disconnects the phone's health apps as thunks for the settings blocks. Connecting
 * first gets permission, then saves a flag on the device, marks the app as connected in the store
 * and triggers the imports. Disconnecting clears both the flag and the store's state. The two must
 * change together, because the flag outlasts a sign-out while the screens and the step counter
 * read the store.
 */
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { getCurrentUser } from '@/app/member/profile/selectors';
import type { Thunk } from '@/core/store/storeAccess';
import { Logger } from '@/core/telemetry/Logger';
import {
  UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_LEAN_MASS_ENTRY,
} from '@/trackers/bodyComposition/actions';
import { appleHealthService } from '@/trackers/health/appleHealthService';
import { setAppleHealthOn, setGoogleFitOn } from '@/trackers/health/deviceFlags';
import { googleFitService } from '@/trackers/health/googleFitService';
import {
  ENABLE_DISABLE_APPLE_HEALTH,
  ENABLE_DISABLE_GOOGLE_FIT,
  SYNC_APPLE_HEALTH_MOTION_ENTRIES,
} from '@/trackers/motion/actions';
import {
  SYNC_APPLE_HEALTH_WEIGHT_ENTRIES,
  SYNC_GOOGLE_FIT_WEIGHT_ENTRIES,
  UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY,
} from '@/trackers/weight/actions';

/**
 * The cast is needed because the thunk's state isn't typed with the profile's slice.
 */
const getMemberId = (state: unknown) => getCurrentUser(state as ProfileSlice)?.userId;

/**
 * Waits for the phone's permission prompt, which can outlast the session. Returns undefined if the member has signed
 * out or changed by then, so that the answer connects nobody.
 */
function askPhone<Answer>(ask: () => Promise<Answer>): Thunk<Promise<Answer | undefined>> {
  return async (_, getState) => {
    // Must be read before the wait, or there would be nothing to compare the later member with.
    const memberId = getMemberId(getState());
    const answer = await ask();
    return getMemberId(getState()) === memberId ? answer : undefined;
  };
}

/** `onRefused` is for a refusal that only the phone's settings can take back. */
export function connectAppleHealth(onRefused: () => void): Thunk<Promise<void>> {
  return async (dispatch) => {
    // There are three outcomes. `false` is a refusal and shows the alert; `undefined` means that
    // Apple Health is unavailable, the request failed or the member changed, and ends silently;
    // `true` goes on to connect.
    const isAllowed = await dispatch(askPhone(appleHealthService.initialize));
    if (isAllowed === false) onRefused();
    if (!isAllowed) return;

    setAppleHealthOn(true).catch(Logger.error);
    dispatch(ENABLE_DISABLE_APPLE_HEALTH(true));
    dispatch(SYNC_APPLE_HEALTH_MOTION_ENTRIES());
    dispatch(SYNC_APPLE_HEALTH_WEIGHT_ENTRIES());
    dispatch(UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.TRIGGER());
    dispatch(UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY());
    dispatch(UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY());
    dispatch(UPDATE_LAST_APPLE_HEALTH_LEAN_MASS_ENTRY());
  };
}

/**
 * Unlike `disconnectGoogleFit`, this makes no call to the health service.
 */
export function disconnectAppleHealth(): Thunk<void> {
  return (dispatch) => {
    setAppleHealthOn(false).catch(Logger.error);
    dispatch(ENABLE_DISABLE_APPLE_HEALTH(false));
  };
}

export function connectGoogleFit(onRefused: () => void): Thunk<Promise<void>> {
  return async (dispatch) => {
    // Access found earlier in this run skips the prompt. `initialize` can be passed without its
    // object, since it is an arrow function bound to the service.
    const isAllowed =
      googleFitService.checkIsAuthorized() ||
      (await dispatch(askPhone(googleFitService.initialize)));
    // `initialize` also gives `false` for a refusal that can be asked again and for an error. Only
    // a permanent denial needs the trip to the settings.
    if (isAllowed === false && googleFitService.permissionStatus === 'deniedForGood') onRefused();
    if (!isAllowed) return;

    // `initialize` has already started the counter if it ran, but it is skipped when access was
    // known. A second call does nothing while the counter runs.
    googleFitService.startRecording();
    setGoogleFitOn(true);
    dispatch(ENABLE_DISABLE_GOOGLE_FIT(true));
    dispatch(SYNC_GOOGLE_FIT_WEIGHT_ENTRIES());
  };
}

export function disconnectGoogleFit(): Thunk<void> {
  return (dispatch) => {
    // Stops the counter and forgets the access, so the next connection goes through `initialize`
    // again.
    googleFitService.disconnect();
    setGoogleFitOn(false);
    dispatch(ENABLE_DISABLE_GOOGLE_FIT(false));
  };
}
