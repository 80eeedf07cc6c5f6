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
  /** They stay after a sign-out, while the member's screens slide away. */
  async function joinSignedInFeatures(): Promise<void> {
    const { signedInFeatures } = await import('./signedInFeatures');
    if (hasJoined) return;
    hasJoined = true;
    store.replaceReducer(rootReducer([...startFeatures, ...signedInFeatures]));
    sagaMiddleware.run(startListeners, signedInFeatures);
  }

  connectStore({ ...store, joinSignedInFeatures });
  sagaMiddleware.run(rootSaga);
  return store;
}
