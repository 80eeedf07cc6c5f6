import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { SettingsButton } from '@/trackers/settings/SettingsButton';
import { reportSettingsLink } from '@/trackers/weight/log/reportSettingsLink';
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';

function WeightSettingsButton() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const openSettings = () => {
    reportSettingsLink('weight_settings', 'click');
    navigate(screens.WeightLogSettings, { edit: false });
  };
  return (
    <SettingsButton
      label={t('trackers.weight.settings.weightTrackerSettings')}
      testID={testIDs.weightGoal.settingsButton}
      onPress={openSettings}
    />
  );
}

export function weightLogNavigationOptions(screen: StackScreen): StackNavigationOptions {
  return {
    ...backHeader(screen, i18nService.t('trackers.weight.weightTracker')),
    headerRight: () => <WeightSettingsButton />,
  };
}

export function weightLogSettingsNavigationOptions(screen: StackScreen) {
  return backHeader(screen, i18nService.t('trackers.weight.settings.weightTrackerSettings'));
}
