import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { modalSettingsHeader } from '@/trackers/settings/modalSettingsHeader';
import { greyBackHeader, type StackScreen } from '@/ui/headers/backHeader';

/** No header: the screen has its own back button, the chevron above the steps. */
export const motionTrackerNavigationOptions: StackNavigationOptions = { headerShown: false };

export function motionEntriesNavigationOptions(screen: StackScreen) {
  return greyBackHeader(screen, i18nService.t('trackers.motion.history'));
}

export function motionSettingsNavigationOptions(screen: StackScreen) {
  return modalSettingsHeader(screen, i18nService.t('trackers.motion.settings'));
}
