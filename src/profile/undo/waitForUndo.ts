import { delay, race, take } from 'typed-redux-saga';
import { LOGOUT_REVOKE_TOKEN } from '@/app/session/signOut/actions';

const UNDO_WINDOW_MS = 5000;

/** Holds a deletion back for a few seconds, and tells whether the member has taken it back meanwhile. */
export function* waitForUndo(undo: { type: string }) {
  const { undone } = yield* race({
    undone: take(undo.type),
    over: delay(UNDO_WINDOW_MS),
    // A moment later nothing can be sent for this member any more.
    signingOut: take(LOGOUT_REVOKE_TOKEN.TRIGGER.type),
  });
  return undone !== undefined;
}
