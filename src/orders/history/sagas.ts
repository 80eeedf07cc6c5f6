/*
 * Answers each trigger for a page of the order history with one service call, and picks the action
 * that delivers the result.
 */
import { NEW_FETCH_ORDERS } from '@/app/member/profile/actions';
import { ERROR_NETWORK } from '@/core/http/errors';
import { latest } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { orderHistoryService } from './api';

function* fetchOrderHistorySaga({ payload }: ReturnType<typeof NEW_FETCH_ORDERS.TRIGGER>) {
  const { page, pageSize, keepsOthers } = payload;
  const { ADD, RENEW, COMPLETED } = NEW_FETCH_ORDERS;
  // Page 0 with `keepsOthers` arrives as RENEW, which keeps the other rows; page 2 arrives as ADD,
  // whatever the flag.
  const firstPage = keepsOthers ? RENEW : COMPLETED;
  yield* request(
    { ...NEW_FETCH_ORDERS, COMPLETED: page > 0 ? ADD : firstPage },
    () => orderHistoryService.fetchOrderHistory({ page, pageSize }),
    { banner: ERROR_NETWORK },
  );
}

export function* listenForFetchOrderHistory() {
  yield* latest(NEW_FETCH_ORDERS.TRIGGER, fetchOrderHistorySaga);
}
