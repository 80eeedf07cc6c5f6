import type { ProfileSlice } from '@/app/member/profile/reducer';
import { isExpired } from './expiry';
import type { TemplateRequestSlice } from './reducer';

type State = ProfileSlice & TemplateRequestSlice;

/** Nothing while its sums are those of another day: a new day can end the benefits, or bring them back. */
export function getPricedTemplate({ profile: { autoshipDetails }, templateRequest }: State) {
  const isPriced =
    autoshipDetails && isExpired(autoshipDetails) === templateRequest.isPricedAsExpired;
  return isPriced ? autoshipDetails : undefined;
}

/** Also before the first load has begun, and before the one that follows a new day. */
export const getIsTemplateLoading = ({ templateRequest }: TemplateRequestSlice) =>
  templateRequest.isLoading;

export const getAutoshipStatus = ({ profile }: ProfileSlice) =>
  profile.auralisDetails?.autoshipStatus;
export const getReinstateLoading = ({ profile }: ProfileSlice) => profile.reinstateLoading;
