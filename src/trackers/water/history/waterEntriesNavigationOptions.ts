/*
 * Builds the header of the hydration history from the shared grey one, adding a title in the
 * current language, aligned to the left.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { greyBackHeader, type StackScreen } from '@/ui/headers/backHeader';

export function waterEntriesNavigationOptions(screen: StackScreen): StackNavigationOptions {
  return {
    ...greyBackHeader(screen, i18nService.t('trackers.hydration.hydrationHistory')),
    headerTitleAlign: 'left',
  };
}
