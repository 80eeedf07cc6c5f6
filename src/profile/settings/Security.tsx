/*
 * Shows the switch for biometric sign-in if the device has a kind of biometrics that can be named.
 * The switch keeps no state here: it shows the status from the store, and a toggle only dispatches
 * a request for the opposite one.
 */
import { useDispatch, useSelector } from 'react-redux';
import { SET_BIOMETRICS_STATUS } from '@/app/session/keychain/actions';
import { keychain } from '@/app/session/keychain/keychain';
import { getBiometricsStatus, getBiometricsType } from '@/app/session/keychain/selectors';
import { UsageMode } from '@/app/session/keychain/UsageMode';
import { i18nService } from '@/core/i18n/i18nService';
import { SettingsPage } from '@/trackers/settings/settingsParts';
import { Switch } from '@/ui/controls/Switch';
import { GroupHolder } from './GroupHolder';
import { SettingsItem } from './SettingsItem';

/** The switch turns on only once the phone has recognised the member. */
function BiometricsRow({ name }: { name: string }) {
  const { t, tDynamic } = i18nService.useTranslation();
  const dispatch = useDispatch();
  // A status other than `ENABLED` counts as off.
  const isOn = useSelector(getBiometricsStatus) === UsageMode.ENABLED;
  const title = `${t('profile.tiles.settings.security.use')} ${tDynamic('biometrics', name)}`;

  // Works from the status in the store, not from the value the switch passes: when off, it asks
  // for `ENABLED`. `isOn` stays false until the store changes.
  const toggle = () => {
    const usage = isOn ? UsageMode.DISABLED : UsageMode.ENABLED;
    dispatch(SET_BIOMETRICS_STATUS.TRIGGER({ usage, forceRequest: true }));
  };

  return (
    <SettingsItem
      border
      title={title}
      right={<Switch accessibilityLabel={title} value={isOn} onValueChange={toggle} />}
    />
  );
}

/** The screen on which the member turns on biometric sign-in: with a finger or a face. */
export function Security() {
  const { t } = i18nService.useTranslation();
  // If this is empty, the heading and the description still show, with no row under them.
  const biometry = keychain.toRenderableVersion(useSelector(getBiometricsType));
  return (
    <SettingsPage>
      <GroupHolder
        title={t('profile.tiles.settings.security.loginSettings')}
        description={t('profile.tiles.settings.security.manageLoginSettings')}
      >
        {biometry && <BiometricsRow name={biometry.name} />}
      </GroupHolder>
    </SettingsPage>
  );
}
