import type { EditAccountDetailsSlice } from '@/app/member/accountDetails/reducer';

export const getRootEditAccountDetailsState = (state: EditAccountDetailsSlice) =>
  state.editAccountDetails;

export const getIsEditAccountDetailsLoading = (state: EditAccountDetailsSlice) =>
  getRootEditAccountDetailsState(state).isLoading;
