import { isAxiosError } from 'axios';
import type { HttpMethod } from '@/platform/performanceMetrics/types';
import { retryAfterBackground } from './retryAfterBackground';
import { TIMEOUT } from './timeout';

/** They bring tokens or end them, and wait for none. Their 401 is about a password or a refresh token. */
const TOKEN_SERVICE_PATHS = ['/login/r1', '/accessToken', '/token', 'revokeToken'];

/** What the clients carry: undefined until the first sign-in, empty after a sign-out. */
let accessToken: string | undefined;
let signOuts = 0;

/**
 * Renews a token that is about to end, or that a back end has turned down. Gives nothing where the request needn't wait,
 * and never rejects.
 */
type Renew = (reason?: { isTurnedDown: boolean }) => Promise<void> | undefined;

let renew: Renew | undefined;

/** The session hands over how the clients come by a new token. */
export function connectRenewal(renewal: Renew): void {
  renew = renewal;
}

export function noteAccessToken(token: string): void {
  accessToken = token;
  if (!token) noteSignOut();
}

export function noteSignOut(): void {
  signOuts += 1;
}

/** Tells later whether the member of this moment has left. For command functions too, which no sign-out ends. */
export function watchSignOut(): () => boolean {
  const begun = signOuts;
  return () => signOuts !== begun;
}

function isUnauthorized(error: unknown): boolean {
  return isAxiosError(error) && error.response?.status === 401;
}

/** Follows one request of the member who is signed in at this moment. */
export function followRequest(method: HttpMethod, path: string) {
  const isAboutTokens = TOKEN_SERVICE_PATHS.includes(path);
  const hasSignedOut = watchSignOut();
  /** What the clients carried when it last left. */
  let carried = accessToken;

  return {
    /** A back end may turn down a token that the phone's clock thinks good: the request gets one more try. */
    async send<Answer>(attempt: () => Promise<Answer>): Promise<Answer> {
      const tryWithFreshToken = async () => {
        const renewal = accessToken && !isAboutTokens && renew?.();
        if (renewal) await renewal;
        // One member's request must never leave with the token of the next.
        if (hasSignedOut()) throw TIMEOUT;
        carried = accessToken;
        return attempt();
      };
      try {
        return await (method === 'GET'
          ? retryAfterBackground(tryWithFreshToken, hasSignedOut)
          : tryWithFreshToken());
      } catch (error) {
        if (!carried || !isUnauthorized(error) || isAboutTokens) throw error;
        if (accessToken === carried) await renew?.({ isTurnedDown: true });
        if (accessToken === carried || hasSignedOut()) throw error;
        return attempt();
      }
    },

    /** Its member has signed out, and whoever looks at the login form has nothing to do with the failure. */
    concernsNobody: (error: unknown) => hasSignedOut() || (carried === '' && isUnauthorized(error)),
  };
}
