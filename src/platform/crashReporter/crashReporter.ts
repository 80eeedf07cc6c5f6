import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { CrashReporter } from './types';

const SERVICE = 'crashReporter';

export const crashReporter: CrashReporter = {
  recordError(error) {
    recordSdkCall(SERVICE, 'recordError', error);
  },
  async flush() {},
  log(line) {
    recordSdkCall(SERVICE, 'log', line);
  },
  async setUserId(userId) {
    recordSdkCall(SERVICE, 'setUserId', userId);
  },
  async setAttributes(attributes) {
    recordSdkCall(SERVICE, 'setAttributes', attributes);
  },
};
