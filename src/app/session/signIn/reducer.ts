import { createReducer } from '@reduxjs/toolkit';
import { LOGIN } from './actions';

interface LoginState {
  isLoading: boolean;
}

export interface LoginSlice {
  login: LoginState;
}

const initialState: LoginState = { isLoading: false };

export const loginReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(LOGIN.STARTED, () => ({ isLoading: true }))
    .addCase(LOGIN.COMPLETED, () => ({ isLoading: false }))
    .addCase(LOGIN.FAILED, () => ({ isLoading: false })),
);
