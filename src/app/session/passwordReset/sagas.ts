import { call, put } from 'typed-redux-saga';
import type { ApiError } from '@/core/http/API';
import { latest } from '@/core/store/listeners';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { RESET, RESET_TOAST } from './actions';
import { resetAPI } from './api';

export function* reset({ payload }: ReturnType<typeof RESET.TRIGGER>) {
  const { email, onSuccessCallback, onErrorCallback } = payload;
  let failure: ApiError | undefined;
  yield* put(RESET.STARTED());
  try {
    const { status, error } = yield* call(resetAPI.resetPassword, email);
    if (status === 200) {
      yield* put(RESET.COMPLETED());
      onSuccessCallback?.();
      return;
    }
    failure = error;
  } catch (thrown) {
    failure = thrown as ApiError;
  }
  yield* put(RESET.FAILED(failure));
  if (failure) crashlytics.logError(failure);
  onErrorCallback?.(failure);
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
