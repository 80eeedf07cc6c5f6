/*
 * Declares the actions of a cancellation; only the trigger carries data.
 */
import { actionFamily, none, payload } from '@/core/store/actionFamily';

export const CANCEL_AURALIS = actionFamily('Cancel Auralis', {
  TRIGGER: payload<{ market: string }>(),
  STARTED: none,
  COMPLETED: none,
  FAILED: none,
});
