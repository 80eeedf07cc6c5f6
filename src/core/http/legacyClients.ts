import type { AxiosInstance } from 'axios';
import { constants } from '@/core/configuration/constants';
import { crashlytics } from '@/core/telemetry/crashlytics';
import type { HttpMethod } from '@/platform/performanceMetrics/types';
import type { API, ApiError } from './API';
import { createCommerceClient, verdaloAPI, verdaloAPIv4 } from './clients';
import type { ErrorBody } from './errors';
import { handleError } from './handleError';
import { type Query, queryText } from './query';
import { sendMetric, startMetric } from './responseMetric';
import { timeout } from './timeout';

/** The body of the answer; after a failure its error, the body of the refusal, or nothing. */
export type LegacyAnswer<Data> = Data | ApiError | ErrorBody | undefined;

interface Request {
  method: HttpMethod;
  path: string;
  query: Query;
  body?: unknown;
  timeoutMs?: number;
  silent?: boolean;
}

/** The older base of clients: no common headers, no records, and the bare body as its answer. */
abstract class Api {
  abstract readonly api: AxiosInstance;
  readonly postFix: string = '';
  baseQueryParams: Query = {};

  /** Waits without limit unless told otherwise. */
  get<Data = unknown>(
    path: string,
    query: Query = {},
    timeoutMs?: number,
    silent?: boolean,
  ): Promise<LegacyAnswer<Data>> {
    return this.send({ method: 'GET', path, query, timeoutMs, silent });
  }

  post<Data = unknown>(
    path: string,
    body: unknown = {},
    query: Query = {},
    silent?: boolean,
  ): Promise<LegacyAnswer<Data>> {
    return this.send({ method: 'POST', path, query, body, silent });
  }

  put<Data = unknown>(
    path: string,
    body: unknown = {},
    query: Query = {},
  ): Promise<LegacyAnswer<Data>> {
    return this.send({ method: 'PUT', path, query, body });
  }

  delete<Data = unknown>(
    path: string,
    body: unknown = {},
    query: Query = {},
  ): Promise<LegacyAnswer<Data>> {
    return this.send({ method: 'DELETE', path, query, body });
  }

  getQuery(query: Query): string {
    return queryText({ ...this.baseQueryParams, ...query });
  }

  private async send<Data>(request: Request): Promise<LegacyAnswer<Data>> {
    const { method, path, query, body, timeoutMs, silent } = request;
    const metric = startMetric(path, method);
    crashlytics.log(`${method}: ${path}${this.postFix}`);
    const url = `${path}${this.postFix}?${this.getQuery(query)}`;
    try {
      const answer = this.api.request<Data>({ method, url, data: body });
      const response = await (timeoutMs ? timeout(answer, timeoutMs) : answer);
      sendMetric(response, metric);
      return response.data;
    } catch (error) {
      return handleError(error as ApiError, path, silent);
    }
  }
}

class EApi extends Api {
  readonly api = createCommerceClient();

  setAccessToken(token: string): void {
    this.baseQueryParams = { access_token: token };
  }
}

/** The recipe client for callers that want the bare body, or nothing after a failure. */
class Verdalo {
  get userId(): string | number | undefined {
    return verdaloAPI.userId;
  }

  setUserId(): Promise<void> {
    return verdaloAPI.setUserId();
  }

  async get<Data = unknown>(...request: Parameters<API['get']>): Promise<Data | undefined> {
    return (await verdaloAPI.get<Data>(...request)).data;
  }

  async post<Data = unknown>(...request: Parameters<API['post']>): Promise<Data | undefined> {
    return (await verdaloAPI.post<Data>(...request)).data;
  }

  async put<Data = unknown>(...request: Parameters<API['put']>): Promise<Data | undefined> {
    return (await verdaloAPI.put<Data>(...request)).data;
  }

  async delete<Data = unknown>(...request: Parameters<API['delete']>): Promise<Data | undefined> {
    return (await verdaloAPI.delete<Data>(...request)).data;
  }
}

export const legacyEAPI = new EApi();
export const legacyVerdaloAPI = new Verdalo();

export const VerdaloV4 = {
  async get<Data = unknown>(...request: Parameters<API['get']>): Promise<Data | undefined> {
    return (await verdaloAPIv4.get<Data>(...request)).data;
  },
};

interface ListPosition {
  offset?: number;
  limit?: number;
}

/** The page, counted from one, on which the item at `offset` stands. */
export function getPage({ offset, limit }: ListPosition = {}): number {
  return Math.floor((offset || 0) / (limit || constants.PAGE_SIZE)) + 1;
}
