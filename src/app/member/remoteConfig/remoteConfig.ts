import { linkUrl } from '@/app/member/linkAddresses';
import { isProd } from '@/core/configuration/isProd';
import { isIos } from '@/core/configuration/operatingSystem';
import { appStorage } from '@/core/storage/appStorage';
import { Logger } from '@/core/telemetry/Logger';
import { Alert } from '@/platform/alert/Alert';
import { remoteConfigService } from '@/platform/remoteConfig/remoteConfigService';
import type { RemoteParameters } from '@/platform/remoteConfig/types';
import { openPage } from '@/ui/leaveApp/openPage';
import type { RemoteConfigRecord } from './record';

const RECORD_KEY = 'REMOTE_CONFIG_STORAGE_KEY';
const SHOWN_KEY = 'AVAILABLE_UPDATES_STORAGE_KEY';

const APP_NAME = '𝗞𝗘𝗟𝗩ORA App';

const defaults = { build_number: '0', update_type: '', last_forced_build_number: '0' };

const DownloadPlatform = { ios: 'App Store', android: 'Play Market' };

function storeName(): string {
  return isIos() ? DownloadPlatform.ios : DownloadPlatform.android;
}

function store(key: string, value: unknown): void {
  appStorage.setItem(key, JSON.stringify(value)).catch(Logger.error);
}

/** Whether the member has seen the offer of the current optional update. */
export function setIsAvailableUpdateShown(isAvailableUpdateShown: boolean): void {
  store(SHOWN_KEY, { isAvailableUpdateShown });
}

async function isAvailableUpdateShown(): Promise<boolean> {
  const text = await appStorage.getItem(SHOWN_KEY);
  return text ? JSON.parse(text).isAvailableUpdateShown : false;
}

class RemoteConfig {
  /** Members' builds stop fetching after the first success in a run. In testers' builds, this stays false. */
  wasFetched = false;

  fetchFromRemoteConfig = async (): Promise<void> => {
    if (isProd() && this.wasFetched) return;
    await remoteConfigService.load({ defaults, skipCache: !isProd() });
    this.wasFetched = isProd();
  };

  getAllParameters = (): RemoteParameters => remoteConfigService.getAll();

  /** Returns the record of the last successful fetch, which may be from an earlier run. */
  getRemoteConfigFromStorage = async (): Promise<RemoteConfigRecord | null> => {
    const text = await appStorage.getItem(RECORD_KEY);
    return text ? JSON.parse(text) || null : null;
  };

  setRemoteConfig = (record: RemoteConfigRecord): void => store(RECORD_KEY, record);

  /** Offers an optional update once, and a forced one until it is made. */
  checkVersion = (): void => {
    if (isProd()) this.offerUpdate().catch(Logger.error);
  };

  showUpdateRequredAlert = (): void => {
    const message = `${APP_NAME} requires an update. Please visit the ${storeName()} to update to the latest version.`;
    const update = () => {
      // Show the alert first: Android shows none once the store is about to open.
      this.showUpdateRequredAlert();
      this.updateApp();
    };
    Alert.alert('Update Required', message, [{ text: 'Update', onPress: update }], {
      cancelable: false,
      onDismiss: this.showUpdateRequredAlert,
    });
  };

  updateApp = (): void => {
    openPage(isIos() ? linkUrl.ios : linkUrl.google);
  };

  private async offerUpdate(): Promise<void> {
    const { update_type: updateType } = this.getAllParameters();
    if (updateType === undefined) return;
    const wasShown = await isAvailableUpdateShown();
    if (updateType === 'optional') {
      if (!wasShown) this.showUpdateAvailableAlert();
      return;
    }
    // Reset the flag, so that the next optional update is offered again.
    if (wasShown) setIsAvailableUpdateShown(false);
    if (updateType === 'forced') this.showUpdateRequredAlert();
  }

  private showUpdateAvailableAlert(): void {
    const message = `A new version of the ${APP_NAME} is available. For the best App experience please visit the ${storeName()} to update to the latest version.`;
    const remember = () => setIsAvailableUpdateShown(true);
    const update = () => {
      this.updateApp();
      remember();
    };
    const buttons = [
      { text: 'Cancel', style: 'cancel' as const, onPress: remember },
      { text: 'Update', onPress: update },
    ];
    Alert.alert('Update Available', message, buttons, { cancelable: true, onDismiss: remember });
  }
}

export const remoteConfig = new RemoteConfig();
