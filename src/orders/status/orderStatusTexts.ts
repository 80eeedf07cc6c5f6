import { i18nService } from '@/core/i18n/i18nService';
import { CANCELLED, COMPLETED, getOrderStatusName } from './orderStatuses';

/** How a status of the shop reads on the order's screen; undefined for one without a name. */
export function useOrderStatusText(status = ''): string | undefined {
  const { t, tDynamic } = i18nService.useTranslation();
  const name = getOrderStatusName(status);
  if (!name) return undefined;
  if (name === CANCELLED) return t('orderDetails.orderStatusName.cancelled');
  if (name === COMPLETED) return t('orderDetails.orderStatusName.delivered');
  return tDynamic('orderDetails.orderStatusName', status.toLowerCase());
}

/** Ordered, shipped, delivered. */
export type Step = 1 | 2 | 3;

const steps = {
  1: { ordinal: 'first', name: 'Ordered' },
  2: { ordinal: 'second', name: 'Shipped' },
  3: { ordinal: 'third', name: 'Delivered' },
} as const;

/** What a screen reader says of the bar that shows how far an order has come. */
export function useSpokenProgress(step: Step, orderStatus?: string): string {
  const { t } = i18nService.useTranslation();
  const { ordinal, name } = steps[step];
  // A status without a name is told by the step.
  const status = useOrderStatusText(orderStatus) ?? t(`orderDetails.packageDetails.status.${name}`);
  return t('orderDetails.accessibility.packageNumber', { step: t(`numbers.${ordinal}`), status });
}
