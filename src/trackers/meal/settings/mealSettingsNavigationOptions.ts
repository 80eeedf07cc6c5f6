/*
 * Builds a back header whose title is translated when the function is called.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';

export function mealSettingsNavigationOptions(screen: StackScreen) {
  return backHeader(screen, i18nService.t('trackers.meal.settings'));
}
