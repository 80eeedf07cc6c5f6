import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { ProductAnalytics } from './types';

const SERVICE = 'productAnalytics';

export const productAnalytics: ProductAnalytics = {
  async setCollectionEnabled(isEnabled) {
    recordSdkCall(SERVICE, 'setCollectionEnabled', isEnabled);
  },
  async setSessionTimeout(durationMs) {
    recordSdkCall(SERVICE, 'setSessionTimeout', durationMs);
  },
  async setUserId(userId) {
    recordSdkCall(SERVICE, 'setUserId', userId);
  },
  async logEvent(name, parameters) {
    recordSdkCall(SERVICE, 'logEvent', name, parameters);
  },
  async logScreen(parameters) {
    recordSdkCall(SERVICE, 'logScreen', parameters);
  },
  async logSearch(term) {
    recordSdkCall(SERVICE, 'logSearch', term);
  },
};
