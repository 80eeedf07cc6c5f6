import { PermissionsAndroid, Platform } from 'react-native';
import { askInTurn } from '@/platform/askInTurn/askInTurn';
import type { PushPermission } from './types';

/** Older Android versions show notifications without asking the member. */
const FIRST_API_LEVEL_THAT_ASKS = 33;

export const pushPermission: PushPermission = {
  async request() {
    if (Number(Platform.Version) < FIRST_API_LEVEL_THAT_ASKS) return 'AUTHORIZED';
    const answer = await askInTurn(() =>
      PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS),
    );
    return answer === PermissionsAndroid.RESULTS.GRANTED ? 'AUTHORIZED' : 'DENIED';
  },
};
