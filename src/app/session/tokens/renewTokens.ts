import type { ProfileSlice } from '@/app/member/profile/reducer';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { keychain } from '@/app/session/keychain/keychain';
import { TOKEN_LOGIN } from '@/app/session/signIn/actions';
import { logOut } from '@/app/session/signOut/logOut';
import { eAPI } from '@/core/http/clients';
import { storeAccess } from '@/core/store/storeAccess';
import { Logger, LoggerEvents } from '@/core/telemetry/Logger';
import { isLoginPage } from '@/ui/navigation/isLoginPage';
import { authenticationAPI } from './authenticationAPI';
import {
  type AccessTokens,
  type IssuedTokens,
  isExpiredRefreshTokenError,
  logout,
  tokenUtils,
} from './tokenUtils';

/** The pause after a failed renewal, so that a burst of requests causes no burst of renewals. */
export const RENEWAL_PAUSE_MS = 3000;

const renewals = new WeakMap<AccessTokens, Promise<void>>();
const failureTimes = new WeakMap<AccessTokens, number>();
/** New tokens that, by the phone's clock, have already expired or soon will: that clock is ahead. */
const endUnknown = new WeakSet<AccessTokens>();

/**
 * True if the tokens expire soon by the phone's clock. If that clock is known to be ahead, they are only renewed once a
 * back end rejects them.
 */
export function areTokensDue(tokens: AccessTokens): boolean {
  return tokenUtils.isTokenNearExpiring(tokens) && !endUnknown.has(tokens);
}

/**
 * Refreshes the tokens. Calls for the same tokens share one renewal. Only a refusal ends the session: after any other
 * failure the tokens stay, and a later call retries.
 */
export function renewTokens(tokens: AccessTokens): Promise<void> {
  // `Math.abs`, because the phone's clock may have been set back since the failure.
  const sinceFailureMs = Math.abs(Date.now() - (failureTimes.get(tokens) ?? -Infinity));
  if (sinceFailureMs < RENEWAL_PAUSE_MS) return Promise.resolve();
  const renewal = renewals.get(tokens) ?? renew(tokens);
  renewals.set(tokens, renewal);
  return renewal;
}

/**
 * The HTTP clients call this before a request and after a 401, by way of `connectRenewal`. Returns undefined if the
 * request needn't wait.
 */
export function renewForRequest({ isTurnedDown } = { isTurnedDown: false }) {
  const tokens = tokenUtils.knownTokens;
  if (!tokens?.refreshToken || !(isTurnedDown || areTokensDue(tokens))) return undefined;
  const renewal = renewTokens(tokens);
  // After a failed renewal, requests don't wait for the next one, unless a back end has rejected the token.
  return isTurnedDown || !failureTimes.has(tokens) ? renewal : undefined;
}

/** Lets a member retry at once after a failed renewal. */
export function endRenewalPause(): void {
  const tokens = tokenUtils.knownTokens;
  if (tokens) failureTimes.delete(tokens);
}

async function renew(tokens: AccessTokens): Promise<void> {
  const { data, error } = await authenticationAPI.refreshTokens(tokens);
  if (data !== undefined && (await keep(tokens, data))) {
    // If start-up has ended at the login form, the clients carry no token and get none: another member may use the
    // form.
    if (eAPI.baseQueryParams.access_token) tokenUtils.setAccessTokens(data.oktaToken);
    const renewed = tokenUtils.knownTokens;
    if (renewed && tokenUtils.isTokenNearExpiring(renewed)) endUnknown.add(renewed);
    Logger.manualSplunkLog({
      message: 'The tokens were renewed',
      severity: 'NORMAL',
      extraData: { userId: getCurrentUser(storeAccess.getState() as ProfileSlice)?.userId },
    });
    return;
  }
  // The member signed out in the meantime, so the response no longer matters.
  if (tokenUtils.knownTokens !== tokens) return;
  if (isExpiredRefreshTokenError(error)) {
    await signOutAfterRefusal();
    return;
  }
  failureTimes.set(tokens, Date.now());
  renewals.delete(tokens);
}

/** Stores the renewed tokens. Returns false if they can't be read, or the member has signed out meanwhile. */
function keep(previous: AccessTokens, tokens: IssuedTokens): Promise<boolean> {
  return tokenUtils.replaceAccessTokens(previous, tokens).catch((unreadable) => {
    Logger.error(unreadable);
    return false;
  });
}

async function signOutAfterRefusal(): Promise<void> {
  if (isLoginPage() && !eAPI.baseQueryParams.access_token) {
    // Start-up has stopped waiting for this renewal, and a member may be signing in by now. Remove only the tokens.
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
