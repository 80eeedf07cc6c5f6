import { isAxiosError } from 'axios';
import { jwtDecode } from 'jwt-decode';
import {
  eAPI,
  healthyHabitsAPI,
  healthyProfileAPI,
  verdaloAPI,
  verdaloAPIv4,
} from '@/core/http/clients';
import { isMaintenanceError } from '@/core/http/errors';
import { legacyEAPI } from '@/core/http/legacyClients';
import { noteAccessToken } from '@/core/http/memberToken';
import { appStorage } from '@/core/storage/appStorage';
import { Logger } from '@/core/telemetry/Logger';
import { secureStore } from '@/platform/secureStore/secureStore';

/** What the token service issues. */
export interface IssuedTokens {
  /** The access token, a JSON Web Token. */
  oktaToken: string;
  refreshToken: string;
}

/** Stored on the phone, so that the member stays signed in after a restart. */
export interface AccessTokens extends IssuedTokens {
  /** When the access token expires, in milliseconds since 1970. */
  expiresAt: number;
}

/** With this status the token service refuses a refresh token that has expired. */
export const EXPIRED_REFRESH_TOKEN_ERROR_CODE = 400;
const REFUSAL_STATUSES = [EXPIRED_REFRESH_TOKEN_ERROR_CODE, 401];

const NEAR_EXPIRY_MS = 5 * 60_000;

class TokenUtils {
  readonly STORAGE_KEY = 'KELVORA::LOGGED_IN';

  /** Null when nobody is signed in, undefined until the phone's storage has been read. */
  private record: AccessTokens | null | undefined;
  private lastStep: Promise<unknown> = Promise.resolve();

  /** The tokens in memory, for callers that can't wait for the storage. */
  get knownTokens(): AccessTokens | null | undefined {
    return this.record;
  }

  readonly getAccessTokensFromStorage = (): Promise<AccessTokens | null> =>
    this.inTurn(async () => {
      if (this.record === undefined) this.record = await this.read();
      return this.record;
    });

  /** Adds `expiresAt` to the given tokens; rejects when their access token can't be read. */
  readonly setAccessTokensToStorage = async (tokens: IssuedTokens): Promise<void> => {
    const record = withExpiry(tokens);
    await this.inTurn(() => this.write(record));
  };

  /** Returns false, and stores nothing, if `previous` is no longer the record: the member signed out meanwhile. */
  readonly replaceAccessTokens = async (
    previous: AccessTokens,
    tokens: IssuedTokens,
  ): Promise<boolean> => {
    const record = withExpiry(tokens);
    return this.inTurn(async () => {
      if (this.record !== previous) return false;
      await this.write(record);
      return true;
    });
  };

  /** Takes over tokens that another browser tab has renewed. Returns false if somebody has signed in or out there. */
  readonly takeOver = (text: string | null): boolean => {
    // The storage hasn't been read yet, so there is nothing to replace.
    if (this.record === undefined) return true;
    if (!text || !this.record) return !text && !this.record;
    const record: AccessTokens = JSON.parse(text);
    this.record = record;
    this.setAccessTokens(record.oktaToken);
    return true;
  };

  readonly removeAccessTokensFromStorage = (): Promise<void> =>
    this.inTurn(async () => {
      try {
        await secureStore.removeItem(this.STORAGE_KEY);
        await appStorage.removeItem(this.STORAGE_KEY);
      } finally {
        this.record = null;
      }
    });

  isTokenNearExpiring({ refreshToken, expiresAt }: AccessTokens): boolean {
    return Boolean(refreshToken) && Date.now() + NEAR_EXPIRY_MS > (expiresAt ?? Infinity);
  }

  /** Hands the token to the back ends' HTTP clients; an empty string removes it. */
  readonly setAccessTokens = (accessToken: string): void => {
    if (eAPI.baseQueryParams.access_token === accessToken) return;
    const clients = [
      legacyEAPI,
      healthyHabitsAPI,
      healthyProfileAPI,
      eAPI,
      verdaloAPI,
      verdaloAPIv4,
    ];
    for (const client of clients) client.setAccessToken(accessToken);
    noteAccessToken(accessToken);
    if (accessToken) verdaloAPI.setUserId().catch(Logger.error);
  };

  /**
   * Runs one step at a time, so that a removal also removes tokens that were still being written when it was called.
   */
  private inTurn<Result>(step: () => Promise<Result>): Promise<Result> {
    const result = this.lastStep.then(step);
    this.lastStep = result.catch(() => undefined);
    return result;
  }

  private async read(): Promise<AccessTokens | null> {
    const [secured, plain] = await Promise.all([
      secureStore.getItem(this.STORAGE_KEY),
      // A phone whose storage is full may fail to read its settings, and still have the tokens in its secure store.
      appStorage.getItem(this.STORAGE_KEY).catch(Logger.error),
    ]);
    if (plain) await this.moveToSecureStore(secured || plain).catch(Logger.error);
    const text = secured || plain;
    return text ? JSON.parse(text) || null : null;
  }

  /** Earlier versions stored the record unencrypted among the settings, readable in a copy of the phone's files. */
  private async moveToSecureStore(text: string): Promise<void> {
    await secureStore.setItem(this.STORAGE_KEY, text);
    await appStorage.removeItem(this.STORAGE_KEY);
  }

  /** Tokens that the phone fails to store still work until the app restarts. */
  private async write(record: AccessTokens): Promise<void> {
    await secureStore
      .setItem(this.STORAGE_KEY, JSON.stringify(record))
      .catch((failure) => Logger.error(failure));
    this.record = record;
  }
}

function withExpiry(tokens: IssuedTokens): AccessTokens {
  const { exp } = jwtDecode<{ exp: number }>(tokens.oktaToken);
  return Object.assign(tokens, { expiresAt: exp * 1000 });
}

export const tokenUtils = new TokenUtils();

/** Only forgets the stored tokens; `logOut` is the whole sign-out. */
export function logout(): Promise<void> {
  return tokenUtils.removeAccessTokensFromStorage();
}

/** True if the token service has refused the refresh token. Maintenance is no refusal, and may come with any status. */
export function isExpiredRefreshTokenError(error: unknown): boolean {
  if (!isAxiosError(error) || !error.response || isMaintenanceError(error)) return false;
  const { status, data } = error.response;
  if (status !== 200) return REFUSAL_STATUSES.includes(status);
  return REFUSAL_STATUSES.includes(Number(data?.errorCode)) || data?.error === 'invalid_grant';
}
