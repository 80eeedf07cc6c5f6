import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { requestMiddleware } from '@/app/session/tokens/requestMiddleware';
import { connectStore } from '@/core/store/storeAccess';
import { signedInFeatures, startFeatures } from './features';
import { rootReducer } from './rootReducer';
import { rootSaga, startListeners } from './rootSaga';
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

  // The first to subscribe, so that no screen sees a member without these slices. They stay after a sign-out.
  const stopWaiting = store.subscribe(() => {
    if (!getCurrentUser(store.getState())) return;
    stopWaiting();
    const joining = signedInFeatures();
    store.replaceReducer(rootReducer([...startFeatures, ...joining]));
    sagaMiddleware.run(startListeners, joining);
  });

  connectStore(store);
  sagaMiddleware.run(rootSaga);
  return store;
}
