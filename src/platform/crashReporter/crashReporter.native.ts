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
