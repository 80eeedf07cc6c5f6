import { SECRET_PREFIX } from '@/platform/secureStore/secureStore';
import type { FollowOtherTabs } from './types';

function read(name: string): string | null {
  try {
    return window.localStorage.getItem(name);
  } catch {
    // The member's browser allows no storage, so no other tab can change it either.
    return null;
  }
}

export const followOtherTabs: FollowOtherTabs = (key, takeOver) => {
  const name = SECRET_PREFIX + key;
  window.addEventListener('storage', (change) => {
    if (change.key === name && !takeOver(change.newValue)) window.location.reload();
  });

  // A page in the back/forward cache gets no `storage` events. Back shows it as it was, even with the account of a
  // member who has signed out since. Reload it instead of taking over the tokens: they may be another member's by now.
  let textOnLeaving: string | null = null;
  window.addEventListener('pagehide', () => {
    textOnLeaving = read(name);
  });
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted && read(name) !== textOnLeaving) window.location.reload();
  });
};
