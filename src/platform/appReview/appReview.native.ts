import * as StoreReview from 'expo-store-review';

export const appReview = {
  /** Resolves to true if the phone accepted the request. No phone says whether its prompt appeared. */
  async requestReview(): Promise<boolean> {
    try {
      if (!(await StoreReview.isAvailableAsync())) return false;
      await StoreReview.requestReview();
      return true;
    } catch {
      // The request fails on Android without a connection, and on an iPhone whose member has just left the app.
      return false;
    }
  },
};
