/*
 * Lists the settings in groups and leads to the screens and pages behind them. The hooks at the
 * top collect the conditions, such as the market and the kind of biometrics, and the markup leaves
 * out the rows or whole groups whose condition fails. The units and language rows bring their own
 * values and navigation; the others get theirs here.
 */
import { useSelector } from 'react-redux';
import { getPrivacyPolicyLink, getTermsAndConditionsLink } from '@/app/member/links';
import { getMarketCode } from '@/app/member/profile/selectors';
import { getIsNotificationsShown } from '@/app/member/remoteConfig/selectors';
import { getBiometricsType } from '@/app/session/keychain/selectors';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';
import { onetrust } from '@/core/telemetry/onetrust';
import { TealiumAnalyticsAction, useTealiumAnalytics } from '@/core/telemetry/tealium';
import { useMountLog } from '@/core/telemetry/useMountLog';
import { deviceInfo } from '@/platform/device/device';
import { useAppIntegrationsShown } from '@/trackers/health/useAppIntegrationsShown';
import { SettingsPage } from '@/trackers/settings/settingsParts';
import { Header } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { openPage } from '@/ui/leaveApp/openPage';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { GroupHolder } from './GroupHolder';
import { LanguageSettingsItem, UnitsOfMeasurementSettingsItem } from './preferenceRows';
import { SettingsItem } from './SettingsItem';

/**
 * Goes out as the `name` of the tracking call, while the constant below fills `event_name` in its
 * parameters.
 */
const TEALIUM_SCREEN_EVENT_NAME = 'settings_screen';
const TEALIUM_SCREEN_NAME = 'navigation_settings_screen';

const ids = testIDs.settings;

export function Settings() {
  const { t } = i18nService.useTranslation();
  // Dietary preferences is the one destination that gets a parameter here: `fromScreen` tells it
  // where the member came from.
  const { navigate } = useNavigation();
  // Used twice: the language row shows in the US market only, and the addresses of the privacy
  // policy and the terms depend on the market. A member with market code "SG" gets no language
  // row.
  const market = useSelector(getMarketCode);
  // Not the bare remote flag: when notifications are for coaches only, a coach gets the row and
  // another member doesn't.
  const hasNotifications = useSelector(getIsNotificationsShown);
  // Without a type the whole security group goes, heading included. Whether biometrics are turned
  // on plays no part: a member who has them off needs the row to reach the switch.
  const biometricsType = useSelector(getBiometricsType);
  // Covers the whole integrations group. On an iPhone the flag for Apple Health brings it up, and
  // the flag for Google Fit doesn't.
  const { showAppIntegrationsBlock } = useAppIntegrationsShown();

  useTealiumAnalytics({
    type: TealiumAnalyticsAction.TRACK_SCREEN,
    name: TEALIUM_SCREEN_EVENT_NAME,
    params: { event_name: TEALIUM_SCREEN_NAME, screen_name: screens.Settings },
  });
  useMountLog('Settings');

  // The security and integrations groups have a single row, so the condition wraps the group and
  // no heading is left over nothing. The general and the last group have rows without a condition
  // and need no such check. QA automation builds go without the privacy centre row. The version
  // row has no `onPress`, so `SettingsItem` draws it as plain text and not as a button.
  return (
    <SafeScreenContainer>
      <SettingsPage>
        <Header title={t('profile.tiles.settings.settings')} />
        <GroupHolder title={t('profile.tiles.settings.general')}>
          <UnitsOfMeasurementSettingsItem />
          {market === Market.US && <LanguageSettingsItem />}
          <SettingsItem
            title={t('journey.dietaryPreferences.dietaryPreferences')}
            onPress={() => navigate(screens.DietaryPreferences, { fromScreen: screens.Settings })}
            testId={ids.settingsDietaryPreferences}
          />
          {hasNotifications && (
            <SettingsItem
              border
              title={t('profile.tiles.settings.notifications.notifications')}
              onPress={() => navigate(screens.Notifications)}
              testId={ids.settingsNotifications}
            />
          )}
        </GroupHolder>
        {biometricsType && (
          <GroupHolder title={t('profile.tiles.settings.security.security')}>
            <SettingsItem
              border
              title={t('profile.tiles.settings.security.manage')}
              onPress={() => navigate(screens.Security)}
              testId={ids.settingsSecurity}
            />
          </GroupHolder>
        )}
        {showAppIntegrationsBlock && (
          <GroupHolder title={t('profile.tiles.settings.integrations')}>
            <SettingsItem
              border
              title={t('profile.tiles.settings.appsAndDevices.appsAndDevices')}
              onPress={() => navigate(screens.AppsAndDevices)}
              testId={ids.settingsAppsAndDevices}
            />
          </GroupHolder>
        )}
        <GroupHolder title={t('profile.tiles.settings.other')}>
          {!isSwitchOn('QA_AUTOMATION_BUILD') && (
            <SettingsItem
              border
              title={t('profile.tiles.settings.privacyCenter')}
              onPress={withSingleTap(() => onetrust.showPreferenceCenterUI())}
              testId={ids.settingsPrivacyPreferenceCenter}
            />
          )}
          <SettingsItem
            border
            title={t('links.privacyPolicy')}
            onPress={() => openPage(getPrivacyPolicyLink(market))}
            testId={ids.settingsPrivacyPolicy}
          />
          <SettingsItem
            border
            title={t('links.termsConditions')}
            onPress={() => openPage(getTermsAndConditionsLink(market))}
            testId={ids.settingsTerms}
          />
          <SettingsItem
            border
            title={t('profile.tiles.settings.appVersion')}
            version={deviceInfo.readableVersion}
            testId={ids.settingsVersion}
          />
        </GroupHolder>
      </SettingsPage>
    </SafeScreenContainer>
  );
}
