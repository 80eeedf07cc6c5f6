import { select } from 'typed-redux-saga';
import { latest } from '@/core/store/listeners';
import { fileCase } from '@/orders/details/sheets/fileCase';
import { navigationService } from '@/ui/navigation/navigationService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { REPORT_MISSING_PACKAGE } from './actions';
import { reportProblemService } from './api';
import { getMissingPackageDetails } from './selectors';

const steps = structuredScreens.main.reportProblem;

function* reportProblemSaga({ payload: claim }: ReturnType<typeof REPORT_MISSING_PACKAGE.STARTED>) {
  const missingCase = { ...claim, ...(yield* select(getMissingPackageDetails)) };
  const { refundState, replacementState } = steps.missingPackage;
  const resultStep = claim.refundRequested ? refundState : replacementState;
  yield* fileCase(
    (orderNumber) => reportProblemService.reportMissingPackage(orderNumber, missingCase),
    (isAccepted) => {
      if (isAccepted) navigationService.navigate(resultStep, { hideLoading: true });
      else navigationService.navigate(steps.error);
    },
  );
}

export function* listenForReportProblemSaga() {
  yield* latest(REPORT_MISSING_PACKAGE.STARTED, reportProblemSaga);
}
