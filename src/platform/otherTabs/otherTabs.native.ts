import type { FollowOtherTabs } from './types';

/** A phone runs the app once. */
export const followOtherTabs: FollowOtherTabs = () => {};
