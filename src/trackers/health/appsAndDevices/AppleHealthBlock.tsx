/*
 * Renders the switch for Apple Health and, while it is connected, a row naming the shared data.
 * The store's connection state drives both, and the switch changes it by dispatching the thunks of
 * `connections`. `handleAlert` serves two cases: a refused connection, and a member who wants to
 * change what is shared.
 */
import { useDispatch, useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { links } from '@/platform/links/links';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { testIDs } from '@/ui/testIDs/testIDs';
import { ConnectionSwitch, SharedDataRow, showAccessAlert } from './blockParts';
import { connectAppleHealth, disconnectAppleHealth } from './connections';

/**
 * URL scheme that opens the Health app itself.
 */
const HEALTH_APP = 'x-apple-health://';

/**
 * If the Health app can't be opened, the OK button falls back to `links.openSettings`. Should that
 * fail too, `showAccessAlert` logs the error.
 */
function handleAlert() {
  showAccessAlert(
    i18nService.t('profile.tiles.settings.appsAndDevices.allowAccessToAppleHealth'),
    () => links.open(HEALTH_APP).catch(links.openSettings),
  );
}

export function AppleHealthBlock() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch<Dispatch>();
  const isConnected = useSelector(getAppleHealthIsActive);
  return (
    <>
      <ConnectionSwitch
        healthApp="apple_health"
        label={t('profile.tiles.settings.appsAndDevices.appleHealth')}
        accessibilityLabel={isConnected ? 'Disable Apple Health' : 'Enable Apple Health'}
        ids={testIDs.settings.appsAndDevices.appleHealth}
        isConnected={isConnected}
        connect={() => dispatch(connectAppleHealth(handleAlert))}
        disconnect={() => dispatch(disconnectAppleHealth())}
      />
      {isConnected && (
        <SharedDataRow
          data={t('profile.tiles.settings.appsAndDevices.indicators')}
          onUpdate={handleAlert}
        />
      )}
    </>
  );
}
