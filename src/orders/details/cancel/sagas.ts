import { call, select } from 'typed-redux-saga';
import { getOrderDetails } from '@/app/member/profile/selectors';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { latest } from '@/core/store/listeners';
import { navigationService } from '@/ui/navigation/navigationService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { CANCEL_ORDER } from './actions';
import { cancelOrderService } from './api';

const steps = structuredScreens.main.cancelOrder;

/** Nothing is stored: the sheet loads the order again when it closes. */
function* cancelOrderSaga({ payload: reason }: ReturnType<typeof CANCEL_ORDER.COMPLETED>) {
  const order = yield* select(getOrderDetails);
  const result = order && (yield* call(cancelOrderService.cancelOrder, order.orderNumber, reason));
  if (result?.data) {
    navigationService.navigate(steps.requested);
    return;
  }
  navigationService.navigate(steps.error);
  yield* call(Message.showAlert, ERROR_NETWORK);
}

export function* listenForCancelOrderSaga() {
  yield* latest(CANCEL_ORDER.COMPLETED, cancelOrderSaga);
}
