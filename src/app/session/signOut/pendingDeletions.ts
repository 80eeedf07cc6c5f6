import { delay, fork, race, type SagaGenerator, take } from 'typed-redux-saga';
import { actionFamily, none } from '@/core/store/actionFamily';
import { storeAccess } from '@/core/store/storeAccess';
import { appState } from '@/platform/appState/appState';

const UNDO_WINDOW_MS = 5000;

const SEND_DELETIONS = actionFamily('Send Deletions', { TRIGGER: none });

/** Settles once every deletion so far was taken back or answered. */
let settled: Promise<unknown> = Promise.resolve();

/** Has the sign-out wait for a worker that deletes something. */
export function awaitedAtSignOut<Action>(
  worker: (action: Action) => SagaGenerator<unknown> | Generator,
) {
  return function* (action: Action) {
    const deletion = yield* fork(worker, action);
    const ended = deletion.toPromise().catch(() => undefined);
    settled = Promise.all([settled, ended]);
  };
}

/** Holds a deletion back for a few seconds, and tells whether the member has taken it back meanwhile. */
export function* waitForUndo(undo: { type: string }) {
  // A phone may end an app that was left, and what was to be deleted would be there at its next start.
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

/** For the sign-out, after which they would be refused: sends them at once, and resolves when they are answered. */
export async function sendPendingDeletions(): Promise<void> {
  // A worker that takes turns with others begins a moment later than its action.
  await storeAccess.dispatch(SEND_DELETIONS.TRIGGER());
  await settled;
}
