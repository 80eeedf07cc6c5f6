import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { EDIT_ACCOUNT_DETAILS } from './actions';

export interface EditAccountDetailsSlice {
  editAccountDetails: { isLoading: boolean };
}

export const editAccountDetailsReducer = createReducer({ isLoading: false }, (builder) =>
  builder
    // Loading begins with TRIGGER: the save may wait in the queue behind other account changes before STARTED.
    .addMatcher(isAnyOf(EDIT_ACCOUNT_DETAILS.TRIGGER, EDIT_ACCOUNT_DETAILS.STARTED), () => ({
      isLoading: true,
    }))
    .addMatcher(isAnyOf(EDIT_ACCOUNT_DETAILS.COMPLETED, EDIT_ACCOUNT_DETAILS.FAILED), () => ({
      isLoading: false,
    })),
);
