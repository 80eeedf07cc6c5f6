/*
 * Reads the state of the return flow for its screens. The selectors build on
 * `getInitiateReturnState`, and a few combine stored values into answers such as which return
 * method applies. Details, estimate and submitted return are undefined until they arrive, so the
 * derived selectors allow for that.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  BOXLESS_RETURN_METHOD,
  LABEL_RETURN_METHOD,
  type ReturnMethod,
} from '@/orders/returns/returnMethods';
import type { InitiateReturnSlice as State } from './reducer';

export const getInitiateReturnState = ({ initiateReturn }: State) => initiateReturn;

export const getIsInitiateReturnLoading = (state: State) =>
  getInitiateReturnState(state).isInitiateReturnLoading;
export const getHasInitiationFailed = (state: State) =>
  getInitiateReturnState(state).hasInitiationFailed;
export const getReturnDetails = (state: State) => getInitiateReturnState(state).returnDetails;
export const getReasonCodes = (state: State) => getReturnDetails(state)?.returnReasonCodes;

export const getAuthLines = (state: State) => getInitiateReturnState(state).returnAuthLines;
export const getReturnReason = (state: State) => getInitiateReturnState(state).returnReason;
export const getReturnWithQRCode = (state: State) => getInitiateReturnState(state).returnWithQRCode;

export const getIsEstimationCalculationLoading = (state: State) =>
  getInitiateReturnState(state).isCalculateEstimationLoading;
/**
 * Undefined before the first estimate and also after a failed one; the loading flag tells whether
 * one is under way.
 */
export const getEstimationCalculations = (state: State) =>
  getInitiateReturnState(state).returnEstimationCalculations;

export const getIsSubmitReturnLoading = (state: State) =>
  getInitiateReturnState(state).isSubmitReturnLoading;
export const getIsSubmitReturnUnanswered = (state: State) =>
  getInitiateReturnState(state).isSubmitReturnUnanswered;
/**
 * Undefined while nothing is submitted and after a failure, so read the loading flag first.
 */
export const getSubmitReturn = (state: State) => getInitiateReturnState(state).submitReturn;

/**
 * False as long as the details haven't arrived.
 */
export const getIsLabelOffered = (state: State) =>
  Boolean(getReturnDetails(state)?.showReturnShippingLabel);

/** The order offers a label, and the carrier hasn't refused it. */
export const getHasLabel = (state: State) =>
  getIsLabelOffered(state) && !getEstimationCalculations(state)?.returnLabelIntegrationCallFailed;

/**
 * A label refused by the carrier doesn't change this result. Where that matters, combine it with
 * `getHasLabel`, as the last screen does.
 */
export function getReturnMethod(state: State): ReturnMethod | undefined {
  if (!getIsLabelOffered(state)) return undefined;
  return getReturnWithQRCode(state) ? BOXLESS_RETURN_METHOD : LABEL_RETURN_METHOD;
}

/**
 * Memoized because it builds an object: a plain selector would return a new one on each call, and
 * `useSelector` would then render the component again after every action.
 */
export const getReturnChoices = createSelector(
  [getReturnDetails, getEstimationCalculations, getReturnWithQRCode],
  (initiation, estimation, returnWithQRCode) => ({ initiation, estimation, returnWithQRCode }),
);
