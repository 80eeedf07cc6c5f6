import { createReducer } from '@reduxjs/toolkit';
import { FETCH_RETURN_DETAILS } from '@/app/member/profile/actions';
import type { ReturnRecord } from '@/app/member/profile/orderRecords';
import type { ApiError } from '@/core/http/API';

interface ReturnDetailsState {
  isLoading: boolean;
  error: ApiError | null;
  /** A new object whenever a request completes, and an empty one when it fails. */
  returnDetails: ReturnRecord;
}

export interface ReturnDetailsSlice {
  returnDetails: ReturnDetailsState;
}

const initialState: ReturnDetailsState = { isLoading: true, error: null, returnDetails: {} };

export const returnDetailsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(FETCH_RETURN_DETAILS.STARTED, (state) => ({ ...state, isLoading: true, error: null }))
    .addCase(FETCH_RETURN_DETAILS.COMPLETED, (_, { payload }) => ({
      isLoading: false,
      error: null,
      returnDetails: payload,
    }))
    .addCase(FETCH_RETURN_DETAILS.FAILED, (_, { payload }) => ({
      isLoading: false,
      error: payload || null,
      returnDetails: {},
    }));
});
