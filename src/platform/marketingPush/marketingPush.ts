import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { MarketingPush } from './types';

export const marketingPush: MarketingPush = {
  setContactKey(contactKey) {
    recordSdkCall('marketingPush', 'setContactKey', contactKey);
  },
  logSdkState() {
    recordSdkCall('marketingPush', 'logSdkState');
  },
};
