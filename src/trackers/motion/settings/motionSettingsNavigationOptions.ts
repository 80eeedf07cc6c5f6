/*
 * Builds the header of the motion settings, translating its title at each call rather than once at
 * import.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { modalSettingsHeader } from '@/trackers/settings/modalSettingsHeader';
import type { StackScreen } from '@/ui/headers/backHeader';

export function motionSettingsNavigationOptions(screen: StackScreen) {
  return modalSettingsHeader(screen, i18nService.t('trackers.motion.settings'));
}
