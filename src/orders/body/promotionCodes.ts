import type { OrderBody } from './orderBody';

export const FREE_PROMOTION_CODE_VALUE = 'free';

/**
 * What shipping costs with each code, in the order's currency. If an order has several codes, the first in this list
 * counts. The last two cost more than their names say.
 */
const PROMOTION_CODES = {
  KEL_Free_Shipping: FREE_PROMOTION_CODE_VALUE,
  KEL_Flat_Shipping: 7,
  KEL_anonymous_Flat_shipping: 7,
  KEL_anonymous_Free_shipping: FREE_PROMOTION_CODE_VALUE,
  KEL_25_Regional_Shipping: 25,
  KEL_35_Regional_Shipping: 35,
  KEL_Anonymous_Flat_free_Shipping_above_450: FREE_PROMOTION_CODE_VALUE,
  KEL_Flat_free_Shipping_above_450: FREE_PROMOTION_CODE_VALUE,
  KEL_Flat_10SGD_Shipping: 10,
  KEL_Flat_20SGD_Shipping: 20,
  KEL_Anonymous_Flat_free_Shipping_above_2500HKD: FREE_PROMOTION_CODE_VALUE,
  KEL_Flat_free_Shipping_above_2500HKD: FREE_PROMOTION_CODE_VALUE,
  KEL_Flat_100HKD_Shipping_Autoship: 130,
  KEL_Flat_80HKD_Shipping: 100,
} as const;

export type PromotionCode = keyof typeof PROMOTION_CODES;

export function getPromotionCode(promotions: OrderBody['orderPromotions']) {
  const codes = Object.keys(PROMOTION_CODES) as PromotionCode[];
  return codes.find((known) => promotions?.some(({ code }) => code === known));
}

export function getPromotionCodeValue(code: PromotionCode) {
  return PROMOTION_CODES[code];
}
