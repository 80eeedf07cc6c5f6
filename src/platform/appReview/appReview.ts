import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';

export const appReview = {
  async requestReview(): Promise<boolean> {
    recordSdkCall('appReview', 'requestReview');
    return true;
  },
};
