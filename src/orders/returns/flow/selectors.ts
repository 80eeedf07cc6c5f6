import type { InitiateReturnSlice as State } from './reducer';

export const getIsInitiateReturnLoading = ({ initiateReturn }: State) =>
  initiateReturn.isInitiateReturnLoading;
export const getReturnDetails = ({ initiateReturn }: State) => initiateReturn.returnDetails;
export const getReasonCodes = (state: State) => getReturnDetails(state)?.returnReasonCodes;

export const getAuthLines = ({ initiateReturn }: State) => initiateReturn.returnAuthLines;
export const getReturnReason = ({ initiateReturn }: State) => initiateReturn.returnReason;
export const getReturnWithQRCode = ({ initiateReturn }: State) => initiateReturn.returnWithQRCode;

export const getIsEstimationCalculationLoading = ({ initiateReturn }: State) =>
  initiateReturn.isCalculateEstimationLoading;
export const getEstimationCalculations = ({ initiateReturn }: State) =>
  initiateReturn.returnEstimationCalculations;

export const getIsSubmitReturnLoading = ({ initiateReturn }: State) =>
  initiateReturn.isSubmitReturnLoading;
export const getSubmitReturn = ({ initiateReturn }: State) => initiateReturn.submitReturn;
