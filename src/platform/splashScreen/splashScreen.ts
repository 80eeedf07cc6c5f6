import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';

/** A browser shows the page's own background until the first screen is rendered. */
export const splashScreen = {
  keep: () => recordSdkCall('splashScreen', 'keep'),
  hide: async () => recordSdkCall('splashScreen', 'hide'),
};
