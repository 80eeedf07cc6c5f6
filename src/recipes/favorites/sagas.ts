import { call, cancel, put, putResolve, select, take, takeEvery } from 'typed-redux-saga';
import { awaitedAtSignOut } from '@/app/session/signOut/pendingDeletions';
import { ERROR_NETWORK } from '@/core/http/errors';
import type { Identifier } from '@/core/http/shapes';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
import { Message } from '@/core/overlays/Message';
import { inTurn } from '@/core/store/listeners';
import { storeAccess } from '@/core/store/storeAccess';
import { FETCH_REMOTE_REMOVE_FROM_FAVORITES, recipeTypes } from '@/recipes/actions';
import { recipeAPI } from '@/recipes/api';
import { recipeActions } from '@/recipes/recipeActions';
import { getBeingAdded, getToBeDeletedState } from '@/recipes/selectors';

/**
 * Sends the pending removals, and those that the member adds meanwhile. If one is undone after it was sent, adds the
 * favourite again.
 */
function* sendRemovals() {
  const sent = new Set<Identifier>();
  /** Recipes added to the favourites during this run. If one is removed again, that removal must be sent, too. */
  const addedAgain = new Set<Identifier>();
  const watch = yield* takeEvery(recipeTypes.FAVORITE_SENT, ({ payload }) => {
    addedAgain.add(payload.recipeId);
  });
  while (true) {
    const pending = yield* select(getToBeDeletedState);
    const beingAdded = yield* select(getBeingAdded);
    const unsent = pending.filter((id) => !sent.has(id) || addedAgain.has(id));
    // Wait for the response to an addition: a removal that overtook it would leave the recipe a favourite.
    const removed = unsent.find((id) => !beingAdded.includes(id));
    const undone = [...sent].find((id) => !pending.includes(id));
    if (removed !== undefined) {
      addedAgain.delete(removed);
      const { error } = treatNotFoundAsDeleted(yield* call(recipeAPI.removeFavorite, removed));
      if (error) {
        yield* putResolve(recipeTypes.FAVORITE_RECIPE({ recipeId: removed }));
        yield* call(Message.showAlert, ERROR_NETWORK);
      } else {
        sent.add(removed);
      }
    } else if (undone !== undefined) {
      sent.delete(undone);
      yield* call(() => storeAccess.dispatch(recipeActions.sendFavorite(undone)));
    } else if (unsent.length > 0) {
      yield* take(recipeTypes.FAVORITE_ANSWERED);
    } else {
      yield* cancel(watch);
      return;
    }
  }
}

function* fetchRemoteRemoveFromFavorites() {
  const pending = yield* select(getToBeDeletedState);
  yield* call(sendRemovals);
  yield* put(FETCH_REMOTE_REMOVE_FROM_FAVORITES.COMPLETED());
  if (pending.length > 0) storeAccess.dispatch(recipeActions.reloadFavorites());
}

/** Queues the runs: if one were cancelled, the next would send its removals a second time. */
export function* listenForRemoteFromFavorites() {
  yield* inTurn(
    FETCH_REMOTE_REMOVE_FROM_FAVORITES.TRIGGER,
    awaitedAtSignOut(fetchRemoteRemoveFromFavorites),
  );
}
