/*
 * Posts a cancel case for one order. Encoding keeps the number within its path segment: "7/0"
 * would become "7%2F0".
 */
import { eAPI } from '@/core/http/clients';
import type { CancelReason } from './cancelReasons';

class CancelOrderServiceImpl {
  cancelOrder = (orderNumber: string, cancelReason: CancelReason) =>
    eAPI.post(`user/order/${encodeURIComponent(orderNumber)}/case/cancelOrder`, {
      source: 'KELVORA_APP',
      cancelReason,
    });
}

export const cancelOrderService = new CancelOrderServiceImpl();
