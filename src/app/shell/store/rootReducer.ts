import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { type StateOf, slicesOf } from '@/core/store/feature';
import { USER_LOGOUT } from '@/core/store/listeners';
import { features } from './features';

export type RootState = StateOf<typeof features>;

const slices = combineReducers(slicesOf(features));

/** A sign-out leaves nothing of the member: every slice begins anew. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  return slices(action.type === USER_LOGOUT ? undefined : state, action);
}
