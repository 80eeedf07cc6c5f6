import { isAxiosError } from 'axios';
import type { HttpMethod } from '@/platform/performanceMetrics/types';
import { loadPastAbsence } from './loadPastAbsence';

/** Their 401 is about a password or a refresh token, and no new access token would change it. */
const TOKEN_SERVICE_PATHS = ['/login/r1', '/accessToken', '/token', 'revokeToken'];

/** What the clients carry: undefined until the first sign-in, empty after a sign-out. */
let accessToken: string | undefined;
let signOuts = 0;
let renew: (() => Promise<unknown>) | undefined;

/** The session hands over how the clients come by a new token; what it gives never rejects. */
export function connectRenewal(renewal: () => Promise<unknown>): void {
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

/** Follows one request that is about to leave, with the token that the clients carry at this moment. */
export function followRequest(method: HttpMethod, path: string) {
  const carried = accessToken;
  const hasSignedOut = watchSignOut();

  return {
    /** A back end may turn down a token that the phone's clock thinks good: the request gets one more try. */
    async send<Answer>(attempt: () => Promise<Answer>): Promise<Answer> {
      try {
        return await (method === 'GET' ? loadPastAbsence(attempt, hasSignedOut) : attempt());
      } catch (error) {
        if (!carried || !isUnauthorized(error) || TOKEN_SERVICE_PATHS.includes(path)) throw error;
        if (accessToken === carried) await renew?.();
        // One member's request must never leave with the token of the next.
        if (accessToken === carried || hasSignedOut()) throw error;
        return attempt();
      }
    },

    /** Its member has signed out, and whoever looks at the login form has nothing to do with the failure. */
    concernsNobody: (error: unknown) => hasSignedOut() || (carried === '' && isUnauthorized(error)),
  };
}
