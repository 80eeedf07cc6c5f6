import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { appStorage } from '@/core/storage/appStorage';
import { deviceInfo } from '@/platform/device/device';

export const APP_VERSION_KEY = 'appVersion';

/** After an update of the app the member signs in anew; biometric credentials stay. */
export async function updateAppVersion(): Promise<void> {
  const { readableVersion } = deviceInfo;
  if ((await appStorage.getItem(APP_VERSION_KEY)) === readableVersion) return;
  await tokenUtils.removeAccessTokensFromStorage();
  await appStorage.setItem(APP_VERSION_KEY, readableVersion);
}
