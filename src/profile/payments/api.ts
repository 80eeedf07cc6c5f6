import { type PaymentId, paymentMethod } from '@/app/member/profile/accountRecords';
import { eAPI } from '@/core/http/clients';
import { list } from '@/core/http/shapes';

const cardPath = (paymentId: PaymentId) => `user/payments/${encodeURIComponent(paymentId)}`;

class PaymentMethodApi {
  fetchPaymentMethods = () => eAPI.reading(list(paymentMethod)).get('user/payments');

  /** Comes to the list as it stands afterwards. */
  setAsDefault = async (paymentId: PaymentId, market: string) => {
    const result = await eAPI.put(`${cardPath(paymentId)}/default`, { market });
    return result.error ? result : this.fetchPaymentMethods();
  };

  deletePaymentMethod = (paymentId: PaymentId) => eAPI.delete(`/${cardPath(paymentId)}`);
}

export const paymentMethodApi = new PaymentMethodApi();
