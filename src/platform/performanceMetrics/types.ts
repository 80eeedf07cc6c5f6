export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'PATCH';

/** Measures one request; sent when it is stopped. */
export interface HttpMetric {
  start(): Promise<void>;
  setHttpResponseCode(code: number | null): void;
  setResponseContentType(contentType: string | null): void;
  stop(): Promise<void>;
}

export interface PerformanceMetrics {
  setCollectionEnabled(isEnabled: boolean): Promise<void>;
  newHttpMetric(url: string, method: HttpMethod): HttpMetric;
}
