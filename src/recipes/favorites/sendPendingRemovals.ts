import type { Store } from '@reduxjs/toolkit';
import { FETCH_REMOTE_REMOVE_FROM_FAVORITES } from '@/recipes/actions';
import type { RecipeSlices } from '@/recipes/reducer';
import { getToBeDeletedState } from '@/recipes/selectors';

/** For the sign-out, which forgets them: resolves once no removal of a favourite is pending any more. */
export function sendPendingRemovals(store: Store<RecipeSlices>): Promise<void> {
  return new Promise((resolve) => {
    const unsubscribe = store.subscribe(() => {
      if (getToBeDeletedState(store.getState()).length > 0) return;
      unsubscribe();
      resolve();
    });
    store.dispatch(FETCH_REMOTE_REMOVE_FROM_FAVORITES.TRIGGER());
  });
}
