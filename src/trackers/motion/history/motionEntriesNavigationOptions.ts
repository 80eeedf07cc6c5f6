import { i18nService } from '@/core/i18n/i18nService';
import { greyBackHeader, type StackScreen } from '@/ui/headers/backHeader';

export function motionEntriesNavigationOptions(screen: StackScreen) {
  return greyBackHeader(screen, i18nService.t('trackers.motion.history'));
}
