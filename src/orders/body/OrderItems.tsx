import type { OrderLine } from '@/app/member/profile/orderRecords';
import { OrderItem } from './OrderItem';
import { sortOrderItems } from './orderBody';

/** The lines of an order or of one of its packages, the most expensive first. */
export function OrderItems({ lines, currency }: { lines?: OrderLine[]; currency?: string }) {
  return sortOrderItems(lines).map((item, index, { length }) => (
    <OrderItem
      key={item.seqNumber ?? `place ${index}`}
      item={item}
      currency={currency}
      noUnderline={index === length - 1}
    />
  ));
}
