import { call, delay } from 'typed-redux-saga';
import { connectRenewal } from '@/core/http/memberToken';
import { detached } from '@/core/store/listeners';
import { Logger } from '@/core/telemetry/Logger';
import { isLoginPage } from '@/ui/navigation/isLoginPage';
import { areTokensDue, renewForRequest, renewTokens } from './renewTokens';
import { tokenUtils } from './tokenUtils';

export const REFRESH_TOKEN_CHECK_PERIOD = 30_000;

/**
 * Refreshes the tokens at start-up if they have expired or soon will, and then keeps checking them for as long as the
 * app runs.
 */
export function* refreshTokensSaga() {
  connectRenewal(renewForRequest);
  yield* call(refreshTokensIteration);
  yield* detached(listenForRefreshTokens, { survivesSignOut: true });
}

export function* listenForRefreshTokens() {
  while (true) {
    yield* delay(REFRESH_TOKEN_CHECK_PERIOD);
    // At the login form, requests must not carry the stored tokens of a member who couldn't be loaded.
    if (!isLoginPage()) yield* call(refreshTokensIteration);
  }
}

export function* refreshTokensIteration() {
  try {
    const tokens = yield* call(tokenUtils.getAccessTokensFromStorage);
    if (!tokens) return;
    if (areTokensDue(tokens)) yield* call(renewTokens, tokens);
    else tokenUtils.setAccessTokens(tokens.oktaToken);
  } catch (failure) {
    // Keep checking: the phone's storage may be readable again next time.
    Logger.error(failure);
  }
}
