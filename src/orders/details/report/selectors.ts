/*
 * Reads the report's slice and the missing package's details in it.
 */
import type { ReportProblemSlice } from './reducer';

export const getReportProblemState = ({ reportProblem }: ReportProblemSlice) => reportProblem;

export const getMissingPackageDetails = (state: ReportProblemSlice) =>
  getReportProblemState(state).missingPackage;
