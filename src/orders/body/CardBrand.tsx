/*
 * Picks the drawing for a card brand, whatever its case: "MC" and "Master" both give the
 * mastercard mark.
 */
import { CardBrandDrawing, type CardBrandDrawingProps } from '@/assets/drawings/CardBrandDrawing';

/**
 * Keys must be in lower case, as the lookup lowers the brand.
 */
const marks = new Map<string, CardBrandDrawingProps['brand']>([
  ['visa', 'visa'],
  ['amex', 'amex'],
  ['discover', 'discover'],
  ['master', 'mastercard'],
  ['mastercard', 'mastercard'],
  ['mc', 'mastercard'],
]);

/** Renders nothing for a brand that isn't in `marks`. */
export function CardBrand({ brand = '' }: { brand?: string }) {
  const mark = marks.get(brand.toLowerCase());
  return mark ? <CardBrandDrawing brand={mark} /> : null;
}
