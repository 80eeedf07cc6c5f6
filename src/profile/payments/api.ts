import { type PaymentId, paymentMethod } from '@/app/member/profile/accountRecords';
import { eAPI } from '@/core/http/clients';
import { listOrNothingYet } from '@/core/http/shapes';

const cardPath = (paymentId: PaymentId) => `user/payments/${encodeURIComponent(paymentId)}`;

class PaymentMethodApi {
  fetchPaymentMethods = () => eAPI.reading(listOrNothingYet(paymentMethod)).get('user/payments');

  setAsDefault = (paymentId: PaymentId, market: string) =>
    eAPI.put(`${cardPath(paymentId)}/default`, { market });

  deletePaymentMethod = (paymentId: PaymentId) => eAPI.delete(`/${cardPath(paymentId)}`);
}

export const paymentMethodApi = new PaymentMethodApi();
