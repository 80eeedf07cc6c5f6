import { recordCall } from '@/platform/callLog/callLog';

export const appReview = {
  async requestReview(): Promise<boolean> {
    recordCall('appReview', 'requestReview');
    return true;
  },
};
