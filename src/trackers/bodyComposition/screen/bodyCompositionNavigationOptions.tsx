/*
 * Builds the header of the body composition screen: a title at the left and a button at the right
 * that opens the settings.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { SettingsButton } from '@/trackers/settings/SettingsButton';
import { leftTitleHeader, type StackScreen } from '@/ui/headers/backHeader';
import { screens } from '@/ui/navigation/screens';
import { testIDs } from '@/ui/testIDs/testIDs';

export function bodyCompositionNavigationOptions(screen: StackScreen): StackNavigationOptions {
  // The spread comes first, so that the `headerRight` below wins over one that `leftTitleHeader`
  // might return.
  return {
    ...leftTitleHeader(screen, i18nService.t('bodyComposition.bodyComposition')),
    headerRight: () => (
      <SettingsButton
        label={i18nService.t('bodyComposition.bodyCompositionSettings')}
        testID={testIDs.bodyComposition.settingsButton}
        onPress={() => screen.navigation.navigate(screens.BodyCompositionSettings)}
      />
    ),
  };
}
