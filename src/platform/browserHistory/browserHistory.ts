import type { FollowScreens } from './types';

/** Sends Escape to an open modal window: Back closes only that, as on a phone. Returns false if none is open. */
function closeOpenWindow(): boolean {
  if (!document.querySelector('[aria-modal="true"]')) return false;
  const release = new KeyboardEvent('keyup', { key: 'Escape', bubbles: true });
  (document.activeElement ?? document).dispatchEvent(release);
  return true;
}

/** Marks the extra history entry. The mark is still there after a reload, and when Forward leads to the entry again. */
const ENTRY = 'one screen back';

/**
 * The URL never changes. While there is a screen to go back to, the browser's history has one extra entry. The Back
 * button uses up that entry, and the app goes back one screen instead of being left.
 */
export const followScreens: FollowScreens = ({ canGoBack, goBack }) => {
  let hasEntry = window.history.state === ENTRY;
  /** True while the browser moves through its history: until it has arrived, no entry may be added. */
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
      window.history.pushState(ENTRY, '');
    }
  };

  const moved = ({ state }: PopStateEvent) => {
    hasEntry = state === ENTRY;
    isMoving = true;
    if (!hasEntry && !isTidying && !closeOpenWindow()) goBack();
    isTidying = false;
    arrival = setTimeout(() => {
      isMoving = false;
      screensChanged();
    });
  };

  window.addEventListener('popstate', moved);
  const stop = () => {
    window.removeEventListener('popstate', moved);
    clearTimeout(arrival);
  };
  return { screensChanged, stop };
};
