import { createReducer } from '@reduxjs/toolkit';
import { FETCH_AUTOSHIP_DETAILS, UPDATE_AUTOSHIP_DATE } from '@/app/member/profile/actions';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import { isExpired } from './expiry';

interface TemplateRequest extends RequestState {
  /** The sums that came last were worked out without the membership's benefits. */
  isPricedAsExpired?: boolean;
}

/** How the load of the membership's next order stands; the order itself is part of the member's profile. */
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
    // The screens load the order of the new day, but a moment later: until then it must not look lost.
    state.isLoading = true;
  });
});
