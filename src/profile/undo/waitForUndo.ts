import { delay, race, take } from 'typed-redux-saga';

const UNDO_WINDOW_MS = 5000;

/** Holds a deletion back for a few seconds, and tells whether the member has taken it back meanwhile. */
export function* waitForUndo(undo: { type: string }) {
  const { undone } = yield* race({ undone: take(undo.type), over: delay(UNDO_WINDOW_MS) });
  return undone !== undefined;
}
