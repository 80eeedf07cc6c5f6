import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { appStorage } from '@/core/storage/appStorage';
import { deviceInfo } from '@/platform/device/device';

export const APP_VERSION_KEY = 'appVersion';

/**
 * After an update of the app the member signs in anew; biometric credentials stay. So it is after a new installation:
 * an iPhone's keychain outlives the app.
 */
export async function updateAppVersion(): Promise<void> {
  const { readableVersion } = deviceInfo;
  if ((await appStorage.getItem(APP_VERSION_KEY)) === readableVersion) return;
  // First, since a full phone fails here: unnoted, the new version would end the sign-in at every start.
  await appStorage.setItem(APP_VERSION_KEY, readableVersion);
  const hadTokens = tokenUtils.knownTokens !== null;
  await tokenUtils.removeAccessTokensFromStorage();
  // The start has handed one to the clients by now, and whoever signs in next would send it along. Where there was none,
  // the first screen needn't wait for the clients to be made ready.
  if (hadTokens) tokenUtils.setAccessTokens('');
}
