import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { Cookies } from './types';

/** A browser keeps none: the back ends have other origins, and requests go to them without credentials. */
export const cookies: Cookies = {
  clear: async () => recordSdkCall('cookies', 'clear'),
};
