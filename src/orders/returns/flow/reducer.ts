/*
 * Holds the state of one return while the member goes through the flow. Initiation brings the
 * order's details, the choices of items, reason and method are then stored one after another, and
 * the estimate and the submission add their results. Later steps build on `returnAuthLines`, which
 * the item choice creates and the reason choice completes.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  CALCULATE_ESTIMATION,
  INITIATE_RETURN,
  SELECT_ITEMS,
  SELECT_METHOD,
  SELECT_REASON,
  SUBMIT_RETURN,
} from './actions';
import type {
  ReturnAuthLine,
  ReturnEstimation,
  ReturnInitiation,
  SubmittedReturn,
} from './records';
import { selectedLines } from './selection';

interface InitiateReturnState {
  isInitiateReturnLoading: boolean;
  /**
   * A failure leaves `isInitiateReturnLoading` true, so this flag has to be read along with it.
   */
  hasInitiationFailed: boolean;
  isCalculateEstimationLoading: boolean;
  isSubmitReturnLoading: boolean;
  /** True if it is unknown whether the return was made. */
  isSubmitReturnUnanswered: boolean;
  returnDetails?: ReturnInitiation;
  returnAuthLines: ReturnAuthLine[];
  returnEstimationCalculations?: ReturnEstimation;
  returnWithQRCode: boolean;
  /** The text that the member chose; its code is in each of `returnAuthLines`. */
  returnReason: string;
  submitReturn?: SubmittedReturn;
}

export interface InitiateReturnSlice {
  initiateReturn: InitiateReturnState;
}

/**
 * Submission counts as loading from the start: with false and no `submitReturn`, the last screen
 * would show an apology before any answer came.
 */
const initialState: InitiateReturnState = {
  isInitiateReturnLoading: true,
  hasInitiationFailed: false,
  isCalculateEstimationLoading: false,
  isSubmitReturnLoading: true,
  isSubmitReturnUnanswered: false,
  returnAuthLines: [],
  returnWithQRCode: false,
  returnReason: '',
};

/**
 * Beginning a return puts back the whole initial state, so no choice or result of an earlier one
 * is carried over.
 */
export const initiateReturnReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(INITIATE_RETURN.STARTED, () => initialState)
    .addCase(INITIATE_RETURN.COMPLETED, (state, { payload }) => {
      state.isInitiateReturnLoading = false;
      state.returnDetails = payload;
    })
    .addCase(INITIATE_RETURN.FAILED, (state) => {
      state.hasInitiationFailed = true;
    })
    .addCase(SELECT_ITEMS.COMPLETED, (state, { payload }) => {
      state.returnAuthLines = selectedLines(payload).map((line) => ({ ...line, reasonCode: '' }));
      // Reset an earlier choice: the method step may be skipped this time.
      state.returnWithQRCode = false;
    })
    .addCase(SELECT_REASON.COMPLETED, (state, { payload }) => {
      // One reason applies to the whole return, so each line gets the same code.
      for (const line of state.returnAuthLines) line.reasonCode = payload.code;
      state.returnReason = payload.description;
    })
    .addCase(SELECT_METHOD.COMPLETED, (state, { payload }) => {
      state.returnWithQRCode = payload.returnWithQRCode;
    })
    .addCase(CALCULATE_ESTIMATION.STARTED, (state) => {
      state.isCalculateEstimationLoading = true;
    })
    .addCase(CALCULATE_ESTIMATION.COMPLETED, (state, { payload }) => {
      state.isCalculateEstimationLoading = false;
      // A failed estimate arrives here as undefined and clears an earlier one.
      state.returnEstimationCalculations = payload;
    })
    .addCase(SUBMIT_RETURN.STARTED, (state) => {
      state.isSubmitReturnLoading = true;
    })
    .addCase(SUBMIT_RETURN.COMPLETED, (state, { payload }) => {
      state.isSubmitReturnLoading = false;
      // Undefined if the submission failed with an answer; the last screen then apologizes.
      state.submitReturn = payload;
    })
    .addCase(SUBMIT_RETURN.UNANSWERED, (state) => {
      state.isSubmitReturnLoading = false;
      state.isSubmitReturnUnanswered = true;
    }),
);
