import type { ProfileSlice } from '@/app/member/profile/reducer';
import { isExpired } from './expiry';
import type { TemplateRequestSlice } from './reducer';

type State = ProfileSlice & TemplateRequestSlice;

/**
 * A new date can end the membership's benefits, or bring them back. The result is then undefined until the order is
 * reloaded with the right prices.
 */
export function getPricedTemplate({ profile: { autoshipDetails }, templateRequest }: State) {
  const isPriced =
    autoshipDetails && isExpired(autoshipDetails) === templateRequest.isPricedAsExpired;
  return isPriced ? autoshipDetails : undefined;
}

/** Also true before the first load has begun, and before the reload that follows a new date. */
export const getIsTemplateLoading = ({ templateRequest }: TemplateRequestSlice) =>
  templateRequest.isLoading;

export const getAutoshipStatus = ({ profile }: ProfileSlice) =>
  profile.auralisDetails?.autoshipStatus;
export const getReinstateLoading = ({ profile }: ProfileSlice) => profile.reinstateLoading;
