import axios, { type AxiosError, type AxiosResponse, isAxiosError } from 'axios';
import { isProd } from '@/core/configuration/isProd';
import { MaintenanceMessageContent } from '@/core/overlays/MaintenanceMessageContent';
import { Message } from '@/core/overlays/Message';
import { crashlytics } from '@/core/telemetry/crashlytics';
import type { HttpMethod } from '@/platform/performanceMetrics/types';
import {
  DUPLICATE_UID,
  ERROR_OFFLINE,
  ERROR_REQUEST,
  ERROR_UNKNOWN,
  type ErrorBody,
  getMaintenanceErrorMessage,
  isMaintenanceError,
  isNetworkError,
} from './errors';
import { NetworkUtils } from './NetworkUtils';
import { sendMetric, startMetric } from './responseMetric';

/**
 * Reports a failed request and shows the member a banner, unless `silent`. Maintenance shows in any case.
 * Returns what `legacyEAPI.get` and the like return after a failure.
 */
export async function handleError<Failure>(
  error: Failure,
  path: string,
  silent = false,
): Promise<Failure | ErrorBody | undefined> {
  const failure = isAxiosError<ErrorBody>(error) ? error : undefined;
  const response = failure?.response;
  const body = response?.data;
  const showBanner = (text: string) => {
    if (!silent) Message.showAlert(text);
  };

  if (error instanceof Error) crashlytics.logError(error);
  if (response) reportRefusal(response);

  // Wait a tick: sagas show a general text for the same failure, and this one says more, so it has to come last.
  if (response || isNetworkError(error)) await nextTurn();

  if (isMaintenanceError(error)) {
    MaintenanceMessageContent.show(getMaintenanceErrorMessage(error) || undefined);
    return error;
  }
  if (isNetworkError(error)) {
    showBanner((await NetworkUtils.isNetworkAvailable()) ? ERROR_UNKNOWN : ERROR_OFFLINE);
    return error;
  }
  if (!isProd()) {
    showBanner(diagnosticText(failure));
    return body;
  }
  // The account forms tell the member themselves that the e-mail address is taken.
  if (path === 'user' && body?.errorDetails?.includes(DUPLICATE_UID)) return body;
  if (path === 'user/US/credits') return body;
  showBanner(ERROR_REQUEST);
  return body || error;
}

function reportRefusal(response: AxiosResponse): void {
  const { method = '' } = response.config;
  sendMetric(response, startMetric(response.config, '', method.toUpperCase() as HttpMethod));
}

function nextTurn(): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve));
}

/** What testers see: the fields of the response body, and the URL without its query, which contains the token. */
function diagnosticText(failure: AxiosError<ErrorBody> | undefined): string {
  const entries: string[] = [];
  if (failure?.config) {
    const [address] = axios.getUri(failure.config).split('?');
    entries.push(`==ProdError==\n${ERROR_REQUEST}\n`, `== URL ==\n${address}`);
  }
  for (const [name, value] of Object.entries(failure?.response?.data ?? {})) {
    entries.push(`== ${name} ==\n${value}`);
  }
  return entries.join('\n\n') || ERROR_REQUEST;
}
