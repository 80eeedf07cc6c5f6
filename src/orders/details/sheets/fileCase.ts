import { call, race, select, take } from 'typed-redux-saga';
import { profileActions } from '@/app/member/profile/profileActions';
import { getOrderDetails } from '@/app/member/profile/selectors';
import type { ApiResult } from '@/core/http/API';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { storeAccess } from '@/core/store/storeAccess';
import { isScreenOpen } from '@/ui/navigation/removeScreen';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { ORDER_SHEET } from './actions';

function isOrderLinked(orderNumber: string | number): boolean {
  return isScreenOpen(({ name, params }) => {
    const { orderId }: { orderId?: unknown } = params ?? {};
    return name === structuredScreens.orderDetails && String(orderId) === String(orderNumber);
  });
}

/** Sends a case about the order on screen. Nothing is stored: the sheet loads the order again when it closes. */
export function* fileCase(
  send: (orderNumber: string | number) => Promise<ApiResult<unknown>>,
  showOutcome: (isAccepted: boolean) => void,
) {
  const order = yield* select(getOrderDetails);
  const answer = Promise.resolve(order && send(order.orderNumber));
  // A link can take the sheet away meanwhile, and the next one must not show this outcome as its own.
  const { removed } = yield* race({
    answered: call(() => answer),
    removed: take(ORDER_SHEET.REMOVED),
  });
  const isAccepted = Boolean((yield* call(() => answer))?.data);
  if (!removed) showOutcome(isAccepted);
  if (!isAccepted) yield* call(Message.showAlert, ERROR_NETWORK);
  // A link to the same order has loaded it before the answer, and it still offers to send the case.
  if (removed && order && isOrderLinked(order.orderNumber)) {
    yield* call(() => storeAccess.dispatch(profileActions.fetchOrderDetails(order.orderNumber)));
  }
}
