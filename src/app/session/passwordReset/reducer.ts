/*
 * Keeps two independent flags: whether a reset request is running and whether the toast is asked
 * for. The triggers change neither; the flags move on the STARTED actions and fall back on
 * COMPLETED or, for the request, FAILED.
 */
import { createReducer } from '@reduxjs/toolkit';
import { RESET, RESET_TOAST } from './actions';

interface ResetState {
  isLoading: boolean;
  isShowToast: boolean;
}

export interface ResetSlice {
  reset: ResetState;
}

const initialState: ResetState = { isLoading: false, isShowToast: false };

export const resetReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(RESET.STARTED, (state) => ({ ...state, isLoading: true }))
    .addCase(RESET.COMPLETED, (state) => ({ ...state, isLoading: false }))
    .addCase(RESET.FAILED, (state) => ({ ...state, isLoading: false }))
    .addCase(RESET_TOAST.STARTED, (state) => ({ ...state, isShowToast: true }))
    .addCase(RESET_TOAST.COMPLETED, (state) => ({ ...state, isShowToast: false })),
);
