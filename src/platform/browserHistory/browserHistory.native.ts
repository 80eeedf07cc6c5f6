import type { FollowScreens } from './types';

/** A phone's own back button reaches the navigators without help. */
export const followScreens: FollowScreens = () => ({ screensChanged() {}, stop() {} });
