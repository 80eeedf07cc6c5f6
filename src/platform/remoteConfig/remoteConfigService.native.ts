import { optionalSdk } from '@/platform/optionalSdk/optionalSdk';
import { TIMEOUT_MS } from './timeout';
import type { RemoteConfigService } from './types';

const firebase = optionalSdk('Remote configuration', 'NativeRNFBTurboConfig', () => {
  const sdk: typeof import('@react-native-firebase/remote-config') = require('@react-native-firebase/remote-config');
  return { ...sdk, remoteConfig: sdk.getRemoteConfig() };
});

export const remoteConfigService: RemoteConfigService = {
  async load({ defaults, skipCache }) {
    const sdk = firebase();
    if (!sdk) return;
    const { remoteConfig } = sdk;
    remoteConfig.defaultConfig = defaults;
    const { minimumFetchIntervalMillis } = remoteConfig.settings;
    remoteConfig.settings = {
      // Don't pass all of the SDK's settings back: they contain its old time-out under a second name, which takes
      // precedence.
      fetchTimeoutMillis: TIMEOUT_MS,
      minimumFetchIntervalMillis: skipCache ? 0 : minimumFetchIntervalMillis,
    };
    await sdk.fetchAndActivate(remoteConfig);
  },
  getAll() {
    const sdk = firebase();
    const values = Object.entries(sdk ? sdk.getAll(sdk.remoteConfig) : {});
    return Object.fromEntries(values.map(([name, value]) => [name, value.asString()]));
  },
};
