import { actionFamily, none, payload } from '@/core/store/actionFamily';
import type { RemoteConfigRecord } from './record';

export const FETCH_REMOTE_CONFIG = actionFamily('Fetch Remote Config', {
  STARTED: none,
  /** Null if `restoreRemoteConfig` finds no stored copy. */
  COMPLETED: payload<RemoteConfigRecord | null>(),
  ERROR: payload<unknown>(),
});
