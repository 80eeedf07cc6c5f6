import { call, race, select, take } from 'typed-redux-saga';
import { getOrderDetails } from '@/app/member/profile/selectors';
import type { ApiResult } from '@/core/http/API';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { reloadLinkedOrder } from '@/orders/details/reloadLinkedOrder';
import { ORDER_SHEET } from './actions';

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
  if (removed && order) yield* reloadLinkedOrder(order.orderNumber);
}
