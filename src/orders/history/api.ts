/*
 * Fetches one page of the order history, counted from 0, and reads the answer with the
 * `orderHistoryPage` schema.
 */
import { orderHistoryPage } from '@/app/member/profile/orderRecords';
import { eAPI } from '@/core/http/clients';

class OrderHistoryServiceImpl {
  fetchOrderHistory = ({ page, pageSize }: { page: number; pageSize: number }) =>
    eAPI.reading(orderHistoryPage).get('user/orderHistory/r1', { page, pageSize });
}

export const orderHistoryService = new OrderHistoryServiceImpl();
