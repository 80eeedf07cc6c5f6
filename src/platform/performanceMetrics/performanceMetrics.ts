import { recordCall } from '@/platform/callLog/callLog';
import type { PerformanceMetrics } from './types';

const SERVICE = 'performanceMetrics';

export const performanceMetrics: PerformanceMetrics = {
  async setCollectionEnabled(isEnabled) {
    recordCall(SERVICE, 'setCollectionEnabled', isEnabled);
  },
  newHttpMetric(url, method) {
    const measured: { code?: number | null; contentType?: string | null } = {};
    return {
      async start() {
        recordCall(SERVICE, 'start', url, method);
      },
      setHttpResponseCode(code) {
        measured.code = code;
      },
      setResponseContentType(contentType) {
        measured.contentType = contentType;
      },
      async stop() {
        recordCall(SERVICE, 'stop', url, method, measured);
      },
    };
  },
};
