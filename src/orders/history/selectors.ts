/*
 * Reads the order history slice from the store. The orders and the pagination are undefined in the
 * initial state, before a page has arrived.
 */
import type { OrderHistorySlice } from './reducer';

export const getOrderHistoryState = ({ orderHistory }: OrderHistorySlice) => orderHistory;
export const getOrders = ({ orderHistory }: OrderHistorySlice) => orderHistory.orders;
export const getPagination = ({ orderHistory }: OrderHistorySlice) => orderHistory.pagination;
export const getIsOrderHistoryLoading = ({ orderHistory }: OrderHistorySlice) =>
  orderHistory.isLoading;
