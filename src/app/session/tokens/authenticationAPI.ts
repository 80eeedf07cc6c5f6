import axios, { isAxiosError } from 'axios';
import { environmentConfig } from '@/core/configuration/environmentConfig';
import { API, type ApiError, type ApiResult } from '@/core/http/API';
import { eAPI, NO_STORE } from '@/core/http/clients';
import { type ErrorBody, isUnanswered, NETWORK_ERROR } from '@/core/http/errors';
import { optional, page, record, text, withFallback } from '@/core/http/shapes';
import type { ParsedForm } from './htmlOktaFormParser';
import type { IssuedTokens } from './tokenUtils';

/** How the token service words a refusal. */
export interface BackendErrorBody extends ErrorBody {
  /** "Authentication failed" or "LOCKED_OUT" */
  errorMessage?: string;
  error?: string;
}

/** True if a firewall or gateway has responded instead of the token service. That says nothing about the password. */
export function isTurnedAway(failure: unknown): boolean {
  const response = isAxiosError<BackendErrorBody>(failure) ? failure.response : undefined;
  if (!response || response.data?.errorMessage || response.data?.errorDetails) return false;
  return isUnanswered(failure) || [403, 429].includes(response.status);
}

/** Has both `data` and `error` only if the identity provider refuses: its code, and an error to show. */
export interface SignInResult {
  data?: Partial<IssuedTokens> & BackendErrorBody;
  status?: number;
  error?: ApiError | Error;
}

/** The token service may also refuse with a 2xx status. */
const refusalInAnswer = optional(record({ errorDetails: optional(text) }));

/** Tokens, or the reason why there are none. */
const exchangeAnswer = record({
  oktaToken: optional(text),
  refreshToken: withFallback(text, ''),
  errorDetails: optional(text),
});

export class BaseOktaTokenAPI extends API {
  readonly api = axios.create({
    baseURL: environmentConfig.getVariable('EAPI_ROOT'),
    headers: {
      ...NO_STORE,
      'Content-Type': 'application/x-www-form-urlencoded',
      authorization: environmentConfig.getVariable('AUTHORIZATION'),
    },
  });

  setAccessToken(token: string): void {
    this.baseQueryParams = { access_token: token };
  }
}

export const baseOktaTokenAPI = new BaseOktaTokenAPI();

/**
 * Imports the parser on demand: it is large, and only a sign-in with a password needs it. In a browser it is fetched
 * over the network, which may fail.
 */
async function readPage(html: string): Promise<ParsedForm> {
  const { htmlOktaFormParser } = await import('./htmlOktaFormParser').catch(() => {
    throw new Error(NETWORK_ERROR);
  });
  return htmlOktaFormParser(html);
}

/** Signs members in and renews and revokes their tokens. No operation throws. */
class AuthenticationAPI {
  readonly login = async (userName: string, password: string): Promise<SignInResult> =>
    this.parseHTML(
      await eAPI.reading(page).post('/login/r1', { userName, password }, {}, { silent: true }),
    );

  /** The first response is an HTML page with a code, which is exchanged for the tokens. */
  readonly parseHTML = async (result: ApiResult): Promise<SignInResult> => {
    if (result.error) return result;
    const { data, status } = result;
    if (typeof data !== 'string') return { data: refusalInAnswer(data, '/login/r1'), status };
    try {
      const form = await readPage(data);
      if (form.error !== undefined) {
        return { data: { errorDetails: form.error }, error: new Error(form.errorDescription) };
      }
      const exchange = `state=${form.state}&code=${form.code}`;
      return await baseOktaTokenAPI.reading(exchangeAnswer).post('/accessToken', exchange);
    } catch (error) {
      return { error: error as Error };
    }
  };

  readonly refreshTokens = ({
    refreshToken,
  }: Pick<IssuedTokens, 'refreshToken'>): Promise<ApiResult<IssuedTokens>> =>
    eAPI
      // If the response has no new refresh token, keep the old one.
      .reading(record({ oktaToken: text, refreshToken: withFallback(text, refreshToken) }))
      .get('/token', { refresh_token: refreshToken }, { timeoutMs: 60_000, silent: true });

  readonly revokeToken = ({ oktaToken }: Pick<IssuedTokens, 'oktaToken'>): Promise<ApiResult> =>
    eAPI.post('revokeToken', { accessToken: oktaToken }, {}, { silent: true });
}

export const authenticationAPI = new AuthenticationAPI();
