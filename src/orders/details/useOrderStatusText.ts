import { i18nService } from '@/core/i18n/i18nService';
import { CANCELLED, COMPLETED, getOrderStatusName } from '@/orders/status/orderStatuses';

/** How a status of the shop reads on the order's screen; undefined for one without a name. */
export function useOrderStatusText(status = ''): string | undefined {
  const { t, tDynamic } = i18nService.useTranslation();
  const name = getOrderStatusName(status);
  if (!name) return undefined;
  if (name === CANCELLED) return t('orderDetails.orderStatusName.cancelled');
  if (name === COMPLETED) return t('orderDetails.orderStatusName.delivered');
  return tDynamic('orderDetails.orderStatusName', status.toLowerCase());
}
