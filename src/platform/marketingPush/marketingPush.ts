import { recordCall } from '@/platform/callLog/callLog';
import type { MarketingPush } from './types';

export const marketingPush: MarketingPush = {
  setContactKey(contactKey) {
    recordCall('marketingPush', 'setContactKey', contactKey);
  },
  logSdkState() {
    recordCall('marketingPush', 'logSdkState');
  },
};
