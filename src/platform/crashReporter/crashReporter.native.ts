import { optionalSdk } from '@/platform/optionalSdk/optionalSdk';
import type { CrashReporter } from './types';

const firebase = optionalSdk('The crash reporter', 'NativeRNFBTurboCrashlytics', () => {
  const sdk: typeof import('@react-native-firebase/crashlytics') = require('@react-native-firebase/crashlytics');
  return { ...sdk, crashlytics: sdk.getCrashlytics() };
});

export const crashReporter: CrashReporter = {
  recordError(error) {
    const sdk = firebase();
    sdk?.recordError(sdk.crashlytics, error);
  },
  async flush() {
    const sdk = firebase();
    // The SDK hands an error to its native part a moment later, and doesn't tell when it has arrived.
    // That part takes its calls in order: so any question is answered only after the error is in.
    await new Promise((resolve) => setTimeout(resolve));
    await sdk?.didCrashOnPreviousExecution(sdk.crashlytics);
  },
  log(line) {
    const sdk = firebase();
    sdk?.log(sdk.crashlytics, line);
  },
  async setUserId(userId) {
    const sdk = firebase();
    await sdk?.setUserId(sdk.crashlytics, userId);
  },
  async setAttributes(attributes) {
    const sdk = firebase();
    await sdk?.setAttributes(sdk.crashlytics, attributes);
  },
};
