import { storeAccess } from '@/core/store/storeAccess';
import type { DataLayer } from '@/platform/tagManagement/types';
import { getAuralisStatus, isAuralisUser } from './membershipStatus';
import type { ProfileSlice } from './reducer';
import { getAuralisDetails } from './selectors';

interface Wording {
  /** True or false in place of "auralis" or "non-auralis", as some reports expect it. */
  asBoolean?: boolean;
  key?: 'auralis_status' | 'auralis_user';
}

/** Adds the membership, as it is at this moment, to the properties of an analytics event or screen view. */
export function withMembership(
  properties: DataLayer,
  { asBoolean = false, key = 'auralis_status' }: Wording = {},
): DataLayer {
  const summary = getAuralisDetails(storeAccess.getState() as ProfileSlice);
  return { ...properties, [key]: asBoolean ? isAuralisUser(summary) : getAuralisStatus(summary) };
}
