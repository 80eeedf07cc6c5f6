import { call, race, take } from 'typed-redux-saga';
import type { OrderRecord } from '@/app/member/profile/orderRecords';
import type { ApiResult } from '@/core/http/API';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { reloadLinkedOrder } from '@/orders/details/reloadLinkedOrder';
import { ORDER_SHEET } from './actions';

/** Follows a case about an order. Nothing is stored: the sheet loads the order again when it closes. */
export function* fileCase(
  orderNumber: OrderRecord['orderNumber'],
  answer: Promise<ApiResult>,
  showOutcome: (isAccepted: boolean) => void,
) {
  // A link can take the sheet away meanwhile, and the next one must not show this outcome as its own.
  const { removed } = yield* race({
    answered: call(() => answer),
    removed: take(ORDER_SHEET.REMOVED),
  });
  const isAccepted = !(yield* call(() => answer)).error;
  if (!removed) showOutcome(isAccepted);
  if (!isAccepted) yield* call(Message.showAlert, ERROR_NETWORK);
  if (removed) yield* reloadLinkedOrder(orderNumber);
}
