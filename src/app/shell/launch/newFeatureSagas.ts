/*
 * Decides at launch whether to open the feature announcement, and gives access to the version last
 * closed. The listener starts the check on its action; the check reads the remote configuration,
 * then storage, and hands the message to the popup as route parameters. It doesn't store the
 * version itself: that is left to the popup's buttons.
 */
import { call, delay, select } from 'typed-redux-saga';
import { getRemoteConfigVariables } from '@/app/member/remoteConfig/selectors';
import { versionCompare } from '@/app/member/remoteConfig/versions';
import { TRY_SHOW_NEW_FEATURE_POPUP } from '@/app/session/launchActions';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { appStorage } from '@/core/storage/appStorage';
import { latest } from '@/core/store/listeners';
import { deviceInfo } from '@/platform/device/device';
import { navigationService } from '@/ui/navigation/navigationService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

export const STORAGE_KEY = 'KELVORA::NEW_FEATURE_POPUP_VERSION';

export function getNewFeaturePopupVersionFromStorage(): Promise<string | null> {
  return appStorage.getItem(STORAGE_KEY);
}

export function setNewFeaturePopupVersionToStorage(version: string): Promise<void> {
  return appStorage.setItem(STORAGE_KEY, version);
}

/** Announces a feature until the member has closed the announcement with one of its buttons. */
export function* tryShowNewFeaturePopup() {
  if (isSwitchOn('QA_AUTOMATION_BUILD')) return;
  const config = yield* select(getRemoteConfigVariables);
  const message = config?.newFeaturePopup;
  if (!config || !message) return;

  const closedVersion = yield* call(getNewFeaturePopupVersionFromStorage);
  // With 2.10.1 installed, a message for 2.9.0 is reached and one for 2.11.0 has to wait.
  const isReached = versionCompare(deviceInfo.version, message.appVersion) >= 0;
  const isAllowed = config.showNotifications && config.showMealNotifications;
  // Only an equal version is held back, so a message with a new version opens even after an older
  // one was closed.
  if (!isReached || !isAllowed || closedVersion === message.appVersion) return;

  yield* delay(100);
  navigationService.navigate(structuredScreens.newFeaturePopup, message);
}

export function* listenForShowNewFeaturePopup() {
  yield* latest(TRY_SHOW_NEW_FEATURE_POPUP, tryShowNewFeaturePopup);
}
