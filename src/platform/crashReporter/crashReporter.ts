import { recordCall } from '@/platform/callLog/callLog';
import type { CrashReporter } from './types';

const SERVICE = 'crashReporter';

export const crashReporter: CrashReporter = {
  recordError(error) {
    recordCall(SERVICE, 'recordError', error);
  },
  async flush() {},
  log(line) {
    recordCall(SERVICE, 'log', line);
  },
  async setUserId(userId) {
    recordCall(SERVICE, 'setUserId', userId);
  },
  async setAttributes(attributes) {
    recordCall(SERVICE, 'setAttributes', attributes);
  },
};
