/**
 * Offers each change that another tab of the browser makes to this secret. Where the answer is false, the page begins
 * anew with it.
 */
export type FollowOtherTabs = (key: string, takeOver: (value: string | null) => boolean) => void;
