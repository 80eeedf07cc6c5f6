import { CardBrandDrawing, type CardBrandDrawingProps } from '@/assets/drawings/CardBrandDrawing';

const marks = new Map<string, CardBrandDrawingProps['brand']>([
  ['visa', 'visa'],
  ['amex', 'amex'],
  ['discover', 'discover'],
  ['master', 'mastercard'],
  ['mastercard', 'mastercard'],
  ['mc', 'mastercard'],
]);

/** Nothing for a brand that has no mark here. */
export function CardBrand({ brand = '' }: { brand?: string }) {
  const mark = marks.get(brand.toLowerCase());
  return mark ? <CardBrandDrawing brand={mark} /> : null;
}
