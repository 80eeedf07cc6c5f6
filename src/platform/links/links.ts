import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { askWithSheet } from './actionSheet';
import type { Links } from './types';

const listeners = new Set<(address: string) => void>();

export const links: Links = {
  open: async (address) => {
    recordSdkCall('links', 'open', address);
    // A phone sends the app's own links back to the app. A desktop browser has no dialler: links such as "tel:" are
    // only recorded.
    if (/^kelvora:/.test(address)) for (const listener of listeners) listener(address);
    else if (/^https?:/.test(address)) window.open(address, '_blank', 'noopener');
  },
  canOpen: async (address) => /^(kelvora|https?|tel|sms):/.test(address),
  openSettings: async () => recordSdkCall('links', 'openSettings'),
  openSystemSettings: async () => recordSdkCall('links', 'openSystemSettings'),
  /** `?link=kelvora://kapp/meal` in the page's URL stands for a tap on that link. */
  getLaunchLink: async () => new URLSearchParams(window.location.search).get('link'),
  onLink: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  chooseAction: askWithSheet,
};
