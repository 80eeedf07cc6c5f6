import { call, select } from 'typed-redux-saga';
import { getOrderDetails } from '@/app/member/profile/selectors';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { latest } from '@/core/store/listeners';
import { navigationService } from '@/ui/navigation/navigationService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { REPORT_MISSING_PACKAGE } from './actions';
import { reportProblemService } from './api';
import { getMissingPackageDetails } from './selectors';

const steps = structuredScreens.main.reportProblem;

/** Nothing is stored: the sheet loads the order again when it closes. */
function* reportProblemSaga({ payload: claim }: ReturnType<typeof REPORT_MISSING_PACKAGE.STARTED>) {
  const order = yield* select(getOrderDetails);
  const missingCase = { ...claim, ...(yield* select(getMissingPackageDetails)) };
  const result =
    order &&
    (yield* call(reportProblemService.reportMissingPackage, order.orderNumber, missingCase));
  if (result?.data) {
    const { refundState, replacementState } = steps.missingPackage;
    const step = claim.refundRequested ? refundState : replacementState;
    navigationService.navigate(step, { hideLoading: true });
    return;
  }
  navigationService.navigate(steps.error);
  yield* call(Message.showAlert, ERROR_NETWORK);
}

export function* listenForReportProblemSaga() {
  yield* latest(REPORT_MISSING_PACKAGE.STARTED, reportProblemSaga);
}
