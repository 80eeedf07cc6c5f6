import { isAxiosError } from 'axios';
import type { HttpMethod } from '@/platform/performanceMetrics/types';
import { retryAfterBackground } from './retryAfterBackground';
import { TIMEOUT } from './timeout';

/** Requests that issue or revoke tokens. None waits for a renewal, and a 401 is about a password or a refresh token. */
const TOKEN_SERVICE_PATHS = ['/login/r1', '/accessToken', '/token', 'revokeToken'];

/** The token that the clients send: undefined until the first one is set, empty after a sign-out. */
let accessToken: string | undefined;
let signOuts = 0;

/**
 * Renews a token that is about to expire, or that a back end has refused. Returns undefined if the request needn't
 * wait, and never rejects.
 */
type Renew = (reason?: { isTurnedDown: boolean }) => Promise<void> | undefined;

let renew: Renew | undefined;

/** Called by the session (`app/session`), which knows how to renew a token. */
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

/** Returns a function that tells whether the member has signed out since. Thunks need it too: no sign-out ends them. */
export function watchSignOut(): () => boolean {
  const begun = signOuts;
  return () => signOuts !== begun;
}

function isUnauthorized(error: unknown): boolean {
  return isAxiosError(error) && error.response?.status === 401;
}

/** Ties one request, with its retries, to the member who is signed in now. */
export function followRequest(method: HttpMethod, path: string) {
  const isAboutTokens = TOKEN_SERVICE_PATHS.includes(path);
  const hasSignedOut = watchSignOut();
  /** The clients' token when the request was sent. The retry after a 401 doesn't change it. */
  let carried = accessToken;

  return {
    /** Retries once with a new token after a 401: the old one may still have been valid by the phone's clock. */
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

    /** True if the request's member has signed out: the failure doesn't concern whoever sees the login form now. */
    concernsNobody: (error: unknown) => hasSignedOut() || (carried === '' && isUnauthorized(error)),
  };
}
