import * as StoreReview from 'expo-store-review';

export const appReview = {
  /** Whether the phone took the request; whether its prompt appeared, no phone tells. */
  async requestReview(): Promise<boolean> {
    try {
      if (!(await StoreReview.isAvailableAsync())) return false;
      await StoreReview.requestReview();
      return true;
    } catch {
      // Android without a connection, or an iPhone whose member has just left the app.
      return false;
    }
  },
};
