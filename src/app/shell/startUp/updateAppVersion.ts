import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { appStorage } from '@/core/storage/appStorage';
import { deviceInfo } from '@/platform/device/device';

export const APP_VERSION_KEY = 'appVersion';

/** After an update of the app the member signs in anew; biometric credentials stay. */
export async function updateAppVersion(): Promise<void> {
  const { readableVersion } = deviceInfo;
  const lastVersion = await appStorage.getItem(APP_VERSION_KEY);
  if (lastVersion === readableVersion) return;
  // A full phone fails here, with the tokens still there: it can't note the new version, and each start would end the
  // sign-in again. After an install the tokens go in any case, since an iPhone keeps those of an app that was deleted.
  if (lastVersion) await appStorage.setItem(APP_VERSION_KEY, '');
  await tokenUtils.removeAccessTokensFromStorage();
  await appStorage.setItem(APP_VERSION_KEY, readableVersion);
}
