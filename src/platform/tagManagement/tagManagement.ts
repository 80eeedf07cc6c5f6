import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { TagManagement } from './types';

const SERVICE = 'tagManagement';

const commands = new Map<string, (payload: Record<string, unknown>) => void>();

interface BrowserTagManagement extends TagManagement {
  /** Simulates the tag configuration, which can route an event back into the app. */
  sendRemoteCommand(id: string, payload: Record<string, unknown>): void;
}

export const tagManagement: BrowserTagManagement = {
  start(settings, onFinished) {
    recordSdkCall(SERVICE, 'start', settings);
    queueMicrotask(() => onFinished(true));
  },
  track(report) {
    recordSdkCall(SERVICE, 'track', report);
  },
  setConsentStatus(status) {
    recordSdkCall(SERVICE, 'setConsentStatus', status);
  },
  addRemoteCommand(id, onCommand) {
    commands.set(id, onCommand);
  },
  removeRemoteCommand(id) {
    commands.delete(id);
  },
  sendRemoteCommand(id, payload) {
    commands.get(id)?.(payload);
  },
};
