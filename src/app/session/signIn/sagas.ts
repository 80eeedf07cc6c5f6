import { isAxiosError } from 'axios';
import { call, put, race, take } from 'typed-redux-saga';
import { deepLinking } from '@/app/session/deepLinking';
import { keychain } from '@/app/session/keychain/keychain';
import { biometricsAvailabilitySaga, checkBiometricsStatus } from '@/app/session/keychain/sagas';
import { TRY_SHOW_NEW_FEATURE_POPUP, TRY_SHOW_WHATS_NEW } from '@/app/session/launchActions';
import {
  authenticationAPI,
  type BackendErrorBody,
  type SignInResult,
} from '@/app/session/tokens/authenticationAPI';
import { refreshTokensIteration } from '@/app/session/tokens/refresh';
import { type IssuedTokens, tokenUtils } from '@/app/session/tokens/tokenUtils';
import { latest, USER_LOGOUT } from '@/core/store/listeners';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { navigationService } from '@/ui/navigation/navigationService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { BIOMETRIC_LOGIN, LOGIN } from './actions';
import { setUserDataSaga } from './userData';

type LoginTrigger = ReturnType<typeof LOGIN.TRIGGER>;
type BiometricTrigger = ReturnType<typeof BIOMETRIC_LOGIN.TRIGGER>;

export function* listenForLogin() {
  yield* latest(LOGIN.TRIGGER, login);
}

export function* listenForBiometricsAuth() {
  yield* latest(BIOMETRIC_LOGIN.TRIGGER, biometricsAuthSaga);
}

/** With the tokens kept from an earlier run; null when there are none or the member can't be loaded. */
export function* authorizationSaga() {
  try {
    // After a long pause they are being renewed at this moment.
    yield* call(refreshTokensIteration);
    const tokens = yield* call(tokenUtils.getAccessTokensFromStorage);
    if (!tokens) return null;
    tokenUtils.setAccessTokens(tokens.oktaToken);
    const { isSignedIn } = yield* race({
      isSignedIn: call(setUserDataSaga, { userName: '', loginType: 'token' } as const),
      signedOut: take(USER_LOGOUT),
    });
    return isSignedIn ?? null;
  } catch (failure) {
    Logger.error(failure);
    return null;
  }
}

export function* login({ payload: request }: LoginTrigger) {
  yield* put(LOGIN.STARTED());
  let result: SignInResult;
  try {
    result = yield* call(authenticationAPI.login, request.email, request.password);
    if (result.data?.oktaToken) {
      yield* call(enterWithPassword, request.email, result.data as IssuedTokens);
      return;
    }
  } catch (failure) {
    result = { error: failure as Error };
  }
  yield* call(reportRefusal, request, result);
}

function* enterWithPassword(email: string, tokens: IssuedTokens) {
  yield* call(keepTokens, tokens);
  const isLoaded = yield* call(setUserDataSaga, {
    userName: email,
    loginType: 'password',
  } as const);
  if (!isLoaded) {
    yield* put(LOGIN.FAILED());
    return;
  }
  try {
    yield* call(keychain.saveAuthCredentials, { username: email, secret: tokens.refreshToken });
  } catch (failure) {
    // The next sign-in will ask for the password again; this one has succeeded.
    Logger.error(failure);
  }
  yield* call(enterApp);
  trackLogin({ success: true, login_enable: 'password' });
}

function* keepTokens(tokens: IssuedTokens) {
  yield* call(tokenUtils.setAccessTokensToStorage, tokens);
  tokenUtils.setAccessTokens(tokens.oktaToken);
}

function* enterApp() {
  navigationService.reset(structuredScreens.main.root);
  yield* call(deepLinking.openUrl);
  yield* put(TRY_SHOW_WHATS_NEW());
  yield* put(TRY_SHOW_NEW_FEATURE_POPUP());
  yield* put(LOGIN.COMPLETED());
}

function* reportRefusal(request: LoginTrigger['payload'], { data, error }: SignInResult) {
  const failure = error ?? new Error(data?.errorDetails ?? 'The token service gave no token');
  yield* put(LOGIN.FAILED(failure));
  crashlytics.logError(failure);

  const refuse = (errorType: string) =>
    trackLogin({ success: false, error_type: errorType, login_enable: 'password' });
  const reason = isAxiosError<BackendErrorBody>(failure) && failure.response?.data?.errorMessage;
  if (reason === 'Authentication failed') refuse('invalid_credentials');
  if (reason === 'LOCKED_OUT') {
    request.onLockedCallback?.();
    refuse('locked');
  }
  if (data?.errorDetails === 'access_denied') {
    request.onUnassignedCallback?.();
    refuse('access_denied');
  }
  request.onErrorCallback?.(failure);
}

/** With the refresh token of the last password sign-in. Does nothing where the member has not switched it on. */
export function* biometricsAuthSaga(action?: BiometricTrigger) {
  const track = (outcome: LoginOutcome) =>
    trackLogin(action ? { ...outcome, login_enable: action.payload } : outcome);
  try {
    const isAvailable = yield* call(biometricsAvailabilitySaga);
    if (!isAvailable || !(yield* call(checkBiometricsStatus))) return;
    const credentials = yield* call(keychain.getAuthCredentials);
    if (!credentials) return;

    yield* put(LOGIN.STARTED());
    const { username, secret: refreshToken } = credentials;
    const { data } = yield* call(authenticationAPI.refreshTokens, { refreshToken });
    if (!data) {
      logBiometric('The stored refresh token was refused');
      yield* call(failBiometrics, new Error('Unable to get user data, try again later'));
      yield* call(keychain.resetCredentials);
      track({ success: false, error_type: 'refresh token expired' });
      return;
    }

    logBiometric('The tokens were renewed');
    yield* call(keepTokens, data);
    if (yield* call(setUserDataSaga, { userName: username, loginType: 'biometric' } as const)) {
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

interface LoginOutcome {
  success: boolean;
  error_type?: string;
  message?: string;
  login_enable?: string;
}

function trackLogin(outcome: LoginOutcome): void {
  tealium.trackEvent('login', { ...outcome });
}
