import { combineReducers, type Reducer, type ReducersMapObject } from '@reduxjs/toolkit';
import type { Feature } from '@/core/store/feature';
import { USER_LOGOUT } from '@/core/store/listeners';

/** A sign-out resets every slice, so that no data of the member stays in the store. */
export function rootReducer(features: Feature[]): Reducer {
  const allSlices: ReducersMapObject = Object.assign({}, ...features.map(({ slices }) => slices));
  const combined = combineReducers(allSlices);
  return (state, action) => combined(action.type === USER_LOGOUT ? undefined : state, action);
}
