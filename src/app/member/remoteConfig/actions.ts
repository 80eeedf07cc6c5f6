import { actionFamily, none, payload } from '@/core/store/actionFamily';
import type { RemoteConfigRecord } from './record';

export const FETCH_REMOTE_CONFIG = actionFamily('Fetch Remote Config', {
  STARTED: none,
  /** Null when the copy of an earlier run is asked for and there is none. */
  COMPLETED: payload<RemoteConfigRecord | null>(),
  ERROR: payload<unknown>(),
});
