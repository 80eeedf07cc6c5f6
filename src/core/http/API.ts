import type { AxiosError, AxiosInstance, AxiosRequestConfig, AxiosResponse } from 'axios';
import {
  getDateISOStringWithoutTimezoneWithMill,
  getDateISOStringWithTimezone,
  getTimezoneOffsetInMinutes,
  getZeroDateISOString,
} from '@/core/dates/dateTexts';
import { Logger } from '@/core/telemetry/Logger';
import { deviceInfo, timeZoneName } from '@/platform/device/device';
import { getOperatingSystem } from '@/platform/operatingSystem/operatingSystem';
import type { HttpMethod } from '@/platform/performanceMetrics/types';
import { newUuid } from '@/platform/uuid/uuid';
import { type ErrorBody, isNotFound } from './errors';
import { handleError } from './handleError';
import { type Query, queryText } from './query';
import { failureRecord, type SentRequest, successRecord } from './requestRecords';
import { type Request, type SendOptions, sendRequest } from './sendRequest';
import { accepted, type Shape } from './shapes';
import { type TIMEOUT, USUAL_WAIT_MS } from './timeout';

export type ApiError = AxiosError<ErrorBody> | typeof TIMEOUT;

/** What every request resolves to: a failure is returned as `error`, not thrown. */
export type ApiResult<Data = unknown> =
  | { data: Data; status: number; error?: undefined }
  | { data?: undefined; status?: undefined; error: ApiError };

interface LoadOptions extends SendOptions {
  /** Sends the start of the phone's day as the timestamp, instead of the current time. */
  zeroTimestamp?: boolean;
  /** Sent as Accept-Language, "es-es". Later requests of the client keep it until one brings another. */
  language?: string;
}

type Silence = Pick<SendOptions, 'silent'>;
type StampedRequest = Request & LoadOptions;

const POST_TIMEOUT_MS = 62_000;

/** The Today screen tries to create these profiles at each mount. If they exist, the refusal isn't worth a record. */
const PATHS_WITHOUT_FAILURE_RECORD = [
  'motion-profile',
  'water-profile',
  'weight-profile',
  'v2/meal-profile',
];

/** These return 404 until the member has saved something. */
const PATHS_EMPTY_AT_FIRST = ['/user/journeyProfile/myWhy', '/healthprofile'];

/** The base of every back end's client: a subclass brings its HTTP client and a few settings. */
export abstract class API {
  abstract readonly api: AxiosInstance;
  /** Appended to every path. */
  readonly postFix: string = '';
  /** Sent with every request, ahead of its own parameters. */
  baseQueryParams: Query = {};
  readonly isWithTimestampHeader: boolean = false;
  readonly failureSeverity: 'HIGH' | 'CRITICAL' = 'HIGH';

  /** Returns the request methods that check the response against a shape: one that doesn't fit is a failure. */
  reading<Data>(shape: Shape<Data>) {
    const send = (request: StampedRequest) => this.doNetworkAction(request, shape);
    return {
      get: (path: string, query: Query = {}, options?: LoadOptions) =>
        send({ method: 'GET', path, query, ...options }),

      post: (path: string, data: unknown = {}, query: Query = {}, { silent }: Silence = {}) =>
        send({ method: 'POST', path, query, config: { data }, timeoutMs: POST_TIMEOUT_MS, silent }),

      put: (path: string, data: unknown = {}, query: Query = {}) =>
        send({ method: 'PUT', path, query, config: { data } }),

      patch: (path: string, data: unknown = {}, query: Query = {}, { silent }: Silence = {}) =>
        send({ method: 'PATCH', path, query, config: { data }, silent }),

      /** Pass a body as `config.data`. */
      delete: (
        path: string,
        config: AxiosRequestConfig = {},
        query: Query = {},
        { silent }: Silence = {},
      ) => send({ method: 'DELETE', path, query, config, silent }),
    };
  }

  // Without a shape, any JSON that isn't a refusal is accepted, and so is a plain text or an empty body.
  private readonly unread = this.reading(accepted);
  get = this.unread.get;
  post = this.unread.post;
  put = this.unread.put;
  patch = this.unread.patch;
  delete = this.unread.delete;

  getQuery(query: Query): string {
    return queryText({ ...this.baseQueryParams, ...query });
  }

  private async doNetworkAction<Data>(
    request: StampedRequest,
    shape: Shape<Data>,
  ): Promise<ApiResult<Data>> {
    const { path, config, timeoutMs = USUAL_WAIT_MS } = request;
    this.writeHeaders(request);
    // Don't set the ID on the client: requests overlap, and each has to send the ID of its own log record.
    const headers = { ...config?.headers, requestId: newUuid() };
    const sent: SentRequest = {
      path,
      requestId: headers.requestId,
      headers: { ...this.api.defaults.headers.common, ...this.api.defaults.headers, ...headers },
      timestamp: getDateISOStringWithoutTimezoneWithMill(new Date()),
    };

    const outcome = await sendRequest(
      this,
      { ...request, config: { ...config, headers }, timeoutMs },
      shape,
      // Written again before each attempt: other requests may have changed the client's headers meanwhile.
      () => this.writeHeaders(request),
    );
    return outcome.response
      ? this.handleResponse(outcome.response, sent)
      : this.handleError(outcome.error as ApiError, { ...request, silent: outcome.silent }, sent);
  }

  private writeHeaders({ zeroTimestamp, language }: StampedRequest): void {
    const { common } = this.api.defaults.headers;
    if (this.isWithTimestampHeader) {
      common['X-timestamp'] = getDateISOStringWithTimezone(new Date());
    }
    if (zeroTimestamp) common['X-timestamp'] = getZeroDateISOString();
    if (language) common['Accept-Language'] = language;
    common.deviceId = deviceInfo.uniqueId;
    common.version = deviceInfo.version;
    common.platform = getOperatingSystem();
    common['x-timezone-offset'] = String(-getTimezoneOffsetInMinutes());
    common['x-timezone'] = timeZoneName();
  }

  private handleResponse<Data>(response: AxiosResponse<Data>, sent: SentRequest): ApiResult<Data> {
    Logger.requestSplunkLog(successRecord(sent, response));
    return { data: response.data, status: response.status };
  }

  private handleError(
    error: ApiError,
    { method, path, silent }: Request,
    sent: SentRequest,
  ): ApiResult<never> {
    if (!PATHS_WITHOUT_FAILURE_RECORD.includes(path)) {
      Logger.requestSplunkLog(failureRecord(sent, error, this.failureSeverity));
    }
    handleError(error, path, silent || isNoFailure(method, path, error)).catch(Logger.error);
    return { error };
  }
}

/** True for an expected 404: the member hasn't saved anything there yet, or there is nothing left to delete. */
function isNoFailure(method: HttpMethod, path: string, error: ApiError): boolean {
  return isNotFound(error) && (method === 'DELETE' || PATHS_EMPTY_AT_FIRST.includes(path));
}
