/*
 * Opens the release notes at launch if the remote configuration has notes for the installed
 * version that haven't been shown. That version is read from storage, so it must have been written
 * there before the action arrives.
 */
import { call, delay, select } from 'typed-redux-saga';
import { getRemoteConfigVariables } from '@/app/member/remoteConfig/selectors';
import { TRY_SHOW_WHATS_NEW } from '@/app/session/launchActions';
import { APP_VERSION_KEY } from '@/app/shell/startUp/updateAppVersion';
import { appStorage } from '@/core/storage/appStorage';
import { latest } from '@/core/store/listeners';
import { navigationService } from '@/ui/navigation/navigationService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

const SHOWN_KEY = 'APP_UPDATES_WINDOW_SHOWN';

/** Shows the release notes once, on the version that they were written for. */
export function* tryShowWhatsNewSaga() {
  const config = yield* select(getRemoteConfigVariables);
  if (!config) return;

  const readableVersion = (yield* call(appStorage.getItem, APP_VERSION_KEY)) ?? '';
  const version = readableVersion.slice(0, Math.max(readableVersion.lastIndexOf('.'), 0));
  const shownVersion = yield* call(appStorage.getItem, SHOWN_KEY);
  const hasNotes = Array.isArray(config.updateNotes) && config.updateNotes.length > 0;
  if (config.buildNumber !== version || !hasNotes || shownVersion === version) return;

  // Stored before the wait, so the notes count as shown even if the app closes before they open.
  yield* call(appStorage.setItem, SHOWN_KEY, version);
  yield* delay(100);
  navigationService.navigate(structuredScreens.whatsNew);
}

export function* listenForShowWhatsNew() {
  yield* latest(TRY_SHOW_WHATS_NEW, tryShowWhatsNewSaga);
}
