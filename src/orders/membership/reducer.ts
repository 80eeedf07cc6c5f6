import { createReducer } from '@reduxjs/toolkit';
import { FETCH_AUTOSHIP_DETAILS } from '@/app/member/profile/actions';
import { type RequestState, requestCases } from '@/core/store/requestCases';

/** How the load of the membership's next order stands; the order itself is part of the member's profile. */
export interface TemplateRequestSlice {
  templateRequest: RequestState;
}

const initialState: RequestState = { isLoading: true };

export const templateRequestReducer = createReducer(initialState, (builder) =>
  requestCases(builder, FETCH_AUTOSHIP_DETAILS, (state) => state),
);
