import { call, delay, race, type SagaGenerator, take } from 'typed-redux-saga';
import { timeout } from '@/core/http/timeout';
import { actionFamily, none } from '@/core/store/actionFamily';
import { storeAccess } from '@/core/store/storeAccess';

const UNDO_WINDOW_MS = 5000;
/** A back end that doesn't answer must not keep the member from leaving. */
const LONGEST_WAIT_MS = 4000;

const SEND_DELETIONS = actionFamily('Send Deletions', { TRIGGER: none });

/** Those that can still be taken back, or have no answer yet. */
const pending = new Set<Promise<void>>();

/** Has the sign-out wait for a worker that deletes something. */
export function awaitedAtSignOut<Action>(
  worker: (action: Action) => SagaGenerator<unknown> | Generator,
) {
  return function* (action: Action) {
    let end = () => {};
    const ended = new Promise<void>((resolve) => {
      end = resolve;
    });
    pending.add(ended);
    try {
      yield* call(worker, action);
    } finally {
      pending.delete(ended);
      end();
    }
  };
}

/** Holds a deletion back for a few seconds, and tells whether the member has taken it back meanwhile. */
export function* waitForUndo(undo: { type: string }) {
  const { undone } = yield* race({
    undone: take(undo.type),
    over: delay(UNDO_WINDOW_MS),
    signingOut: take(SEND_DELETIONS.TRIGGER.type),
  });
  return undone !== undefined;
}

/** For the sign-out, after which they would be refused: sends them at once, and resolves when they are answered. */
export async function sendPendingDeletions(): Promise<void> {
  storeAccess.dispatch(SEND_DELETIONS.TRIGGER());
  await timeout(Promise.all(pending), LONGEST_WAIT_MS).catch(() => undefined);
}
