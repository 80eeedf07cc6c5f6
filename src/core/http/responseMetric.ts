import axios, { type AxiosResponse } from 'axios';
import { Logger } from '@/core/telemetry/Logger';
import { performance } from '@/core/telemetry/performance';
import { hideSecrets } from '@/core/telemetry/withoutSecrets';
import type { HttpMethod, HttpMetric } from '@/platform/performanceMetrics/types';

/** Don't make the request wait for this: a metric that fails or hangs must not delay it. */
export async function startMetric(
  { baseURL }: { baseURL?: string },
  path: string,
  method: HttpMethod,
): Promise<HttpMetric | undefined> {
  try {
    // The SDK drops a metric without a full URL. The query stays out: it holds the member's token.
    const address = axios.getUri({ baseURL, url: path }).replace(/\?.*/, '');
    const metric = performance.newHttpMetric(hideSecrets(address, 'hidden'), method);
    await metric.start();
    return metric;
  } catch (error) {
    Logger.error(error);
    return undefined;
  }
}

/** Fills in the metric. The caller has to stop it, which sends it. */
export function responseMetric(response: AxiosResponse, metric: HttpMetric): HttpMetric {
  metric.setHttpResponseCode(response.status);
  const contentType = Object.entries(response.headers).find(
    ([name]) => name.toLowerCase() === 'content-type',
  );
  metric.setResponseContentType(contentType ? String(contentType[1]) : null);
  return metric;
}

/** Fills the metric and sends it, as soon as it has started. */
export async function sendMetric(
  response: AxiosResponse,
  started: Promise<HttpMetric | undefined>,
): Promise<void> {
  try {
    const metric = await started;
    if (metric) responseMetric(response, metric).stop().catch(Logger.log);
  } catch (error) {
    Logger.error(error);
  }
}
