import type { ProfileSlice } from '@/app/member/profile/reducer';
import type { TemplateRequestSlice } from './reducer';

/** Also before the first load has begun. */
export const getIsTemplateLoading = ({ templateRequest }: TemplateRequestSlice) =>
  templateRequest.isLoading;

export const getAutoshipStatus = ({ profile }: ProfileSlice) =>
  profile.auralisDetails?.autoshipStatus;
export const getReinstateLoading = ({ profile }: ProfileSlice) => profile.reinstateLoading;
export const getMarketCode = ({ profile }: ProfileSlice) => profile.currentUser?.marketCode;
