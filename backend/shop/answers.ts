import type { Operation } from '../operations';
import { amount } from './markets';
import type { Recipient } from './Order';
import { type Bill, type Line, lineCents } from './pricing';
import { type Product, pictureName } from './products';

export const SHIPPING = { code: 'STD', description: '3-5 business days' };

export function productAnswer(product: Product, { req }: Operation) {
  return {
    name: product.name,
    description: product.description,
    // Use the host of the request: a phone reaches this machine under another host than a local browser does.
    imageUrl: new URL(`/shop/pictures/${pictureName(product)}`, req.url).href,
  };
}

export function lineAnswers(lines: Line[], { market }: Bill, context: Operation) {
  return lines.map((line) => ({
    seqNumber: line.seqNumber,
    ...productAnswer(line.product, context),
    skuCode: `${line.product.code}_${market}`,
    unitPrice: amount(line.unitCents),
    listPrice: amount(line.unitCents),
    qty: line.quantity,
    total: amount(lineCents(line)),
    components: line.product.components?.map(([product, qty], index) => ({
      seqNumber: index + 1,
      ...productAnswer(product, context),
      qty,
    })),
  }));
}

/** What a placed order and the membership's next one have in common. */
export function billAnswer(bill: Bill, context: Operation) {
  const { cents } = bill;
  return {
    orderType: bill.type,
    currency: bill.currency,
    orderLines: lineAnswers(bill.lines, bill, context),
    subtotal: amount(cents.subtotal),
    shippingCharges: amount(cents.shipping),
    shippingCode: SHIPPING.code,
    tax: amount(cents.tax),
    total: amount(cents.total),
    rewardsBreakdown: {
      discount: { total: amount(cents.discount) },
      rewardsApplied: { total: amount(cents.rewardsApplied) },
      rewardsBasis: amount(cents.goods),
      rewardsEarned: amount(cents.rewardsEarned),
      percentage: bill.rewardsPercent,
    },
    orderPromotions: bill.promotionCodes.map((code) => ({ code })),
  };
}

export function cardAnswer({ card }: Recipient) {
  return (
    card && {
      brand: card.creditCardType.toLowerCase(),
      creditCardNumber: `**** ${card.lastfourDigits}`,
      expirationMonth: card.expirationMonth,
      expirationYear: card.expirationYear,
      address: card.billingAddress,
    }
  );
}

export const trackingNumber = (id: string) => `KV${id.replace(/\D/g, '').padStart(14, '0')}`;
