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

/** After a failure, so that a burst of requests is no burst of renewals. */
export const RENEWAL_PAUSE_MS = 3000;

const renewals = new WeakMap<AccessTokens, Promise<void>>();
const failureTimes = new WeakMap<AccessTokens, number>();
/** They came with their end behind them, or near: the phone's clock is ahead. */
const endUnknown = new WeakSet<AccessTokens>();

/** Where the phone's clock can't tell, the back ends do: they turn down a token that has ended. */
export function areTokensDue(tokens: AccessTokens): boolean {
  return tokenUtils.isTokenNearExpiring(tokens) && !endUnknown.has(tokens);
}

/**
 * Whoever wants the same tokens renewed shares one renewal. Only a refusal ends the sign-in: after any other failure
 * the tokens stay, and a later call tries again.
 */
export function renewTokens(tokens: AccessTokens): Promise<void> {
  // The phone's clock may have been put back since.
  const sinceFailureMs = Math.abs(Date.now() - (failureTimes.get(tokens) ?? -Infinity));
  if (sinceFailureMs < RENEWAL_PAUSE_MS) return Promise.resolve();
  const renewal = renewals.get(tokens) ?? renew(tokens);
  renewals.set(tokens, renewal);
  return renewal;
}

/** For every request, by way of `connectRenewal`. */
export function renewForRequest({ isTurnedDown } = { isTurnedDown: false }) {
  const tokens = tokenUtils.knownTokens;
  if (!tokens?.refreshToken || !(isTurnedDown || areTokensDue(tokens))) return undefined;
  const renewal = renewTokens(tokens);
  // No request waits for a second try, unless a back end has found the token ended.
  return isTurnedDown || !failureTimes.has(tokens) ? renewal : undefined;
}

/** For a member who asks for another try. */
export function endRenewalPause(): void {
  const tokens = tokenUtils.knownTokens;
  if (tokens) failureTimes.delete(tokens);
}

async function renew(tokens: AccessTokens): Promise<void> {
  const { data, error } = await authenticationAPI.refreshTokens(tokens);
  if (data !== undefined && (await keep(tokens, data))) {
    // The clients carry none where the start has ended at the sign-in form, which another member may use.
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
  // The member signed out in the meantime: the answer is about nobody any more.
  if (tokenUtils.knownTokens !== tokens) return;
  if (isExpiredRefreshTokenError(error)) {
    await signOutAfterRefusal();
    return;
  }
  failureTimes.set(tokens, Date.now());
  renewals.delete(tokens);
}

/** An answer without a readable token is as good as none. */
function keep(previous: AccessTokens, tokens: IssuedTokens): Promise<boolean> {
  return tokenUtils.replaceAccessTokens(previous, tokens).catch((unreadable) => {
    Logger.error(unreadable);
    return false;
  });
}

async function signOutAfterRefusal(): Promise<void> {
  if (isLoginPage() && !eAPI.baseQueryParams.access_token) {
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
