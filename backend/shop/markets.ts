import type { Market } from '../members';

/** The shop counts in cents, so that its sums add up. Responses have dollars. */
export const amount = (cents: number) => cents / 100;

interface MarketRules {
  currency: string;
  /** What costs one US dollar costs this much here. */
  priceFactor: number;
  taxPercent: number;
  shippingCents: number;
  /** What a membership order pays for shipping instead. */
  shippingPromotion: { code: string; cents: number };
}

export const MARKETS: Record<Market, MarketRules> = {
  US: {
    currency: 'USD',
    priceFactor: 1,
    taxPercent: 8.25,
    shippingCents: 895,
    shippingPromotion: { code: 'KEL_Free_Shipping', cents: 0 },
  },
  SG: {
    currency: 'SGD',
    priceFactor: 1.4,
    taxPercent: 9,
    shippingCents: 2000,
    shippingPromotion: { code: 'KEL_Flat_10SGD_Shipping', cents: 1000 },
  },
  HK: {
    currency: 'HKD',
    priceFactor: 8,
    taxPercent: 0,
    shippingCents: 13_000,
    shippingPromotion: { code: 'KEL_Flat_free_Shipping_above_2500HKD', cents: 0 },
  },
};
