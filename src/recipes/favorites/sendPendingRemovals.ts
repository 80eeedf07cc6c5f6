import type { Store } from '@reduxjs/toolkit';
import { FETCH_REMOTE_REMOVE_FROM_FAVORITES } from '@/recipes/actions';
import type { RecipeSlices } from '@/recipes/reducer';
import { getToBeDeletedState } from '@/recipes/selectors';

/** A back end that doesn't answer must not keep the member from leaving. */
const LONGEST_WAIT_MS = 4000;

/** For the sign-out, which forgets them: resolves once no removal of a favourite is pending any more. */
export function sendPendingRemovals(store: Store<RecipeSlices>): Promise<void> {
  return new Promise((resolve) => {
    const finish = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(finish, LONGEST_WAIT_MS);
    const unsubscribe = store.subscribe(() => {
      if (getToBeDeletedState(store.getState()).length === 0) finish();
    });
    store.dispatch(FETCH_REMOTE_REMOVE_FROM_FAVORITES.TRIGGER());
  });
}
