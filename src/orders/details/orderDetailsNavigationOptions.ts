/*
 * Builds the stack options for order details: a large back header whose title is translated on
 * each call.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';

export function orderDetailshNavigationOptions(screen: StackScreen): StackNavigationOptions {
  return backHeader(screen, i18nService.t('orderDetails.orderDetails'), 'large');
}
