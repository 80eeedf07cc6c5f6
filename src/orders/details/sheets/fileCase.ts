import { call, race, take } from 'typed-redux-saga';
import type { OrderRecord } from '@/app/member/profile/orderRecords';
import type { ApiResult } from '@/core/http/API';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { reloadLinkedOrder } from '@/orders/details/reloadLinkedOrder';
import { ORDER_SHEET } from './actions';

/** Waits for the response to a case about an order. Stores nothing: the sheet reloads the order when it closes. */
export function* fileCase(
  orderNumber: OrderRecord['orderNumber'],
  answer: Promise<ApiResult>,
  showOutcome: (isAccepted: boolean) => void,
) {
  // A deep link can close the sheet before the response arrives. The next sheet must not show this outcome as its own.
  const { removed } = yield* race({
    answered: call(() => answer),
    removed: take(ORDER_SHEET.REMOVED),
  });
  const isAccepted = !(yield* call(() => answer)).error;
  if (!removed) showOutcome(isAccepted);
  if (!isAccepted) yield* call(Message.showAlert, ERROR_NETWORK);
  if (removed) yield* reloadLinkedOrder(orderNumber);
}
