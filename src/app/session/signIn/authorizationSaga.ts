import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { renewBiometricCredentials } from '@/app/session/keychain/renewBiometricCredentials';
import { refreshTokensIteration } from '@/app/session/tokens/refresh';
import { endRenewalPause } from '@/app/session/tokens/renewTokens';
import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { TIMEOUT } from '@/core/http/timeout';
import { every, USER_LOGOUT } from '@/core/store/listeners';
import { Logger } from '@/core/telemetry/Logger';
import { LOGIN, TOKEN_LOGIN } from './actions';
import { loadMember } from './loadMember';
import { enterApp, signInAlone } from './sagas';
import { showUnreachable } from './showUnreachable';

/**
 * How long to wait for the token renewal: at start-up, the member sees only the splash screen meanwhile. On a stalled
 * connection the renewal itself takes a minute to time out.
 */
const RENEWAL_WAIT_MS = 20_000;

function* waitForRenewal() {
  let dueAt: number;
  do {
    dueAt = Date.now() + RENEWAL_WAIT_MS;
    yield* delay(RENEWAL_WAIT_MS);
    // If the timer ends much too late, the phone had suspended the app while the member was in another one: wait again.
  } while (Date.now() > dueAt + 1000);
  return true;
}

/** Signs in with the stored tokens. Returns null if there are none or the member can't be loaded. */
export function* authorizationSaga() {
  try {
    // After a long pause the tokens have to be renewed first. If a renewal is already running, this waits for it.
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

export function* listenForTokenLogin() {
  yield* every(TOKEN_LOGIN.TRIGGER, () => signInAlone(resumeStart), { survivesSignOut: true });
}

/** Retries from the login form, for instance after a start-up without a connection. */
function* resumeStart() {
  yield* put(TOKEN_LOGIN.STARTED());
  endRenewalPause();
  const isSignedIn = yield* call(authorizationSaga);
  const user = yield* select(getCurrentUser);
  if (!isSignedIn || !user) {
    yield* put(LOGIN.FAILED());
    return;
  }
  // An earlier password sign-in may have failed before it stored the credentials for biometric sign-in.
  yield* call(renewBiometricCredentials, user.emailAddress);
  yield* call(enterApp);
}
