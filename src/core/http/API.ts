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

/** What every request comes to; no request throws. */
export type ApiResult<Data = unknown> =
  | { data: Data; status: number; error?: undefined }
  | { data?: undefined; status?: undefined; error: ApiError };

interface LoadOptions extends SendOptions {
  /** Stamps the request with the start of the phone's day in place of the present moment. */
  zeroTimestamp?: boolean;
  /** "es-es". The client keeps to it until it is given another. */
  language?: string;
}

type Silence = Pick<SendOptions, 'silent'>;
type StampedRequest = Request & LoadOptions;

const POST_TIMEOUT_MS = 62_000;

/** Today tries to create these profiles at each start. That they exist already is no fault to record. */
const PATHS_WITHOUT_FAILURE_RECORD = [
  'motion-profile',
  'water-profile',
  'weight-profile',
  'v2/meal-profile',
];

/** Where nothing is found before the member's first save. */
const PATHS_EMPTY_AT_FIRST = ['/user/journeyProfile/myWhy', '/healthprofile'];

/** The base of every back end's client: a subclass brings its HTTP client and a few settings. */
export abstract class API {
  abstract readonly api: AxiosInstance;
  /** Ends every path. */
  readonly postFix: string = '';
  /** Sent with every request, ahead of its own parameters. */
  baseQueryParams: Query = {};
  readonly isWithTimestampHeader: boolean = false;
  readonly failureSeverity: 'HIGH' | 'CRITICAL' = 'HIGH';

  /** The requests whose answers are unpacked: one that doesn't fit the shape is a failure. */
  reading<Data>(shape: Shape<Data>) {
    const send = (request: StampedRequest) => this.doNetworkAction(request, shape);
    return {
      get: (path: string, query: Query = {}, options?: LoadOptions) =>
        send({ method: 'GET', path, query, ...options }),

      post: (path: string, data: unknown = {}, query: Query = {}, { silent }: Silence = {}) =>
        send({ method: 'POST', path, query, config: { data }, timeoutMs: POST_TIMEOUT_MS, silent }),

      /** Never silent. */
      put: (path: string, data: unknown = {}, query: Query = {}) =>
        send({ method: 'PUT', path, query, config: { data } }),

      patch: (path: string, data: unknown = {}, query: Query = {}, { silent }: Silence = {}) =>
        send({ method: 'PATCH', path, query, config: { data }, silent }),

      /** A body travels as the `data` of `config`. */
      delete: (
        path: string,
        config: AxiosRequestConfig = {},
        query: Query = {},
        { silent }: Silence = {},
      ) => send({ method: 'DELETE', path, query, config, silent }),
    };
  }

  // For answers that are only looked at as a whole: any JSON but a refusal will do, a plain word, or no body at all.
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
    // Not on the client: requests overlap, and each has to send the identifier of its own record.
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
      // Again for a second try: other requests have written theirs meanwhile.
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

/** What a member has never saved can't be found, and what isn't found needs no deletion. */
function isNoFailure(method: HttpMethod, path: string, error: ApiError): boolean {
  return isNotFound(error) && (method === 'DELETE' || PATHS_EMPTY_AT_FIRST.includes(path));
}
