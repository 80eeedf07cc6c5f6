import { actionFamily, payload } from '@/core/store/actionFamily';
import type { BiometryType } from '@/platform/keychain/types';
import type { UsageMode } from './UsageMode';

export const SET_BIOMETRICS_STATUS = actionFamily('Set Biometrics Status', {
  /** `forceRequest` asks the member again, whatever was settled before. */
  TRIGGER: payload<{ usage: UsageMode; forceRequest?: boolean }>(),
  COMPLETED: payload<{ mode: UsageMode; type: BiometryType | null }>(),
});
