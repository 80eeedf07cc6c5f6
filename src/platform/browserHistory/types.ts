interface BackTarget {
  canGoBack: () => boolean;
  goBack: () => void;
}

/** Lets the browser's Back button go back one screen. Call `screensChanged` after every change of screen. */
export type FollowScreens = (target: BackTarget) => {
  screensChanged: () => void;
  stop: () => void;
};
