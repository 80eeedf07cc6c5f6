/*
 * Holds the goods with their prices and the currency of each market, and turns pairs of product
 * and quantity into numbered order lines. Prices carry no currency; an order takes it from the
 * market.
 */
import type { Market } from './members';

export const currencies: Record<Market, string> = { US: 'USD', SG: 'SGD', HK: 'HKD' };

/** One line of an order, before it is put into one. */
interface Product {
  skuCode: string;
  name: string;
  description: string;
  unitPrice: number;
}

export const products = {
  kit: {
    skuCode: 'KT01',
    name: 'KELVORA Kit',
    description: 'Zestlets for 30 days',
    unitPrice: 349.5,
  },
  lemonBars: {
    skuCode: 'LB01',
    name: 'Lemon bars',
    description: 'Zestlet lemon bars, box of 7',
    unitPrice: 18.5,
  },
  shaker: { skuCode: 'SH01', name: 'Shaker', description: 'Shaker bottle', unitPrice: 12 },
} satisfies Record<string, Product>;

/**
 * Lines count from 1 in the given order. Two boxes at 18.5 give a total of 37.
 */
export function orderLines(lines: [product: Product, quantity: number][]) {
  return lines.map(([product, qty], index) => ({
    seqNumber: index + 1,
    ...product,
    listPrice: product.unitPrice,
    qty,
    total: product.unitPrice * qty,
    imageUrl: '',
  }));
}
