import type { ReturnDetailsSlice } from './reducer';

export const getReturnDetailsState = ({ returnDetails }: ReturnDetailsSlice) => returnDetails;

export const getReturnDetailsIsLoading = (state: ReturnDetailsSlice) =>
  getReturnDetailsState(state).isLoading;
