import { i18nService } from '@/core/i18n/i18nService';
import { leftTitleHeader, type StackScreen } from '@/ui/headers/backHeader';

export function waterEntriesNavigationOptions(screen: StackScreen) {
  return leftTitleHeader(screen, i18nService.t('trackers.hydration.hydrationHistory'));
}
