import { createReducer } from '@reduxjs/toolkit';
import { type MissingPackageDetails, SET_MISSING_PACKAGE_DETAILS } from './actions';

interface ReportProblemState {
  /** The package whose report button was pressed last. It stays here after the sheet has closed. */
  missingPackage: MissingPackageDetails | null;
}

export interface ReportProblemSlice {
  reportProblem: ReportProblemState;
}

const initialState: ReportProblemState = { missingPackage: null };

export const reportProblemReducer = createReducer(initialState, (builder) =>
  builder.addCase(SET_MISSING_PACKAGE_DETAILS.COMPLETED, (state, { payload }) => {
    state.missingPackage = payload;
  }),
);
