import { call, put, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { latest } from '@/core/store/listeners';
import { Logger } from '@/core/telemetry/Logger';
import { SET_BIOMETRICS_STATUS } from './actions';
import { keychain } from './keychain';
import { getBiometricsStatus } from './selectors';
import { UsageMode } from './UsageMode';

export function* listenForSetBiometricsStatus() {
  yield* latest(SET_BIOMETRICS_STATUS.TRIGGER, setBiometricsStatus);
}

export function* setBiometricsStatus({
  payload: { usage, forceRequest = false },
}: ReturnType<typeof SET_BIOMETRICS_STATUS.TRIGGER>) {
  if ((yield* select(getBiometricsStatus)) === usage) return;
  const mode = usage === UsageMode.ENABLED ? yield* call(tryEnableBiometrics, forceRequest) : usage;
  const type = yield* call(keychain.getAvailableBiometrics);
  const user = yield* select(getCurrentUser);
  yield* call(keychain.setBiometricsPersistedStatus, mode, user?.userId);
  yield* put(SET_BIOMETRICS_STATUS.COMPLETED({ mode, type }));
}

/**
 * Returns the stored status if there is one. Otherwise, or with `forceRequest`, the phone shows its biometric prompt.
 */
export function* tryEnableBiometrics(forceRequest: boolean) {
  const kept = yield* call(keychain.getBiometricsPersistedStatus);
  if (kept !== UsageMode.NEVER_USED && !forceRequest) return kept;
  try {
    yield* call(keychain.getAuthCredentials);
    return UsageMode.ENABLED;
  } catch (refusal) {
    Logger.log(refusal);
    return UsageMode.DISABLED;
  }
}

/**
 * Puts the phone's kind of biometrics and the stored status into the store. Returns false without biometrics, with the
 * status NEVER_USED, and after a failure.
 */
export function* biometricsAvailabilitySaga() {
  try {
    const mode = yield* call(keychain.getBiometricsPersistedStatus);
    const type = yield* call(keychain.getAvailableBiometrics);
    if (!type) {
      yield* put(SET_BIOMETRICS_STATUS.TRIGGER({ usage: UsageMode.NOT_SUPPORTED }));
      return false;
    }
    yield* put(SET_BIOMETRICS_STATUS.COMPLETED({ mode, type }));
    return mode !== UsageMode.NEVER_USED;
  } catch (failure) {
    Logger.error(failure);
    return false;
  }
}

export function* checkBiometricsStatus() {
  return (yield* call(keychain.getBiometricsPersistedStatus)) === UsageMode.ENABLED;
}
