import { isAxiosError } from 'axios';
import { call, put, race, select, take } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { deepLinking } from '@/app/session/deepLinking';
import { keychain } from '@/app/session/keychain/keychain';
import { renewBiometricCredentials } from '@/app/session/keychain/renewBiometricCredentials';
import { TRY_SHOW_NEW_FEATURE_POPUP, TRY_SHOW_WHATS_NEW } from '@/app/session/launchActions';
import { forgetMember } from '@/app/session/signOut/logOut';
import {
  authenticationAPI,
  type BackendErrorBody,
  isTurnedAway,
  type SignInResult,
} from '@/app/session/tokens/authenticationAPI';
import { type IssuedTokens, logout, tokenUtils } from '@/app/session/tokens/tokenUtils';
import { every, USER_LOGOUT } from '@/core/store/listeners';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { isLoginPage } from '@/ui/navigation/isLoginPage';
import { navigationService } from '@/ui/navigation/navigationService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { LOGIN, TOKEN_LOGIN } from './actions';
import { loadMember } from './loadMember';
import { showUnreachable } from './showUnreachable';

type LoginTrigger = ReturnType<typeof LOGIN.TRIGGER>;

export function* listenForLogin() {
  yield* every(LOGIN.TRIGGER, login, { survivesSignOut: true });
}

let isSigningIn = false;

/**
 * Allows one sign-in at a time, of whatever kind. A second one would end later, and reset the navigation after the
 * first has opened the app.
 */
export function* signInAlone(signIn: () => Generator) {
  // The login form still takes taps while it slides away.
  if (isSigningIn || !isLoginPage()) return;
  isSigningIn = true;
  try {
    // A sign-in that failed halfway may have left its member in the store.
    if (yield* select(getCurrentUser)) yield* put({ type: USER_LOGOUT });
    yield* race({ finished: call(signIn), signedOut: take(USER_LOGOUT) });
    if (isLoginPage()) yield* call(offerTokenLogin);
  } finally {
    isSigningIn = false;
  }
}

/** Offers a sign-in without a password if tokens are still stored on the phone. */
export function* offerTokenLogin() {
  const tokens = yield* call(() => tokenUtils.getAccessTokensFromStorage().catch(() => null));
  yield* put(TOKEN_LOGIN.OFFERED(tokens !== null));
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
  // Delete the old biometric credentials first: if this sign-in failed halfway, they would still open the previous
  // member's account.
  yield* call(() => keychain.resetCredentials().catch(Logger.error));
  yield* call(keepTokens, tokens);
  const isLoaded = yield* call(loadMember, {
    userName: email,
    loginType: 'password',
  } as const);
  if (!isLoaded) {
    yield* put(LOGIN.FAILED());
    return;
  }
  yield* call(renewBiometricCredentials, email);
  yield* call(enterApp);
  trackLogin({ success: true, login_enable: 'password' });
}

export function* keepTokens(tokens: IssuedTokens) {
  // The last member may never have signed out: start-up without a connection also ends at the login form.
  forgetMember();
  // Remove the old tokens first. If they were only replaced, another browser tab would take the new ones for its own
  // member's renewed tokens.
  yield* call(() => logout().catch(Logger.error));
  yield* call(tokenUtils.setAccessTokensToStorage, tokens);
  tokenUtils.setAccessTokens(tokens.oktaToken);
}

export function* enterApp() {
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
  // The login form blames the e-mail address or password for nearly every failure. If the back end is slow or down, a
  // banner says so.
  const isRefused =
    data?.errorDetails !== undefined ||
    (response && response.status < 500 && !isTurnedAway(failure));
  if (!isRefused) yield* call(showUnreachable, failure);
  request.onErrorCallback?.(failure);
}

export interface LoginOutcome {
  success: boolean;
  error_type?: string;
  message?: string;
  login_enable?: string;
}

export function trackLogin(outcome: LoginOutcome): void {
  tealium.trackEvent('login', { ...outcome });
}
