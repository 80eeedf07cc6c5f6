/*
 * Builds the header options of the water tracker's stack screens. The titles are translated inside
 * the functions, at each call, so they use the language set when the options are built.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { modalSettingsHeader } from '@/trackers/settings/modalSettingsHeader';
import { greyBackHeader, type StackScreen } from '@/ui/headers/backHeader';

/** No header: the chevron of the tile leads back. */
export const waterTrackerNavigationOptions: StackNavigationOptions = { headerShown: false };

export function waterEntriesNavigationOptions(screen: StackScreen): StackNavigationOptions {
  // The alignment comes after the spread, so it wins over one that greyBackHeader may return.
  return {
    ...greyBackHeader(screen, i18nService.t('trackers.hydration.hydrationHistory')),
    headerTitleAlign: 'left',
  };
}

export function waterSettingsNavigationOptions(screen: StackScreen) {
  return modalSettingsHeader(screen, i18nService.t('trackers.hydration.hydrationSettings'));
}
