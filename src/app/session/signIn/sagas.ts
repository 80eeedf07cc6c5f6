import { isAxiosError } from 'axios';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { deepLinking } from '@/app/session/deepLinking';
import { keychain } from '@/app/session/keychain/keychain';
import { biometricsAvailabilitySaga, checkBiometricsStatus } from '@/app/session/keychain/sagas';
import { TRY_SHOW_NEW_FEATURE_POPUP, TRY_SHOW_WHATS_NEW } from '@/app/session/launchActions';
import { forgetMember } from '@/app/session/signOut/logOut';
import {
  authenticationAPI,
  type BackendErrorBody,
  type SignInResult,
} from '@/app/session/tokens/authenticationAPI';
import { refreshTokensIteration } from '@/app/session/tokens/refresh';
import {
  type IssuedTokens,
  isExpiredRefreshTokenError,
  logout,
  tokenUtils,
} from '@/app/session/tokens/tokenUtils';
import { TIMEOUT } from '@/core/http/timeout';
import { every, USER_LOGOUT } from '@/core/store/listeners';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { isLoginPage } from '@/ui/navigation/isLoginPage';
import { navigationService } from '@/ui/navigation/navigationService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { BIOMETRIC_LOGIN, LOGIN } from './actions';
import { loadMember } from './loadMember';
import { showUnreachable } from './showUnreachable';

type LoginTrigger = ReturnType<typeof LOGIN.TRIGGER>;
type BiometricTrigger = ReturnType<typeof BIOMETRIC_LOGIN.TRIGGER>;

export function* listenForLogin() {
  yield* every(LOGIN.TRIGGER, login, { survivesSignOut: true });
}

export function* listenForBiometricsAuth() {
  yield* every(BIOMETRIC_LOGIN.TRIGGER, biometricsAuthSaga, { survivesSignOut: true });
}

let isSigningIn = false;

/** One sign-in at a time, of whatever kind: a second would end later and take the app away from the first. */
function* signInAlone(signIn: () => Generator) {
  // The login form still takes taps while it slides away.
  if (isSigningIn || !isLoginPage()) return;
  isSigningIn = true;
  try {
    // Left by a sign-in that broke off halfway.
    if (yield* select(getCurrentUser)) yield* put({ type: USER_LOGOUT });
    yield* race({ finished: call(signIn), signedOut: take(USER_LOGOUT) });
  } finally {
    isSigningIn = false;
  }
}

/** Behind the launch screen. A stalled connection leaves the renewal without an answer for a minute. */
const RENEWAL_WAIT_MS = 20_000;

function* waitForRenewal() {
  let dueAt: number;
  do {
    dueAt = Date.now() + RENEWAL_WAIT_MS;
    yield* delay(RENEWAL_WAIT_MS);
    // Much later than that, the member has been in another app, and a phone halts this one meanwhile.
  } while (Date.now() > dueAt + 1000);
  return true;
}

/** With the tokens kept from an earlier run; null when there are none or the member can't be loaded. */
export function* authorizationSaga() {
  try {
    // After a long pause they are being renewed at this moment.
    const { stalled } = yield* race({
      renewed: call(refreshTokensIteration),
      stalled: call(waitForRenewal),
    });
    if (stalled) {
      yield* call(showUnreachable, TIMEOUT);
      return null;
    }
    const tokens = yield* call(tokenUtils.getAccessTokensFromStorage);
    if (!tokens) return null;
    tokenUtils.setAccessTokens(tokens.oktaToken);
    const { isSignedIn } = yield* race({
      isSignedIn: call(loadMember, { userName: '', loginType: 'token' } as const),
      signedOut: take(USER_LOGOUT),
    });
    return isSignedIn ?? null;
  } catch (failure) {
    Logger.error(failure);
    return null;
  }
}

export function* login({ payload }: LoginTrigger) {
  yield* signInAlone(() => signInWithPassword(payload));
}

function* signInWithPassword(request: LoginTrigger['payload']) {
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
  yield* call(reportFailure, request, result);
}

function* enterWithPassword(email: string, tokens: IssuedTokens) {
  yield* call(keepTokens, tokens);
  const isLoaded = yield* call(loadMember, {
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
  // The last member may never have signed out: a start without a connection also ends at the login form.
  forgetMember();
  // Removed first: another tab of the browser takes tokens that merely change for its own member's, renewed.
  yield* call(() => logout().catch(Logger.error));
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

function* reportFailure(request: LoginTrigger['payload'], { data, error }: SignInResult) {
  const failure = error ?? new Error(data?.errorDetails ?? 'The token service gave no token');
  yield* put(LOGIN.FAILED(failure));
  crashlytics.logError(failure);

  const trackRefusal = (errorType: string) =>
    trackLogin({ success: false, error_type: errorType, login_enable: 'password' });
  const response = isAxiosError<BackendErrorBody>(failure) ? failure.response : undefined;
  const reason = response?.data?.errorMessage;
  if (reason === 'Authentication failed') trackRefusal('invalid_credentials');
  if (reason === 'LOCKED_OUT') {
    request.onLockedCallback?.();
    trackRefusal('locked');
  }
  if (data?.errorDetails === 'access_denied') {
    request.onUnassignedCallback?.();
    trackRefusal('access_denied');
  }
  // The form blames the password for nearly everything, also for a back end that is slow or down.
  const isRefused = data?.errorDetails !== undefined || (response && response.status < 500);
  if (!isRefused) yield* call(showUnreachable, failure);
  request.onErrorCallback?.(failure);
}

/** With the refresh token of the last password sign-in. Does nothing where the member has not switched it on. */
export function* biometricsAuthSaga(action?: BiometricTrigger) {
  yield* signInAlone(() => signInWithBiometrics(action));
}

function* signInWithBiometrics(action: BiometricTrigger | undefined) {
  const track = (outcome: LoginOutcome) =>
    trackLogin(action ? { ...outcome, login_enable: action.payload } : outcome);
  try {
    const isAvailable = yield* call(biometricsAvailabilitySaga);
    if (!isAvailable || !(yield* call(checkBiometricsStatus))) return;
    const credentials = yield* call(keychain.getAuthCredentials);
    if (!credentials) return;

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
    // The credentials stay for a better moment.
    if (!data) {
      yield* call(showUnreachable, error);
      throw error instanceof Error ? error : new Error(error);
    }

    logBiometric('The tokens were renewed');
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

interface LoginOutcome {
  success: boolean;
  error_type?: string;
  message?: string;
  login_enable?: string;
}

function trackLogin(outcome: LoginOutcome): void {
  tealium.trackEvent('login', { ...outcome });
}
