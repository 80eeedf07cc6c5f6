/*
 * Turns the reset triggers into their effects: `reset` sends the request and reports through the
 * callbacks in the payload, and `resetToast` raises the toast flag. The two meet in the form's
 * success callback, which dispatches the toast's trigger.
 */
import { put } from 'typed-redux-saga';
import { latest } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { RESET, RESET_TOAST } from './actions';
import { resetAPI } from './api';

export function* reset({ payload }: ReturnType<typeof RESET.TRIGGER>) {
  const { email, onSuccessCallback, onErrorCallback } = payload;
  const { succeeded, error } = yield* request(RESET, () => resetAPI.resetPassword(email));
  if (succeeded) {
    onSuccessCallback?.();
    return;
  }
  // A failure may come without an error; then nothing is logged, but the callback still runs.
  if (error) crashlytics.logError(error);
  onErrorCallback?.(error);
}

export function* resetToast() {
  yield* put(RESET_TOAST.STARTED());
}

export function* listenForReset() {
  yield* latest(RESET.TRIGGER, reset);
}

export function* listenForResetToast() {
  yield* latest(RESET_TOAST.TRIGGER, resetToast);
}
