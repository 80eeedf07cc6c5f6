import { delay, fork, race, type SagaGenerator, take } from 'typed-redux-saga';
import { actionFamily, none } from '@/core/store/actionFamily';
import { storeAccess } from '@/core/store/storeAccess';
import { appState } from '@/platform/appState/appState';

const UNDO_WINDOW_MS = 5000;

const SEND_DELETIONS = actionFamily('Send Deletions', { TRIGGER: none });

/** Settles once every deletion so far was undone, or has got its response. */
let settled: Promise<unknown> = Promise.resolve();

/** Wraps a worker that deletes something, so that `sendPendingDeletions` waits for it. */
export function awaitedAtSignOut<Action>(
  worker: (action: Action) => SagaGenerator<unknown> | Generator,
) {
  return function* (action: Action) {
    const deletion = yield* fork(worker, action);
    const ended = deletion.toPromise().catch(() => undefined);
    settled = Promise.all([settled, ended]);
  };
}

/** Delays a deletion for a few seconds. Returns true if the member has undone it meanwhile. */
export function* waitForUndo(undo: { type: string }) {
  // Send the deletion when the app goes to the background: the phone may kill the app, and the item would be back at
  // the next start.
  const stopListening = appState.onBackground(() => {
    storeAccess.dispatch(SEND_DELETIONS.TRIGGER());
  });
  try {
    const { undone } = yield* race({
      undone: take(undo.type),
      over: delay(UNDO_WINDOW_MS),
      isLeaving: take(SEND_DELETIONS.TRIGGER.type),
    });
    return undone !== undefined;
  } finally {
    stopListening();
  }
}

/**
 * Sends the delayed deletions before a sign-out, after which the back end would refuse them. Resolves when they have
 * got their responses.
 */
export async function sendPendingDeletions(): Promise<void> {
  // Awaited, because a worker that `inTurn` starts begins a moment later than its action.
  await storeAccess.dispatch(SEND_DELETIONS.TRIGGER());
  await settled;
}
