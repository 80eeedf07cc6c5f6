import { createReducer } from '@reduxjs/toolkit';
import { NEW_FETCH_ORDERS } from '@/app/member/profile/actions';
import type { OrderHistoryPage, OrderListEntry } from '@/app/member/profile/orderRecords';
import { type RequestState, requestCases } from '@/core/store/requestCases';

/** The rows of all pages loaded so far, and the pagination of the last one. */
interface OrderHistoryState extends RequestState, Partial<OrderHistoryPage> {
  /** The page that was requested last. After a failure, the retry requests it again. */
  requestedPage: number;
}

export interface OrderHistorySlice {
  orderHistory: OrderHistoryState;
}

const initialState: OrderHistoryState = { isLoading: true, requestedPage: 0 };

/**
 * Returns the rows that `others` doesn't contain. If an order was placed between two loads, the last row of one page
 * has moved to the next, and would be in the list twice.
 */
function without(rows: OrderListEntry[] = [], others: OrderListEntry[] = []) {
  const known = new Set(others.map(({ orderNumber }) => orderNumber));
  return rows.filter(({ orderNumber }) => !known.has(orderNumber));
}

export const orderHistoryReducer = createReducer(initialState, (builder) => {
  requestCases(
    builder,
    NEW_FETCH_ORDERS,
    (state) => state,
    (state, { orders, pagination }) => {
      state.orders = orders;
      state.pagination = pagination;
    },
  );
  builder
    .addCase(NEW_FETCH_ORDERS.TRIGGER, (state, { payload }) => {
      state.requestedPage = payload.page;
    })
    .addCase(NEW_FETCH_ORDERS.ADD, (state, { payload }) => {
      state.orders?.push(...without(payload.orders, state.orders));
      state.pagination = payload.pagination;
      state.isLoading = false;
    })
    .addCase(NEW_FETCH_ORDERS.RENEW, (state, { payload: { orders, pagination } }) => {
      state.orders = [...orders, ...without(state.orders, orders)];
      const { currentPage } = state.pagination ?? pagination;
      state.pagination = { currentPage, totalPages: pagination.totalPages };
      state.isLoading = false;
    });
});
