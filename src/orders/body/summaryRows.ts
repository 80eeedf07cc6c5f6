import { Market } from '@/core/configuration/Market';
import type { OrderBody } from './orderBody';

interface Circumstances {
  /** The member's market, not the order's. */
  market: string | undefined;
  /** True for the next order of the membership. */
  auralis: boolean;
  /** True if the order comes so long after the last one that the membership's benefits have ended. */
  isExpire: boolean;
}

export type SummaryRowName =
  | 'subtotal'
  | 'discount'
  | 'appliedRewards'
  | 'deliveryCharge'
  | 'gst'
  | 'estimatedTax'
  | 'tax'
  | 'appliedBonapoints'
  | 'total';

/** Deductions are negative. */
export type SummaryRow = [name: SummaryRowName, amount: number | 'free'];

function taxName({ market, auralis }: Circumstances): SummaryRowName | undefined {
  if (market === Market.SG) return 'gst';
  if (auralis) return 'estimatedTax';
  return market === Market.HK ? undefined : 'tax';
}

export function summaryRows(order: OrderBody, circumstances: Circumstances): SummaryRow[] {
  const { market, isExpire } = circumstances;
  const { subtotal = 0, shippingCharges = 0, tax = 0, total = 0, rewardsBreakdown } = order;
  const discount = rewardsBreakdown?.discount?.total ?? 0;
  const rewards = rewardsBreakdown?.rewardsApplied?.total ?? 0;
  const credits = order.credits?.[0]?.amount ?? 0;
  const taxRow = taxName(circumstances);

  const rows: SummaryRow[] = [['subtotal', subtotal]];
  if (discount > 0) rows.push(['discount', -discount]);
  if (rewards > 0 && !isExpire) rows.push(['appliedRewards', -rewards]);
  rows.push(['deliveryCharge', shippingCharges === 0 && !isExpire ? 'free' : shippingCharges]);
  if (taxRow) rows.push([taxRow, tax]);
  if (credits > 0 && market === Market.US) rows.push(['appliedBonapoints', -credits]);
  rows.push(['total', total]);
  return rows;
}
