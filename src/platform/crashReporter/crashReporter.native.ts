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
    // The SDK passes an error to its native part a moment later, and doesn't say when it has arrived. The native part
    // handles its calls in order: once it has responded to a later call, it has the error.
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
