import { type AxiosResponse, isAxiosError } from 'axios';
import { getDateISOStringWithoutTimezoneWithMill } from '@/core/dates/dateTexts';
import type { RequestRecord } from '@/core/telemetry/logCollector';

export interface SentRequest {
  path: string;
  requestId: string;
  headers: Record<string, unknown>;
  timestamp: string;
}

/** The log collector's record of a successful request, without its `query` and the bodies. */
export function successRecord(sent: SentRequest, response: AxiosResponse): RequestRecord {
  return {
    ...record(sent),
    logType: 'request',
    message: `Successfully received response for "${sent.path}"`,
    severity: 'LOW',
    responseData: {
      responseHeaders: headersText(response.headers, 'set-cookie'),
      responseReceivedTime: getDateISOStringWithoutTimezoneWithMill(new Date()),
      statusCode: JSON.stringify(response.status),
    },
  };
}

export function failureRecord(
  sent: SentRequest,
  error: Error | string,
  severity: RequestRecord['severity'],
): RequestRecord {
  const isText = typeof error === 'string';
  return {
    ...record(sent),
    logType: 'requestWithError',
    message: `Received an error for "${sent.path}"`,
    severity,
    responseData: {
      responseHeaders: JSON.stringify(''),
      // Don't serialise the whole error: an Axios error also contains the request with its token.
      responseBody: JSON.stringify(
        isText ? error : { message: error.message, name: error.name, stack: error.stack },
      ),
      responseReceivedTime: getDateISOStringWithoutTimezoneWithMill(new Date()),
      statusCode: isText ? undefined : statusCode(error),
    },
  };
}

function statusCode(error: Error): string {
  return String((isAxiosError(error) && error.response?.status) || '');
}

function record({ requestId, headers, timestamp }: SentRequest) {
  return {
    requestId,
    requestData: { requestHeaders: headersText(headers, 'authorization'), timestamp },
  };
}

/** The headers as JSON, without the secret one. Skips objects: those are Axios's groups of defaults, like `common`. */
function headersText(headers: object, secret: string): string {
  const shown = Object.entries(headers).filter(
    ([name, value]) => name.toLowerCase() !== secret && typeof value !== 'object',
  );
  return JSON.stringify(Object.fromEntries(shown));
}
