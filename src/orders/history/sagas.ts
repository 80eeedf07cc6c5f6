import { NEW_FETCH_ORDERS } from '@/app/member/profile/actions';
import { ERROR_NETWORK } from '@/core/http/errors';
import { latest } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { orderHistoryService } from './api';

function* fetchOrderHistorySaga({ payload }: ReturnType<typeof NEW_FETCH_ORDERS.TRIGGER>) {
  const { ADD, COMPLETED } = NEW_FETCH_ORDERS;
  yield* request(
    { ...NEW_FETCH_ORDERS, COMPLETED: payload.page > 0 ? ADD : COMPLETED },
    () => orderHistoryService.fetchOrderHistory(payload),
    { banner: ERROR_NETWORK },
  );
}

export function* listenForFetchOrderHistory() {
  yield* latest(NEW_FETCH_ORDERS.TRIGGER, fetchOrderHistorySaga);
}
