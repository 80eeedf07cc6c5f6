import * as StoreReview from 'expo-store-review';

export const appReview = {
  /** Whether the phone took the request; whether its prompt appeared, no phone tells. */
  async requestReview(): Promise<boolean> {
    if (!(await StoreReview.isAvailableAsync())) return false;
    await StoreReview.requestReview();
    return true;
  },
};
