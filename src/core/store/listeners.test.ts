/*
 * Runs the listener helpers in a small real store and checks which workers get to save. Each SAVE
 * carries a promise, so a test decides when its worker finishes; the worker waits for it and puts
 * SAVED, and the reducer appends the text. The state is thus the list of finished workers in the
 * order in which they ended. The reducer ignores the sign-out, so what was saved before it stays
 * in the list.
 */
import { configureStore, createAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { call, put } from 'typed-redux-saga';
import { Logger } from '@/core/telemetry/Logger';
import { detached, every, inTurn, latest, USER_LOGOUT } from './listeners';

const SAVE = createAction<Promise<string>>('save');
const SAVED = createAction<string>('saved');

/** A store that keeps what was saved, with one listener that starts its workers through `start`. */
function saving(start: typeof latest | typeof every, options = {}) {
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: (saved: string[] = [], action) =>
      SAVED.match(action) ? [...saved, action.payload] : saved,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false }).concat(saga),
  });
  const save = function* ({ payload }: ReturnType<typeof SAVE>) {
    yield* put(SAVED(yield* call(() => payload)));
  };
  // The saga can run only once the middleware is part of a store.
  saga.run(() => start(SAVE, save, options));
  return { store, saga, save };
}

/**
 * Resolves in a later timer turn, by which time promises that were already resolved have passed
 * through their workers.
 */
const later = () => new Promise((resolve) => setTimeout(resolve));

test.each([
  { name: 'latest', start: latest, saved: ['second'] },
  { name: 'every', start: every, saved: ['first', 'second'] },
])('$name keeps $saved', async ({ start, saved }) => {
  const { store } = saving(start);
  store.dispatch(SAVE(Promise.resolve('first')));
  store.dispatch(SAVE(Promise.resolve('second')));
  await later();
  expect(store.getState()).toEqual(saved);
});

test('in turn, a quick action waits for a slow one, and a sign-out drops what waits', async () => {
  // The wrapper drops `options`: the third parameter of `inTurn` is the queue, and an empty object
  // has no `last` to wait for.
  const { store } = saving((creator, worker) => inTurn(creator, worker));
  store.dispatch(SAVE(later().then(() => 'slow')));
  store.dispatch(SAVE(Promise.resolve('quick')));
  await later();
  store.dispatch(SAVE(later().then(() => 'running')));
  store.dispatch(SAVE(Promise.resolve('waiting')));
  store.dispatch({ type: USER_LOGOUT });
  // The cancelled workers leave the queue in their `finally`; otherwise this one would wait
  // forever.
  store.dispatch(SAVE(Promise.resolve('of the next member')));
  await later();
  expect(store.getState()).toEqual(['slow', 'quick', 'of the next member']);
});

// An error that escaped from a worker would also end the `takeLatest` that started it, and 'next'
// would never be saved.
test('a worker that fails is reported, and the next action finds its listener', async () => {
  const error = jest.spyOn(Logger, 'error').mockImplementation();
  const { store } = saving(latest);
  store.dispatch(SAVE(Promise.reject(new Error('unexpected'))));
  await later();
  store.dispatch(SAVE(Promise.resolve('next')));
  await later();
  expect(store.getState()).toEqual(['next']);
  expect(error.mock.calls).toEqual([[new Error('unexpected')]]);
});

test.each([
  { options: {}, saved: [] },
  { options: { survivesSignOut: true }, saved: ['late', 'late'] },
])('with $options a sign-out leaves $saved', async ({ options, saved }) => {
  const { store, saga, save } = saving(every, options);
  const late = later().then(() => 'late');
  store.dispatch(SAVE(late));
  // The same promise goes to a listener's worker and to a detached one, hence 'late' twice or not
  // at all.
  saga.run(() => detached(save, options, SAVE(late)));
  store.dispatch({ type: USER_LOGOUT });
  await later();
  await later();
  expect(store.getState()).toEqual(saved);
});
