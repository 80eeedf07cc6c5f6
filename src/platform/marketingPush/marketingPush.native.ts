import { optionalSdk } from '@/platform/optionalSdk/optionalSdk';
import type { MarketingPush } from './types';

const sdk = optionalSdk('Marketing push', 'RNSFMCSdk', () => {
  const module: typeof import('react-native-marketingcloudsdk') = require('react-native-marketingcloudsdk');
  return module.default;
});

export const marketingPush: MarketingPush = {
  setContactKey(contactKey) {
    sdk()?.setContactKey(contactKey);
  },
  logSdkState() {
    sdk()?.logSdkState();
  },
};
