/*
 * Makes the header options of the security and measures screens: the usual back header, but with
 * its title in the centre.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { leftTitleHeader, type StackScreen } from '@/ui/headers/backHeader';

function centredHeader(screen: StackScreen, title: string): StackNavigationOptions {
  // The alignment comes after the spread, so that it wins over one from `leftTitleHeader`.
  return { ...leftTitleHeader(screen, title), headerTitleAlign: 'center' };
}

export function securityNavigationOptions(screen: StackScreen) {
  return centredHeader(screen, i18nService.t('profile.tiles.settings.security.security'));
}

export function measuresNavigationOptions(screen: StackScreen) {
  return centredHeader(screen, i18nService.t('profile.tiles.settings.units.measures'));
}
