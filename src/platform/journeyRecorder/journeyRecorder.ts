import { recordCall } from '@/platform/callLog/callLog';
import type { JourneyRecorder } from './types';

const SERVICE = 'journeyRecorder';

export const journeyRecorder: JourneyRecorder = {
  start() {
    recordCall(SERVICE, 'start');
  },
  stop() {
    recordCall(SERVICE, 'stop');
  },
  identify(userId) {
    recordCall(SERVICE, 'identify', userId);
  },
  event(name, properties) {
    recordCall(SERVICE, 'event', name, properties);
  },
  log(line) {
    recordCall(SERVICE, 'log', line);
  },
};
