import type { ReportProblemSlice } from './reducer';

export const getMissingPackageDetails = ({ reportProblem }: ReportProblemSlice) =>
  reportProblem.missingPackage;
