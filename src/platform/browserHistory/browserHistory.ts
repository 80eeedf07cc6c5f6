import type { FollowScreens } from './types';

/** A window that lies over the screens closes alone, as it does with a phone's back button. */
function closeOpenWindow(): boolean {
  if (!document.querySelector('[aria-modal="true"]')) return false;
  const release = new KeyboardEvent('keyup', { key: 'Escape', bubbles: true });
  (document.activeElement ?? document).dispatchEvent(release);
  return true;
}

/**
 * The address never changes. While there is a screen to go back to, one entry more lies in the
 * browser's history: Back takes it away, and the app goes back instead of being left.
 */
export const followScreens: FollowScreens = ({ canGoBack, goBack }) => {
  let hasEntry = false;
  /** The browser is on its way through its history; until it has arrived, nothing may be added. */
  let isMoving = false;
  let isTidying = false;
  let arrival: ReturnType<typeof setTimeout> | undefined;

  const screensChanged = () => {
    if (isMoving || hasEntry === canGoBack()) return;
    if (hasEntry) {
      isMoving = true;
      isTidying = true;
      window.history.back();
    } else {
      hasEntry = true;
      window.history.pushState(null, '');
    }
  };

  const entryTaken = () => {
    hasEntry = false;
    isMoving = true;
    if (!isTidying && !closeOpenWindow()) goBack();
    isTidying = false;
    arrival = setTimeout(() => {
      isMoving = false;
      screensChanged();
    });
  };

  window.addEventListener('popstate', entryTaken);
  const stop = () => {
    window.removeEventListener('popstate', entryTaken);
    clearTimeout(arrival);
  };
  return { screensChanged, stop };
};
