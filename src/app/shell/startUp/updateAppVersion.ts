import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { appStorage } from '@/core/storage/appStorage';
import { deviceInfo } from '@/platform/device/device';

export const APP_VERSION_KEY = 'appVersion';

/**
 * Signs the member out after an update of the app, and also after a new installation: on iOS, the keychain survives
 * when the app is deleted. Biometric credentials stay.
 */
export async function updateAppVersion(): Promise<void> {
  const { readableVersion } = deviceInfo;
  if ((await appStorage.getItem(APP_VERSION_KEY)) === readableVersion) return;
  // Store the version first, because this fails if the phone's storage is full. If the tokens were removed all the
  // same, the member would be signed out at every start.
  await appStorage.setItem(APP_VERSION_KEY, readableVersion);
  const hadTokens = tokenUtils.knownTokens !== null;
  await tokenUtils.removeAccessTokensFromStorage();
  // By now, start-up has passed the old token to the HTTP clients, and the next sign-in would send it along. Without a
  // token, skip this: the first screen needn't wait until the clients are set up.
  if (hadTokens) tokenUtils.setAccessTokens('');
}
