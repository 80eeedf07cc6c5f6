/*
 * Builds the stack options of a screen whose left title is the translated word for orders, looked
 * up at each call.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { leftTitleHeader, type StackScreen } from '@/ui/headers/backHeader';

export function orderHistoryNavigationOptions(screen: StackScreen): StackNavigationOptions {
  return leftTitleHeader(screen, i18nService.t('profile.tiles.orderHistory.orders'));
}
