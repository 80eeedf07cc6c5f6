import { optionalSdk } from '@/platform/optionalSdk/optionalSdk';
import type { ProductAnalytics } from './types';

const firebase = optionalSdk('Product analytics', 'NativeRNFBTurboAnalytics', () => {
  const sdk: typeof import('@react-native-firebase/analytics') = require('@react-native-firebase/analytics');
  return { ...sdk, analytics: sdk.getAnalytics() };
});

/** The SDK throws synchronously if a name breaks its rules. These functions are `async`, so they reject instead. */
export const productAnalytics: ProductAnalytics = {
  async setCollectionEnabled(isEnabled) {
    const sdk = firebase();
    await sdk?.setAnalyticsCollectionEnabled(sdk.analytics, isEnabled);
  },
  async setSessionTimeout(durationMs) {
    const sdk = firebase();
    await sdk?.setSessionTimeoutDuration(sdk.analytics, durationMs);
  },
  async setUserId(userId) {
    const sdk = firebase();
    await sdk?.setUserId(sdk.analytics, userId);
  },
  async logEvent(name, parameters) {
    const sdk = firebase();
    await sdk?.logEvent(sdk.analytics, name, parameters);
  },
  async logScreen(parameters) {
    const sdk = firebase();
    await sdk?.logScreenView(sdk.analytics, parameters);
  },
  async logSearch(term) {
    const sdk = firebase();
    await sdk?.logSearch(sdk.analytics, { search_term: term });
  },
};
