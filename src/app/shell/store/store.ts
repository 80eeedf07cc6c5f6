/*
 * Creates the store with the start features, and lets the member's features join later through
 * `storeAccess`.
 */
import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { requestMiddleware } from '@/app/session/tokens/requestMiddleware';
import { connectStore } from '@/core/store/storeAccess';
import { rootReducer } from './rootReducer';
import { rootSaga, startListeners } from './rootSaga';
import { startFeatures } from './startFeatures';
import { thunkSchema } from './thunkSchema';

export function createPureStore() {
  const sagaMiddleware = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer(startFeatures),
    // The thunk middleware comes before the saga middleware, so functions are run there and the
    // sagas see plain actions.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        thunk: { extraArgument: thunkSchema },
        // Actions carry callbacks and errors.
        serializableCheck: false,
        immutableCheck: false,
      })
        .prepend(requestMiddleware())
        .concat(sagaMiddleware),
  });

  let hasJoined = false;
  /** The features stay in the store after a sign-out: the member's screens still need them while they slide away. */
  async function joinSignedInFeatures(): Promise<void> {
    const { signedInFeatures } = await import('./signedInFeatures');
    // Checked after the import: from here to the next line nothing waits, so two overlapping calls
    // can't both pass.
    if (hasJoined) return;
    hasJoined = true;
    // The new reducer replaces the old one entirely, so the start features are listed again. The
    // slices must exist before their listeners run.
    store.replaceReducer(rootReducer([...startFeatures, ...signedInFeatures]));
    sagaMiddleware.run(startListeners, signedInFeatures);
  }

  connectStore({ ...store, joinSignedInFeatures });
  sagaMiddleware.run(rootSaga);
  return store;
}
