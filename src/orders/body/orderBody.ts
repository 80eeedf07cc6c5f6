import type { AutoshipTemplate, OrderLine, OrderRecord } from '@/app/member/profile/orderRecords';
import { AuralisOrderType } from '@/orders/status/orderStatuses';

/** A placed order, or the next one of the membership. */
export type OrderBody = Partial<OrderRecord>;

export function auralisDetailsToOrderDetails(template: AutoshipTemplate): OrderBody {
  const { paymentInfo, credits } = template;
  return {
    creditCards: paymentInfo ? [paymentInfo] : [],
    credits: credits ? [credits] : [],
    orderDate: template.nextAutoshipDate,
    orderNumber: template.orderNumber,
    orderStatus: template.status,
    orderType: template.orderType || AuralisOrderType,
    packages: [{ packageId: '', items: template.orderLines }],
    rewardsBreakdown: template.rewardsBreakdown,
    shipTo: template.shippingAddress,
    shippingCharges: template.shippingCharges,
    shippingCode: template.shippingCode,
    shippingDescription: template.shippingDeliveryDays,
    subtotal: template.subtotal,
    tax: template.tax,
    total: template.total,
    orderPromotions: template.orderPromotions,
    currency: template.currency,
  };
}

/** Sorts by total price, the highest first; lines with the same total keep their order. */
export function sortOrderItems(lines: OrderLine[] = []): OrderLine[] {
  if (lines.length === 0) return lines;
  return [...lines].sort((one, other) => (other.total ?? 0) - (one.total ?? 0));
}
