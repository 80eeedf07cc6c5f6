/*
 * Starts the sagas that run beside the store: first the listeners of the start features, then one
 * token refresh, and then the member's loading if tokens are known.
 */
import { call, spawn } from 'typed-redux-saga';
import { fetchSignedInCode } from '@/app/session/signIn/loadMember';
import { refreshTokensSaga } from '@/app/session/tokens/refresh';
import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import type { Feature } from '@/core/store/feature';
import { startFeatures } from './startFeatures';

export function* startListeners(features: Feature[]) {
  // A spawned saga is detached, so an error in one listener doesn't stop the others.
  for (const listener of features.flatMap(({ listeners }) => listeners)) yield* spawn(listener);
}

/** The listeners subscribe before the app dispatches its first action. */
export function* rootSaga() {
  yield* startListeners(startFeatures);
  yield* call(refreshTokensSaga);
  if (tokenUtils.knownTokens) fetchSignedInCode();
}
