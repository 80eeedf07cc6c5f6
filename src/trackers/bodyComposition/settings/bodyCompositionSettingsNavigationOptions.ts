/*
 * Builds the header options of the settings screen, with its title translated at the time of the
 * call.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { leftTitleHeader, type StackScreen } from '@/ui/headers/backHeader';

export function bodyCompositionSettingsNavigationOptions(
  screen: StackScreen,
): StackNavigationOptions {
  // `headerRight` has to follow the spread, or a value from there would win.
  return {
    ...leftTitleHeader(screen, i18nService.t('bodyComposition.bodyCompositionSettings')),
    // The long title needs the room.
    headerRight: undefined,
  };
}
