import type { AxiosInstance, AxiosRequestConfig, AxiosResponse } from 'axios';
import { crashlytics } from '@/core/telemetry/crashlytics';
import type { HttpMethod } from '@/platform/performanceMetrics/types';
import { followRequest } from './memberToken';
import type { Query } from './query';
import { readAnswer } from './readAnswer';
import { sendMetric, startMetric } from './responseMetric';
import type { Shape } from './shapes';
import { REQUEST_END_MS, timeout } from './timeout';

interface Client {
  api: AxiosInstance;
  /** Appended to every path. */
  postFix: string;
  getQuery: (query: Query) => string;
}

export interface SendOptions {
  /** Without it, the time-out of the client applies. */
  timeoutMs?: number;
  /** Shows no banner if the request fails. */
  silent?: boolean;
}

export interface Request extends SendOptions {
  method: HttpMethod;
  path: string;
  query: Query;
  /** Body and further settings for the HTTP client. */
  config?: AxiosRequestConfig;
}

type Outcome<Data> =
  | { response: AxiosResponse<Data> }
  /** `silent` is also true if the member who sent the request has signed out meanwhile. */
  | { response?: undefined; error: unknown; silent: boolean };

/**
 * Sends a request for `API` and for the older clients. Retries it if its token was refused, and retries a GET that got
 * no response while the app was in the background. Waiting for a new token doesn't count towards the time-out.
 */
export async function sendRequest<Data>(
  client: Client,
  { method, path, query, config, timeoutMs, silent = false }: Request,
  shape: Shape<Data>,
  beforeEachTry?: () => void,
): Promise<Outcome<Data>> {
  const fullPath = `${path}${client.postFix}`;
  crashlytics.log(`${method}: ${fullPath}`);

  const attempt = async () => {
    const metric = startMetric(client.api.defaults, fullPath, method);
    beforeEachTry?.();
    const url = `${fullPath}?${client.getQuery(query)}`;
    const answer = client.api
      .request({ ...config, method, url, timeout: REQUEST_END_MS })
      .then((response) => readAnswer(response, shape, path));
    const response = await (timeoutMs ? timeout(answer, timeoutMs) : answer);
    sendMetric(response, metric);
    return response;
  };
  const { send, concernsNobody } = followRequest(method, path);
  try {
    return { response: await send(attempt) };
  } catch (error) {
    return { error, silent: silent || concernsNobody(error) };
  }
}
