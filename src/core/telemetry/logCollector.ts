import { environmentConfig } from '@/core/configuration/environmentConfig';
import { hideSecrets } from './withoutSecrets';

export interface RequestRecord {
  logType: 'request' | 'requestWithError';
  message: string;
  severity: 'LOW' | 'HIGH' | 'CRITICAL';
  requestId: string;
  requestData: {
    /** JSON text, without any `Authorization` header. */
    requestHeaders: string;
    /** ISO date-time in UTC. */
    timestamp?: string;
  };
  responseData: {
    responseHeaders?: string;
    /** Failures only: JSON text of the error. */
    responseBody?: string;
    statusCode?: string;
    responseReceivedTime?: string;
  };
}

export interface ManualRecord {
  message: string;
  severity: 'NORMAL' | 'CRITICAL';
  loginType?: 'password' | 'biometric' | 'token';
  extraData?: Record<string, unknown>;
}

export interface CollectorAddress {
  authorizationKey: string | undefined;
  deviceInfo: { OS: string; uniqueId: string; version: string };
  source: string;
  sourceType: string;
}

export function requestLog(record: RequestRecord & CollectorAddress): void {
  const { requestData, responseData } = record;
  const sentTimeMs = Date.parse(requestData.timestamp ?? '');
  const receivedTimeMs = Date.parse(responseData.responseReceivedTime ?? '');
  send(record, sentTimeMs, {
    message: record.message,
    logType: record.logType,
    severity: record.severity,
    platform: platformOf(record),
    requestId: record.requestId,
    requestHeaders: requestData.requestHeaders,
    responseHeaders: responseData.responseHeaders,
    responseBody: responseData.responseBody,
    statusCode: responseData.statusCode,
    executionTime: {
      requestSentTime: requestData.timestamp,
      responseReceivedTime: responseData.responseReceivedTime,
      totalTime: receivedTimeMs - sentTimeMs,
    },
  });
}

export function manualLog(record: ManualRecord & CollectorAddress): void {
  send(record, Date.now(), {
    logType: 'manual',
    message: record.message,
    severity: record.severity,
    platform: platformOf(record),
    loginType: record.loginType,
    extraData: record.extraData,
  });
}

function platformOf({ deviceInfo }: CollectorAddress) {
  return { version: deviceInfo.version, deviceId: deviceInfo.uniqueId, OS: deviceInfo.OS };
}

/** A record that can't be sent is lost on purpose: reporting it would make the next record. */
function send(address: CollectorAddress, timeMs: number, event: Record<string, unknown>): void {
  post(address, timeMs, event).catch(() => undefined);
}

async function post(
  { authorizationKey, source, sourceType }: CollectorAddress,
  timeMs: number,
  event: Record<string, unknown>,
): Promise<void> {
  const root = environmentConfig.getVariable('LOG_COLLECTOR_ROOT');
  if (!root) return;
  await fetch(`${root}/services/collector/event`, {
    method: 'POST',
    headers: {
      Authorization: authorizationKey ?? '',
      Accept: 'application/json',
      'Content-Type': 'application/json',
    },
    // Hide secrets in every string: messages contain request paths and quote responses of the back ends.
    body: JSON.stringify({ time: timeMs, source, sourcetype: sourceType, event }, (_name, value) =>
      typeof value === 'string' ? hideSecrets(value) : value,
    ),
  });
}
