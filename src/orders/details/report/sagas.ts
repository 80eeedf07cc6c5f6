/*
 * Sends a missing-package claim and opens the step that matches the answer.
 * `listenForReportProblemSaga` starts the work at each `STARTED` action, and `fileCase` waits for
 * the response.
 */
import { select } from 'typed-redux-saga';
import { latest } from '@/core/store/listeners';
import { fileCase } from '@/orders/details/sheets/fileCase';
import { showStep } from '@/orders/details/sheets/showStep';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { REPORT_MISSING_PACKAGE } from './actions';
import { reportProblemService } from './api';
import { getMissingPackageDetails } from './selectors';

const steps = structuredScreens.main.reportProblem;

function* reportProblemSaga({
  payload: { orderNumber, ...claim },
}: ReturnType<typeof REPORT_MISSING_PACKAGE.STARTED>) {
  // The stored package details come last, so they win over claim fields of the same name.
  const missingCase = { ...claim, ...(yield* select(getMissingPackageDetails)) };
  const { refundState, replacementState } = steps.missingPackage;
  const resultStep = claim.refundRequested ? refundState : replacementState;
  const answer = reportProblemService.reportMissingPackage(orderNumber, missingCase);
  // `fileCase` skips this callback if the sheet was removed in the meantime.
  yield* fileCase(orderNumber, answer, (isAccepted) => {
    if (isAccepted) showStep(resultStep, { hideLoading: true });
    else showStep(steps.error);
  });
}

export function* listenForReportProblemSaga() {
  yield* latest(REPORT_MISSING_PACKAGE.STARTED, reportProblemSaga);
}
