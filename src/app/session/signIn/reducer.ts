/*
 * Records from the `LOGIN` and `TOKEN_LOGIN` actions whether a sign-in is running and whether one
 * with stored tokens is on offer.
 */
import { createReducer } from '@reduxjs/toolkit';
import { LOGIN, TOKEN_LOGIN } from './actions';

interface LoginState {
  /** True during a sign-in of any kind. */
  isLoading: boolean;
  /**
   * Stays `underWay` after that sign-in has ended, until `OFFERED` replaces it: `LOGIN.COMPLETED`
   * and `LOGIN.FAILED` change only `isLoading`.
   */
  tokenLogin: 'none' | 'offered' | 'underWay';
}

export interface LoginSlice {
  login: LoginState;
}

const initialState: LoginState = { isLoading: false, tokenLogin: 'none' };

export const loginReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(LOGIN.STARTED, (state) => ({ ...state, isLoading: true }))
    .addCase(LOGIN.COMPLETED, (state) => ({ ...state, isLoading: false }))
    .addCase(LOGIN.FAILED, (state) => ({ ...state, isLoading: false }))
    .addCase(TOKEN_LOGIN.STARTED, () => ({ isLoading: true, tokenLogin: 'underWay' }))
    .addCase(TOKEN_LOGIN.OFFERED, (state, { payload: isOffered }) => ({
      ...state,
      tokenLogin: isOffered ? 'offered' : 'none',
    })),
);
