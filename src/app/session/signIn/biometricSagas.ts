/*
 * Exchanges the refresh token from the keychain for new tokens, stores them, loads the member and
 * opens the app. The listener passes each trigger through `signInAlone`, which lets no second
 * sign-in start meanwhile and abandons this one on `USER_LOGOUT`. A failure after `LOGIN.STARTED`
 * ends in `LOGIN.FAILED`, with an error unless it was `loadMember` that returned null.
 */
import { call, put } from 'typed-redux-saga';
import { keychain } from '@/app/session/keychain/keychain';
import { biometricsAvailabilitySaga, checkBiometricsStatus } from '@/app/session/keychain/sagas';
import { authenticationAPI } from '@/app/session/tokens/authenticationAPI';
import { isExpiredRefreshTokenError } from '@/app/session/tokens/tokenUtils';
import { every } from '@/core/store/listeners';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { BIOMETRIC_LOGIN, LOGIN } from './actions';
import { loadMember } from './loadMember';
import { enterApp, keepTokens, type LoginOutcome, signInAlone, trackLogin } from './sagas';
import { showUnreachable } from './showUnreachable';

type BiometricTrigger = ReturnType<typeof BIOMETRIC_LOGIN.TRIGGER>;

export function* listenForBiometricsAuth() {
  yield* every(BIOMETRIC_LOGIN.TRIGGER, biometricsAuthSaga, { survivesSignOut: true });
}

/** Signs in with the refresh token from the keychain. Does nothing if the member hasn't switched this on. */
export function* biometricsAuthSaga(action?: BiometricTrigger) {
  yield* signInAlone(() => signInWithBiometrics(action));
}

function* signInWithBiometrics(action: BiometricTrigger | undefined) {
  // A trigger with the payload "faceid" adds `login_enable: 'faceid'` to the event; without an
  // action the field is left out.
  const track = (outcome: LoginOutcome) =>
    trackLogin(action ? { ...outcome, login_enable: action.payload } : outcome);
  try {
    const isAvailable = yield* call(biometricsAvailabilitySaga);
    if (!isAvailable || !(yield* call(checkBiometricsStatus))) return;
    const credentials = yield* call(keychain.getAuthCredentials);
    if (!credentials) return;

    // Put only once there are credentials, so the silent returns above leave `isLoading` alone.
    // From here on the sign-in has to end in `LOGIN.COMPLETED` or `LOGIN.FAILED`, or `isLoading`
    // would stay true.
    yield* put(LOGIN.STARTED());
    const { username, secret: refreshToken } = credentials;
    const { data, error } = yield* call(authenticationAPI.refreshTokens, { refreshToken });
    if (isExpiredRefreshTokenError(error)) {
      logBiometric('The stored refresh token was refused');
      yield* call(failBiometrics, new Error('Unable to get user data, try again later'));
      yield* call(keychain.resetCredentials);
      track({ success: false, error_type: 'refresh token expired' });
      return;
    }
    // Keep the credentials: they weren't refused, and a later attempt may succeed.
    if (!data) {
      yield* call(showUnreachable, error);
      // The catch below reports this and reads its `message`, hence the wrapping of anything that
      // isn't an `Error`.
      throw error instanceof Error ? error : new Error(error);
    }

    logBiometric('The tokens were renewed');
    // Has to come before `loadMember`, which needs the new access token for its requests.
    yield* call(keepTokens, data);
    if (yield* call(loadMember, { userName: username, loginType: 'biometric' } as const)) {
      yield* call(enterApp);
      track({ success: true });
    } else {
      yield* put(LOGIN.FAILED());
    }
  } catch (thrown) {
    const failure = thrown as Error;
    yield* call(failBiometrics, failure);
    track({ success: false, error_type: 'biometrics login failed', message: failure.message });
  }
}

function* failBiometrics(failure: Error) {
  yield* put(LOGIN.FAILED(failure));
  crashlytics.logError(failure);
}

function logBiometric(message: string): void {
  Logger.manualSplunkLog({ message, severity: 'NORMAL', loginType: 'biometric' } as const);
}
