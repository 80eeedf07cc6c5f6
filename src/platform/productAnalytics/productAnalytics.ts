import { recordCall } from '@/platform/callLog/callLog';
import type { ProductAnalytics } from './types';

const SERVICE = 'productAnalytics';

export const productAnalytics: ProductAnalytics = {
  async setCollectionEnabled(isEnabled) {
    recordCall(SERVICE, 'setCollectionEnabled', isEnabled);
  },
  async setSessionTimeout(durationMs) {
    recordCall(SERVICE, 'setSessionTimeout', durationMs);
  },
  async setUserId(userId) {
    recordCall(SERVICE, 'setUserId', userId);
  },
  async logEvent(name, parameters) {
    recordCall(SERVICE, 'logEvent', name, parameters);
  },
  async logScreen(parameters) {
    recordCall(SERVICE, 'logScreen', parameters);
  },
  async logSearch(term) {
    recordCall(SERVICE, 'logSearch', term);
  },
};
