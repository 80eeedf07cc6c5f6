import type { FollowOtherTabs } from './types';

/** A phone has no tabs: it runs only one instance of the app. */
export const followOtherTabs: FollowOtherTabs = () => {};
