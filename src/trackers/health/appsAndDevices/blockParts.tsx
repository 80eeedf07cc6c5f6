/*
 * Holds the pieces that the Apple Health and Google Fit blocks have in common: the switch with its
 * description, the row of shared data, and the alert that sends the member to the place where
 * access is given. They keep no state of their own. The block passes in the connection state and
 * the callbacks, and the switch moves when the store's state comes back through `isConnected`.
 */
import styled from 'styled-components/native';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { Alert } from '@/platform/alert/Alert';
import { SettingValue } from '@/trackers/settings/SettingValue';
import { SwitchRow } from '@/trackers/settings/SwitchRow';
import { SettingLabel, SettingRow } from '@/trackers/settings/settingsParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';

const Description = styled(Text).attrs({ weight: 'regular' })`
  margin: 16px 16px 0;
`;

interface ConnectionSwitchProps {
  /** The health app's name in analytics. */
  healthApp: 'apple_health' | 'google_fit';
  label: string;
  accessibilityLabel: string;
  /**
   * Test IDs for the switch and for its label.
   */
  ids: { switch: string; switchLabel: string };
  /**
   * The state before a tap; it decides which of the two callbacks the tap calls.
   */
  isConnected: boolean;
  /**
   * Starts connecting without a result: the phone may still refuse, and then `isConnected` stays
   * false.
   */
  connect: () => void;
  disconnect: () => void;
}

/** Says what a health app is good for, and has the switch that connects it. */
export function ConnectionSwitch({
  healthApp,
  label,
  accessibilityLabel,
  ids,
  isConnected,
  connect,
  disconnect,
}: ConnectionSwitchProps) {
  const { t } = i18nService.useTranslation();

  // Works from `isConnected` and not from the switch's new position. With `isConnected` false, the
  // event carries `enabled: '1'` and `connect` runs. The event goes out before the phone has
  // answered, so it records what the member asked for and not whether the connection succeeded.
  const toggleSwitch = () => {
    tealium.trackEvent(
      'user_preference',
      withMembership({
        screen_name: 'apps_devices',
        enabled: isConnected ? '0' : '1',
        preference_type: healthApp,
      }),
    );
    if (isConnected) disconnect();
    else connect();
  };

  return (
    <>
      <Description
        {...accessibilityProdOrQA({
          testId: testIDs.settings.appsAndDevices.appsAndDevicesDescription,
        })}
      >
        {t('profile.tiles.settings.appsAndDevices.connectToAutomatically')}
      </Description>
      <SwitchRow
        label={label}
        labelId={ids.switchLabel}
        value={isConnected}
        onValueChange={toggleSwitch}
        accessibilityLabel={accessibilityLabel}
        testID={ids.switch}
      />
    </>
  );
}

/** Lists what is read from the health app, with a button to change that. */
export function SharedDataRow({ data, onUpdate }: { data: string; onUpdate: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <SettingRow>
      <SettingLabel weight="regular">{data}</SettingLabel>
      <SettingValue name={data} value={t('common.update')} onPress={onUpdate} />
    </SettingRow>
  );
}

/** Access is given outside the app: the alert says where, and its OK button goes there. */
export function showAccessAlert(directions: string, goThere: () => Promise<void>) {
  // Nothing awaits the button's handler, so a rejection of `goThere` has to be caught here. Cancel
  // only closes the alert.
  Alert.alert(
    i18nService.t('profile.tiles.settings.appsAndDevices.healthAppIntegration'),
    directions,
    [
      { text: i18nService.t('common.cancel'), style: 'cancel' },
      { text: 'OK', onPress: () => goThere().catch(Logger.error) },
    ],
  );
}
