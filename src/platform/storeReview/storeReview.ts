import { recordCall } from '@/platform/callLog/callLog';

export const storeReview = {
  async request(): Promise<boolean> {
    recordCall('storeReview', 'request');
    return true;
  },
};
