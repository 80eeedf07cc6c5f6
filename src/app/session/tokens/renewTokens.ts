import { Logger } from '@/core/telemetry/Logger';
import { authenticationAPI } from './authenticationAPI';
import { type AccessTokens, type IssuedTokens, tokenUtils } from './tokenUtils';

interface Renewal {
  tokens: AccessTokens;
  /** For the log. */
  userId: string | undefined;
  /** Ends the sign-in. Runs once, however many wait for the renewal. */
  onRefused: () => void | Promise<void>;
}

const renewals = new WeakMap<AccessTokens, Promise<boolean>>();

/** Whoever finds the same tokens near their end shares one renewal. Answers false when it ended the sign-in. */
export function renewTokens(request: Renewal): Promise<boolean> {
  const renewal = renewals.get(request.tokens) ?? renew(request);
  renewals.set(request.tokens, renewal);
  return renewal;
}

async function renew({ tokens, userId, onRefused }: Renewal): Promise<boolean> {
  const { data } = await authenticationAPI.refreshTokens(tokens);
  if (data !== undefined && (await keep(tokens, data))) {
    tokenUtils.setAccessTokens(data.oktaToken);
    Logger.manualSplunkLog({
      message: 'The tokens were renewed',
      severity: 'NORMAL',
      extraData: { userId },
    });
    return true;
  }
  // The member signed out in the meantime: the answer is about nobody any more.
  if (tokenUtils.knownTokens !== tokens) return true;
  await onRefused();
  return false;
}

/** An answer without a readable token is as good as a refusal. */
function keep(previous: AccessTokens, tokens: IssuedTokens): Promise<boolean> {
  return tokenUtils.replaceAccessTokens(previous, tokens).catch((unreadable) => {
    Logger.error(unreadable);
    return false;
  });
}
