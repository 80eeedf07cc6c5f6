import { eAPI } from '@/core/http/clients';
import { Logger } from '@/core/telemetry/Logger';
import { authenticationAPI } from './authenticationAPI';
import {
  type AccessTokens,
  type IssuedTokens,
  isExpiredRefreshTokenError,
  tokenUtils,
} from './tokenUtils';

/** After a failure, so that a burst of actions is no burst of requests. */
export const RENEWAL_PAUSE_MS = 3000;

interface Renewal {
  tokens: AccessTokens;
  /** For the log. */
  userId: string | undefined;
  /** Ends the sign-in. Runs once, however many wait for the renewal. */
  onRefused: () => Promise<void>;
}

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
export function renewTokens(request: Renewal): Promise<void> {
  const { tokens } = request;
  // The phone's clock may have been put back since.
  const sinceFailureMs = Math.abs(Date.now() - (failureTimes.get(tokens) ?? -Infinity));
  if (sinceFailureMs < RENEWAL_PAUSE_MS) return Promise.resolve();
  const renewal = renewals.get(tokens) ?? renew(request);
  renewals.set(tokens, renewal);
  return renewal;
}

/** For a member who asks for another try. */
export function endRenewalPause(): void {
  const tokens = tokenUtils.knownTokens;
  if (tokens) failureTimes.delete(tokens);
}

export function hasRenewalFailed(tokens: AccessTokens): boolean {
  return failureTimes.has(tokens);
}

async function renew({ tokens, userId, onRefused }: Renewal): Promise<void> {
  const { data, error } = await authenticationAPI.refreshTokens(tokens);
  if (data !== undefined && (await keep(tokens, data))) {
    // The clients carry none where the start has ended at the sign-in form, which another member may use.
    if (eAPI.baseQueryParams.access_token) tokenUtils.setAccessTokens(data.oktaToken);
    const renewed = tokenUtils.knownTokens;
    if (renewed && tokenUtils.isTokenNearExpiring(renewed)) endUnknown.add(renewed);
    Logger.manualSplunkLog({
      message: 'The tokens were renewed',
      severity: 'NORMAL',
      extraData: { userId },
    });
    return;
  }
  // The member signed out in the meantime: the answer is about nobody any more.
  if (tokenUtils.knownTokens !== tokens) return;
  if (isExpiredRefreshTokenError(error)) {
    await onRefused();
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
