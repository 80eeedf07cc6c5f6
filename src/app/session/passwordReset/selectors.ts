/*
 * Reads the reset slice, whole or one flag at a time.
 */
import type { ResetSlice } from './reducer';

export const getResetState = (state: ResetSlice) => state.reset;
export const getResetIsLoading = (state: ResetSlice) => state.reset.isLoading;
export const getResetToastIsShow = (state: ResetSlice) => state.reset.isShowToast;
