/*
 * Lets a saga start the thunk that loads the membership and wait for its result, which is null
 * after a failure.
 */
import { call } from 'typed-redux-saga';
import { storeAccess } from '@/core/store/storeAccess';
import { profileActions } from './profileActions';

/** For other sagas to call. */
export function* fetchAuralisSummarySaga() {
  return yield* call(() => storeAccess.dispatch(profileActions.fetchAuralisSummary()));
}
