/**
 * Calls `takeOver` with each change that another browser tab makes to this secret. If it returns false, the page
 * reloads.
 */
export type FollowOtherTabs = (key: string, takeOver: (value: string | null) => boolean) => void;
