import { optionalSdk } from '@/platform/optionalSdk/optionalSdk';
import type { HttpMetric, PerformanceMetrics } from './types';

const firebase = optionalSdk('Performance monitoring', 'NativeRNFBTurboPerf', () => {
  const sdk: typeof import('@react-native-firebase/perf') = require('@react-native-firebase/perf');
  return { ...sdk, performance: sdk.getPerformance() };
});

const nothingMeasured: HttpMetric = {
  start: async () => undefined,
  setHttpResponseCode: () => undefined,
  setResponseContentType: () => undefined,
  stop: async () => undefined,
};

export const performanceMetrics: PerformanceMetrics = {
  async setCollectionEnabled(isEnabled) {
    const sdk = firebase();
    if (sdk) sdk.performance.dataCollectionEnabled = isEnabled;
  },
  newHttpMetric(url, method) {
    const sdk = firebase();
    if (!sdk) return nothingMeasured;
    const metric = sdk.httpMetric(sdk.performance, url, method);
    return {
      start: async () => metric.start(),
      setHttpResponseCode: (code) => metric.setHttpResponseCode(code),
      setResponseContentType: (contentType) => metric.setResponseContentType(contentType),
      stop: async () => metric.stop(),
    };
  },
};
