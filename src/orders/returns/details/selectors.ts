import type { ReturnDetailsSlice } from './reducer';

export const getReturnDetailsState = ({ returnDetails }: ReturnDetailsSlice) => returnDetails;
