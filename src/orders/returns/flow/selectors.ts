import { createSelector } from '@reduxjs/toolkit';
import {
  BOXLESS_RETURN_METHOD,
  LABEL_RETURN_METHOD,
  type ReturnMethod,
} from '@/orders/returns/returnMethods';
import type { InitiateReturnSlice as State } from './reducer';

export const getIsInitiateReturnLoading = ({ initiateReturn }: State) =>
  initiateReturn.isInitiateReturnLoading;
export const getHasInitiationFailed = ({ initiateReturn }: State) =>
  initiateReturn.hasInitiationFailed;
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

const getIsLabelOffered = (state: State) =>
  Boolean(getReturnDetails(state)?.showReturnShippingLabel);

/** The order offers a label, and the carrier hasn't refused it. */
export const getHasLabel = (state: State) =>
  getIsLabelOffered(state) && !getEstimationCalculations(state)?.returnLabelIntegrationCallFailed;

export function getReturnMethod(state: State): ReturnMethod | undefined {
  if (!getIsLabelOffered(state)) return undefined;
  return getReturnWithQRCode(state) ? BOXLESS_RETURN_METHOD : LABEL_RETURN_METHOD;
}

export const getReturnChoices = createSelector(
  [getReturnDetails, getEstimationCalculations, getReturnWithQRCode],
  (initiation, estimation, returnWithQRCode) => ({ initiation, estimation, returnWithQRCode }),
);
