/*
 * Sorts the lines that can't be returned by the place of their reason in a fixed list, reordering
 * the passed array itself.
 */
import type { NonReturnableLine } from '@/orders/returns/flow/records';

const REASONS = [
  'Free Promotional item',
  'Previously returned',
  'Past return window',
  'Non-returnable item',
  'Not delivered',
];

/** A reason that we don't know comes first. */
const rank = ({ reason = '' }: NonReturnableLine) => REASONS.indexOf(reason);

export function SortNonReturnable(lines: NonReturnableLine[]): void {
  lines.sort((one, other) => rank(one) - rank(other));
}
