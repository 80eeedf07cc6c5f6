import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { EDIT_ACCOUNT_DETAILS } from './actions';

export interface EditAccountDetailsSlice {
  editAccountDetails: { isLoading: boolean };
}

export const editAccountDetailsReducer = createReducer({ isLoading: false }, (builder) =>
  builder
    // Before it starts, it may have to wait for other changes of the account.
    .addMatcher(isAnyOf(EDIT_ACCOUNT_DETAILS.TRIGGER, EDIT_ACCOUNT_DETAILS.STARTED), () => ({
      isLoading: true,
    }))
    .addMatcher(isAnyOf(EDIT_ACCOUNT_DETAILS.COMPLETED, EDIT_ACCOUNT_DETAILS.FAILED), () => ({
      isLoading: false,
    })),
);
