import { createReducer } from '@reduxjs/toolkit';
import { FETCH_AUTOSHIP_DETAILS, UPDATE_AUTOSHIP_DATE } from '@/app/member/profile/actions';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import { isExpired } from './expiry';

interface TemplateRequest extends RequestState {
  /** True if the prices that were loaded last don't include the membership's benefits. */
  isPricedAsExpired?: boolean;
}

/** The loading state of the membership's next order; the order itself is in the `profile` slice. */
export interface TemplateRequestSlice {
  templateRequest: TemplateRequest;
}

const initialState: TemplateRequest = { isLoading: true };

export const templateRequestReducer = createReducer(initialState, (builder) => {
  requestCases(
    builder,
    FETCH_AUTOSHIP_DETAILS,
    (state) => state,
    (state, template) => {
      state.isPricedAsExpired = isExpired(template);
    },
  );
  builder.addCase(UPDATE_AUTOSHIP_DATE.COMPLETED, (state) => {
    // The screens reload the order for the new date, but a moment later: until then, they must not show an error.
    state.isLoading = true;
  });
});
