import { optionalSdk } from '@/platform/optionalSdk/optionalSdk';
import type { PushPermission, PushPermissionAnswer } from './types';

const firebase = optionalSdk('Push messaging', 'NativeRNFBTurboMessaging', () => {
  const sdk: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  const { AUTHORIZED, PROVISIONAL, NOT_DETERMINED } = sdk.AuthorizationStatus;
  return {
    ask: () => sdk.requestPermission(sdk.getMessaging()),
    answers: new Map<number, PushPermissionAnswer>([
      [AUTHORIZED, 'AUTHORIZED'],
      [PROVISIONAL, 'PROVISIONAL'],
      [NOT_DETERMINED, 'NOT_DETERMINED'],
    ]),
  };
});

export const pushPermission: PushPermission = {
  async request() {
    const sdk = firebase();
    return sdk?.answers.get(await sdk.ask()) ?? 'DENIED';
  },
};
