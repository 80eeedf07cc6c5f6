import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { Consent } from './types';

const SERVICE = 'consent';
const NOT_YET_ASKED = -1;

const statuses = new Map<string, number>();
const listeners = new Map<string, (status: number) => void>();

interface BrowserConsent extends Consent {
  /** Sets the member's choice, which on a phone is made in the preference centre. */
  setStatus(sdkId: string, status: number): void;
}

export const consent: BrowserConsent = {
  async start(options) {
    recordSdkCall(SERVICE, 'start', options);
  },
  getStatus: async (sdkId) => statuses.get(sdkId) ?? NOT_YET_ASKED,
  allowBroadcasts(sdkIds) {
    recordSdkCall(SERVICE, 'allowBroadcasts', sdkIds);
  },
  listen(sdkId, onChange) {
    listeners.set(sdkId, onChange);
  },
  stopListening() {
    listeners.clear();
  },
  showPreferenceCenter() {
    recordSdkCall(SERVICE, 'showPreferenceCenter');
  },
  setStatus(sdkId, status) {
    statuses.set(sdkId, status);
    listeners.get(sdkId)?.(status);
  },
};
