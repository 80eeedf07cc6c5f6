import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { JourneyRecorder } from './types';

const SERVICE = 'journeyRecorder';

export const journeyRecorder: JourneyRecorder = {
  start() {
    recordSdkCall(SERVICE, 'start');
  },
  stop() {
    recordSdkCall(SERVICE, 'stop');
  },
  identify(userId) {
    recordSdkCall(SERVICE, 'identify', userId);
  },
  event(name, properties) {
    recordSdkCall(SERVICE, 'event', name, properties);
  },
  log(line) {
    recordSdkCall(SERVICE, 'log', line);
  },
};
