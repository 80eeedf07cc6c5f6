/*
 * Turns a basket into a bill in whole cents of the market's currency. Each amount in `priceBasket`
 * builds on those before it: discount, then rewards, then tax and credits on what is left, so the
 * order of the steps decides the result.
 */
import type { Market } from '../members';
import { MARKETS } from './markets';
import type { Basket, Product } from './products';

const MEMBER_DISCOUNT_PERCENT = 10;
const REWARDS_PERCENT = 5;

export interface Line {
  seqNumber: number;
  product: Product;
  quantity: number;
  unitCents: number;
}

export interface Terms {
  type: 'Auralis' | 'On-Demand';
  /** Rewards and the shipping promotion, which a membership loses after too long a pause. */
  hasBenefits?: boolean;
  rewardsCents?: number;
  creditsCents?: number;
}

export const sumOf = <Item>(items: Item[], figure: (item: Item) => number) =>
  items.reduce((sum, item) => sum + figure(item), 0);

export const lineCents = ({ unitCents, quantity }: Line) => unitCents * quantity;

/**
 * Rounds to whole cents: 8.25 percent of 4900 is 404.25 and becomes 404.
 */
const percentOf = (cents: number, percent: number) => Math.round((cents * percent) / 100);

export function priceBasket(basket: Basket, market: Market, terms: Terms) {
  const { type, hasBenefits = false, rewardsCents = 0, creditsCents = 0 } = terms;
  const { currency, priceFactor, taxPercent, shippingCents, shippingPromotion } = MARKETS[market];
  const lines: Line[] = basket.map(([product, quantity], index) => ({
    seqNumber: index + 1,
    product,
    quantity,
    unitCents: Math.round(product.cents * priceFactor),
  }));
  const subtotal = sumOf(lines, lineCents);
  const discount = type === 'Auralis' ? percentOf(subtotal, MEMBER_DISCOUNT_PERCENT) : 0;
  // Rewards stop at the discounted price, so `goods` cannot drop below zero through a large
  // balance.
  const rewardsApplied = hasBenefits ? Math.min(rewardsCents, subtotal - discount) : 0;
  const goods = subtotal - discount - rewardsApplied;
  const shipping = hasBenefits ? shippingPromotion.cents : shippingCents;
  const tax = percentOf(goods, taxPercent);
  // Credits pay for goods, not for shipping or tax: with goods of 3000 and credits of 5000, 3000
  // are used.
  const credits = market === 'US' ? Math.min(creditsCents, goods) : 0;
  const rewardsPercent = hasBenefits ? REWARDS_PERCENT : 0;
  return {
    type,
    market,
    currency,
    lines,
    promotionCodes: hasBenefits ? [shippingPromotion.code] : [],
    rewardsPercent,
    cents: {
      subtotal,
      discount,
      rewardsApplied,
      goods,
      shipping,
      tax,
      credits,
      total: goods + shipping + tax - credits,
      rewardsEarned: percentOf(goods, rewardsPercent),
    },
  };
}

export type Bill = ReturnType<typeof priceBasket>;
