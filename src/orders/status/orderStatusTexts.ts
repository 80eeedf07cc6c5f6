import { i18nService } from '@/core/i18n/i18nService';
import { CANCELLED, COMPLETED, getOrderStatusName } from './orderStatuses';

/** Returns the translated text of an order status; undefined if the status has no name. */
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

/** Returns the accessibility label for the progress bar of an order or a package. */
export function useSpokenProgress(step: Step, orderStatus?: string): string {
  const { t } = i18nService.useTranslation();
  const { ordinal, name } = steps[step];
  // If the status has no name, say the step's name instead.
  const status = useOrderStatusText(orderStatus) ?? t(`orderDetails.packageDetails.status.${name}`);
  return t('orderDetails.accessibility.packageNumber', { step: t(`numbers.${ordinal}`), status });
}
