import type { AxiosInstance } from 'axios';
import { constants } from '@/core/configuration/constants';
import { crashlytics } from '@/core/telemetry/crashlytics';
import type { HttpMethod } from '@/platform/performanceMetrics/types';
import type { API } from './API';
import { createCommerceClient, verdaloAPI, verdaloAPIv4 } from './clients';
import { handleError } from './handleError';
import { followRequest } from './memberToken';
import { type Query, queryText } from './query';
import { readAnswer } from './readAnswer';
import { sendMetric, startMetric } from './responseMetric';
import { anything, type Shape } from './shapes';
import { REQUEST_END_MS, timeout } from './timeout';

interface Request {
  method: HttpMethod;
  path: string;
  query: Query;
  body?: unknown;
  timeoutMs?: number;
  silent?: boolean;
}

/**
 * The older base of clients: no common headers, no records, and the bare body as its answer;
 * after a failure its error, the body of the refusal, or nothing.
 */
abstract class Api {
  abstract readonly api: AxiosInstance;
  readonly postFix: string = '';
  baseQueryParams: Query = {};

  /** A load whose answer is unpacked: it gives nothing after a failure, so that no refusal passes for it. */
  reading<Data>(shape: Shape<Data>) {
    return {
      get: async (path: string, query: Query = {}, timeoutMs?: number, silent?: boolean) =>
        (await this.send({ method: 'GET', path, query, timeoutMs, silent }, shape)).data,
    };
  }

  /** Waits as long as any request may take, unless told otherwise. */
  get(path: string, query: Query = {}, timeoutMs?: number, silent?: boolean) {
    return this.sendUnread({ method: 'GET', path, query, timeoutMs, silent });
  }

  post(path: string, body: unknown = {}, query: Query = {}, silent?: boolean) {
    return this.sendUnread({ method: 'POST', path, query, body, silent });
  }

  put(path: string, body: unknown = {}, query: Query = {}, timeoutMs?: number) {
    return this.sendUnread({ method: 'PUT', path, query, body, timeoutMs });
  }

  delete(path: string, body: unknown = {}, query: Query = {}) {
    return this.sendUnread({ method: 'DELETE', path, query, body });
  }

  getQuery(query: Query): string {
    return queryText({ ...this.baseQueryParams, ...query });
  }

  private async sendUnread(request: Request): Promise<unknown> {
    const { data, failure } = await this.send(request, anything);
    return failure ?? data;
  }

  private async send<Data>(
    { method, path, query, body, timeoutMs, silent }: Request,
    shape: Shape<Data>,
  ): Promise<{ data?: Data; failure?: unknown }> {
    const metric = startMetric(this.api.defaults, `${path}${this.postFix}`, method);
    crashlytics.log(`${method}: ${path}${this.postFix}`);
    const attempt = () => {
      const url = `${path}${this.postFix}?${this.getQuery(query)}`;
      const answer = this.api
        .request({
          method,
          url,
          data: body,
          timeout: REQUEST_END_MS,
        })
        .then((response) => readAnswer(response, shape, path));
      return timeoutMs ? timeout(answer, timeoutMs) : answer;
    };
    const { send, concernsNobody } = followRequest(path);
    try {
      const response = await send(attempt);
      sendMetric(response, metric);
      return { data: response.data };
    } catch (error) {
      return { failure: await handleError(error, path, silent || concernsNobody(error)) };
    }
  }
}

class EApi extends Api {
  readonly api = createCommerceClient();

  setAccessToken(token: string): void {
    this.baseQueryParams = { access_token: token };
  }
}

/** A recipe client for callers that want the bare body, or nothing after a failure. */
class BareBodies {
  constructor(private readonly client: API) {}

  reading<Data>(shape: Shape<Data>) {
    const requests = this.client.reading(shape);
    return {
      get: async (...request: Parameters<API['get']>) => (await requests.get(...request)).data,
      post: async (...request: Parameters<API['post']>) => (await requests.post(...request)).data,
    };
  }

  async get(...request: Parameters<API['get']>) {
    return (await this.client.get(...request)).data;
  }

  async post(...request: Parameters<API['post']>) {
    return (await this.client.post(...request)).data;
  }

  async put(...request: Parameters<API['put']>) {
    return (await this.client.put(...request)).data;
  }

  async delete(...request: Parameters<API['delete']>) {
    return (await this.client.delete(...request)).data;
  }
}

class Verdalo extends BareBodies {
  get userId(): string | number | undefined {
    return verdaloAPI.userId;
  }

  setUserId(): Promise<void> {
    return verdaloAPI.setUserId();
  }
}

export const legacyEAPI = new EApi();
export const legacyVerdaloAPI = new Verdalo(verdaloAPI);
export const VerdaloV4 = new BareBodies(verdaloAPIv4);

interface ListPosition {
  offset?: number;
  limit?: number;
}

/** The page, counted from one, on which the item at `offset` stands. */
export function getPage({ offset, limit }: ListPosition = {}): number {
  return Math.floor((offset || 0) / (limit || constants.PAGE_SIZE)) + 1;
}
