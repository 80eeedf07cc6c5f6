import { call, delay, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { keychain } from '@/app/session/keychain/keychain';
import { TOKEN_LOGIN } from '@/app/session/signIn/actions';
import { logOut } from '@/app/session/signOut/logOut';
import { detached } from '@/core/store/listeners';
import { storeAccess } from '@/core/store/storeAccess';
import { Logger, LoggerEvents } from '@/core/telemetry/Logger';
import { isLoginPage } from '@/ui/navigation/isLoginPage';
import { areTokensDue, renewTokens } from './renewTokens';
import { logout, tokenUtils } from './tokenUtils';

export const REFRESH_TOKEN_CHECK_PERIOD = 30_000;

/** Checks once, so that the start finds fresh tokens, and then for as long as the app runs. */
export function* refreshTokensSaga() {
  yield* call(refreshTokensIteration);
  yield* detached(listenForRefreshTokens, { survivesSignOut: true });
}

export function* listenForRefreshTokens() {
  while (true) {
    yield* delay(REFRESH_TOKEN_CHECK_PERIOD);
    // Whoever uses the login form has nothing to do with the tokens of a member who couldn't be loaded.
    if (!isLoginPage()) yield* call(refreshTokensIteration);
  }
}

export function* refreshTokensIteration() {
  try {
    const tokens = yield* call(tokenUtils.getAccessTokensFromStorage);
    if (!tokens) return;
    if (areTokensDue(tokens)) {
      const userId = (yield* select(getCurrentUser))?.userId;
      yield* call(renewTokens, { tokens, userId, onRefused: signOutAfterRefusal });
    } else {
      tokenUtils.setAccessTokens(tokens.oktaToken);
    }
  } catch (failure) {
    // The next round may find the phone's store readable again.
    Logger.error(failure);
  }
}

async function signOutAfterRefusal(): Promise<void> {
  if (isLoginPage()) {
    // The start has given up waiting for this, and a member may be signing in by now: only the tokens go.
    await logout().catch(Logger.error);
    storeAccess.dispatch(TOKEN_LOGIN.OFFERED(false));
    return;
  }
  Logger.manualSplunkLog({
    message: 'Logged out due to expired refresh token/ response err',
    severity: 'NORMAL',
  });
  await keychain.resetCredentials().catch(Logger.error);
  await logOut();
  Logger.fullAnalyticsLog(
    LoggerEvents.RefreshTokensIteration,
    'The user was logged out of the app due to expired refresh token.',
  );
}
