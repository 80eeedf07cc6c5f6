import { call, spawn } from 'typed-redux-saga';
import { refreshTokensSaga } from '@/app/session/tokens/refresh';
import { features } from './features';

/** Every listener is waiting before the first action of the app is dispatched. */
export function* rootSaga() {
  for (const listener of features.flatMap(({ listeners }) => listeners)) yield* spawn(listener);
  yield* call(refreshTokensSaga);
}
