import type { Action } from '@reduxjs/toolkit';
import {
  call,
  race,
  type SagaGenerator,
  select,
  spawn,
  take,
  takeEvery,
  takeLatest,
} from 'typed-redux-saga';
import { Logger } from '@/core/telemetry/Logger';

export const USER_LOGOUT = 'USER_LOGOUT';

interface Options {
  /** For work that belongs to the app and not to the member, such as the sign-out itself. */
  survivesSignOut?: boolean;
}

type Worker<Arguments extends unknown[]> = (
  ...args: Arguments
) => SagaGenerator<unknown> | Generator;

/**
 * Runs a worker and logs what it throws. Unless `survivesSignOut` is set, cancels the worker when the member signs out:
 * a late response must not fill the emptied store.
 */
function* guard<Arguments extends unknown[]>(
  worker: Worker<Arguments>,
  { survivesSignOut = false }: Options,
  ...args: Arguments
) {
  try {
    if (survivesSignOut) yield* call(worker, ...args);
    else yield* race({ finished: call(worker, ...args), signedOut: take(USER_LOGOUT) });
  } catch (error) {
    Logger.error(error);
  }
}

interface Creator<Watched extends Action> {
  type: string;
  match: (action: Action) => action is Watched;
}

/** The newest action wins: a worker that is still running for an earlier one is cancelled. */
export function* latest<Watched extends Action>(
  creator: Creator<Watched>,
  worker: Worker<[Watched]>,
  options: Options = {},
) {
  yield* takeLatest(creator.type, (action: Watched) => guard(worker, options, action));
}

/** Every action counts: their workers run side by side. */
export function* every<Watched extends Action>(
  creator: Creator<Watched>,
  worker: Worker<[Watched]>,
  options: Options = {},
) {
  yield* takeEvery(creator.type, (action: Watched) => guard(worker, options, action));
}

/** For `inTurn`, where the workers of several actions have to wait for each other. */
export const createQueue = () => ({ last: Promise.resolve() });

/**
 * Every action counts, and waits until the worker of the one before has ended, so that their requests can't race. A
 * sign-out drops those that wait.
 */
export function* inTurn<Watched extends Action>(
  creator: Creator<Watched>,
  worker: Worker<[action: Watched, askedAt: Date]>,
  line = createQueue(),
) {
  yield* every(creator, function* (action) {
    const askedAt = new Date();
    const before = line.last;
    let leave = () => {};
    line.last = new Promise((resolve) => {
      leave = resolve;
    });
    try {
      yield* call(() => before);
      yield* call(worker, action, askedAt);
    } finally {
      leave();
    }
  });
}

/** Starts work that nobody waits for and that outlives the worker that started it. */
export function* detached<Arguments extends unknown[]>(
  worker: Worker<Arguments>,
  options: Options,
  ...args: Arguments
) {
  return yield* spawn(guard<Arguments>, worker, options, ...args);
}

export function* waitWhile<State>(condition: (state: State) => boolean) {
  while (yield* select(condition)) yield* take('*');
}
