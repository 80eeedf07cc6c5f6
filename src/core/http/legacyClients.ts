import type { AxiosInstance } from 'axios';
import { createCommerceClient } from './clients';
import { handleError } from './handleError';
import { type Query, queryText } from './query';
import { type Request, type SendOptions, sendRequest } from './sendRequest';
import { accepted, type Shape } from './shapes';

/**
 * The older base class of clients. It sends no common headers, writes no log records, and returns the response body
 * alone. After a failure it returns the error, the body of the refusal, or undefined.
 */
abstract class Api {
  abstract readonly api: AxiosInstance;
  readonly postFix: string = '';
  baseQueryParams: Query = {};

  /** Checks the response against a shape. Returns undefined after a failure, so that no refusal passes for data. */
  reading<Data>(shape: Shape<Data>) {
    return {
      get: async (path: string, query: Query = {}, options?: SendOptions) =>
        (await this.send({ method: 'GET', path, query, ...options }, shape)).data,
    };
  }

  /** Without `timeoutMs`, an attempt may take up to `REQUEST_END_MS`. */
  get(path: string, query: Query = {}, options?: SendOptions) {
    return this.sendUnread({ method: 'GET', path, query, ...options });
  }

  post(path: string, data: unknown = {}, query: Query = {}, options?: SendOptions) {
    return this.sendUnread({ method: 'POST', path, query, config: { data }, ...options });
  }

  put(path: string, data: unknown = {}, query: Query = {}, options?: SendOptions) {
    return this.sendUnread({ method: 'PUT', path, query, config: { data }, ...options });
  }

  delete(path: string, data: unknown = {}, query: Query = {}) {
    return this.sendUnread({ method: 'DELETE', path, query, config: { data } });
  }

  getQuery(query: Query): string {
    return queryText({ ...this.baseQueryParams, ...query });
  }

  private async sendUnread(request: Request): Promise<unknown> {
    const { data, failure } = await this.send(request, accepted);
    return failure ?? data;
  }

  private async send<Data>(
    request: Request,
    shape: Shape<Data>,
  ): Promise<{ data?: Data; failure?: unknown }> {
    const outcome = await sendRequest(this, request, shape);
    if (outcome.response) return { data: outcome.response.data };
    return { failure: await handleError(outcome.error, request.path, outcome.silent) };
  }
}

class EApi extends Api {
  readonly api = createCommerceClient();

  setAccessToken(token: string): void {
    this.baseQueryParams = { access_token: token };
  }
}

export const legacyEAPI = new EApi();
