import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { PerformanceMetrics } from './types';

const SERVICE = 'performanceMetrics';

export const performanceMetrics: PerformanceMetrics = {
  async setCollectionEnabled(isEnabled) {
    recordSdkCall(SERVICE, 'setCollectionEnabled', isEnabled);
  },
  newHttpMetric(url, method) {
    const measured: { code?: number | null; contentType?: string | null } = {};
    return {
      async start() {
        recordSdkCall(SERVICE, 'start', url, method);
      },
      setHttpResponseCode(code) {
        measured.code = code;
      },
      setResponseContentType(contentType) {
        measured.contentType = contentType;
      },
      async stop() {
        recordSdkCall(SERVICE, 'stop', url, method, measured);
      },
    };
  },
};
