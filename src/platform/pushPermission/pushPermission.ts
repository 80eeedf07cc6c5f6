import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { PushPermission } from './types';

/** A browser allows notifications, unless it was told `localStorage.pushPermission = 'DENIED'`. */
export const pushPermission: PushPermission = {
  async request() {
    recordSdkCall('pushPermission', 'request');
    return window.localStorage.getItem('pushPermission') === 'DENIED' ? 'DENIED' : 'AUTHORIZED';
  },
};
