import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { requestMiddleware } from '@/app/session/tokens/requestMiddleware';
import { connectStore } from '@/core/store/storeAccess';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';
import { thunkSchema } from './thunkSchema';

export function createPureStore() {
  const sagaMiddleware = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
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
  connectStore(store);
  sagaMiddleware.run(rootSaga);
  return store;
}
