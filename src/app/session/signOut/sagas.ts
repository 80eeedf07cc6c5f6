/*
 * Asks the back end to revoke the stored access token when the trigger action arrives. Without
 * stored tokens no request is sent.
 */
import { call } from 'typed-redux-saga';
import { authenticationAPI } from '@/app/session/tokens/authenticationAPI';
import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { latest } from '@/core/store/listeners';
import { Logger } from '@/core/telemetry/Logger';
import { LOGOUT_REVOKE_TOKEN } from './actions';

/** The sign-out runs at the same time, and must not cancel the revocation. */
export function* listenForRevokeToken() {
  yield* latest(LOGOUT_REVOKE_TOKEN.TRIGGER, revokeToken, { survivesSignOut: true });
}

export function* revokeToken() {
  try {
    const tokens = yield* call(tokenUtils.getAccessTokensFromStorage);
    if (tokens) yield* call(authenticationAPI.revokeToken, tokens);
  } catch (failure) {
    // A failed read of the tokens ends here, so it can't bring down the listener.
    Logger.log(failure);
  }
}
