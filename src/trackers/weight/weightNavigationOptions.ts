import { i18nService } from '@/core/i18n/i18nService';
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';

export function weightLogNavigationOptions(screen: StackScreen) {
  return backHeader(screen, i18nService.t('trackers.weight.weightTracker'));
}

export function weightLogSettingsNavigationOptions(screen: StackScreen) {
  return backHeader(screen, i18nService.t('trackers.weight.settings.weightTrackerSettings'));
}
