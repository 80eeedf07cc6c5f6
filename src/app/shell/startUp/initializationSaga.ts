/*
 * Runs the start-up sequence after the trigger action: prepare analytics, configuration, version
 * and keychain, then authorize, and open either the app or the login page. Steps wrapped in
 * `attempt` may fail without stopping the ones after them. The order matters, because the
 * authorization result picks the first screen, and the splash screen covers the navigation until
 * that screen is in place. The review request and the version check come last, after the chosen
 * branch has finished.
 */
import { call, delay } from 'typed-redux-saga';
import { remoteConfig } from '@/app/member/remoteConfig/remoteConfig';
import { fetchRemoteConfigSaga } from '@/app/member/remoteConfig/sagas';
import { deepLinking } from '@/app/session/deepLinking';
import { keychain } from '@/app/session/keychain/keychain';
import { biometricsAvailabilitySaga } from '@/app/session/keychain/sagas';
import { authorizationSaga } from '@/app/session/signIn/authorizationSaga';
import { biometricsAuthSaga } from '@/app/session/signIn/biometricSagas';
import { offerTokenLogin } from '@/app/session/signIn/sagas';
import { tryAskForAppReview } from '@/app/shell/launch/askForAppReview';
import { tryShowNewFeaturePopup } from '@/app/shell/launch/newFeatureSagas';
import { tryShowWhatsNewSaga } from '@/app/shell/launch/whatsNewSagas';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { detached, latest } from '@/core/store/listeners';
import { analytics } from '@/core/telemetry/analytics';
import { Logger, LoggerEvents } from '@/core/telemetry/Logger';
import { navigationService } from '@/ui/navigation/navigationService';
import { openLoginPage } from '@/ui/navigation/openLoginPage';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { INITIALIZATION } from './actions';
import { checkForUpdatesSaga } from './checkForUpdates';
import { hideSplashScreen } from './hideSplashScreen';
import { updateAppVersion } from './updateAppVersion';

/**
 * Logs an error instead of throwing it: start-up must reach a screen and the forced update, even if the phone's storage
 * or keychain fails.
 */
function* attempt(step: () => Promise<unknown> | Generator) {
  try {
    // `call` waits for a promise and runs a generator to its end, so both kinds of step finish or
    // fail inside this `try`.
    yield* call(step);
  } catch (failure) {
    Logger.error(failure);
  }
}

/**
 * The biometric prompt comes after the splash screen is hidden, so that the member sees it over
 * the login page.
 */
function* showSignIn() {
  openLoginPage();
  yield* delay(100);
  yield* call(offerTokenLogin);
  hideSplashScreen();
  yield* call(biometricsAuthSaga);
}

/**
 * Opens "Main" before the stored deep link, because the root router ignores requests for a
 * member's screen while "Main" isn't open. The splash screen goes once the link has been handled
 * and 100 ms have passed, and the announcements follow on the visible app.
 */
function* showApp() {
  navigationService.reset(structuredScreens.main.root);
  yield* call(deepLinking.openUrl);
  yield* delay(100);
  hideSplashScreen();
  // The two announcements are attempted separately: if the release notes fail, for instance
  // because storage is full, the new feature can still appear.
  yield* attempt(tryShowWhatsNewSaga);
  yield* attempt(tryShowNewFeaturePopup);
}

export function* initializationSaga() {
  yield* attempt(() => analytics.setAnalyticsUserFromStorage());

  Logger.fullAnalyticsLog(LoggerEvents.CheckForUpdates);
  yield* detached(checkForUpdatesSaga, { survivesSignOut: true });

  Logger.fullAnalyticsLog(LoggerEvents.FetchingRemoteConfig);
  yield* call(fetchRemoteConfigSaga);

  Logger.fullAnalyticsLog(LoggerEvents.UpdateAppVersion);
  // Must come before authorization. After a change of version, a phone with a stored sign-in
  // starts at the login page, which works only if this step is done before the sign-in is looked
  // up.
  yield* attempt(updateAppVersion);

  Logger.fullAnalyticsLog(LoggerEvents.KeychainInit);
  // Wrapped because the keychain may fail. Start-up then goes on to authorization all the same.
  yield* attempt(() => keychain.initialize());

  Logger.fullAnalyticsLog(LoggerEvents.GetBiometricsStatus);
  yield* call(biometricsAvailabilitySaga);

  Logger.fullAnalyticsLog(LoggerEvents.InitialAuthorization);
  const isSignedIn = yield* call(authorizationSaga);
  // Exactly one of the two branches runs, and the saga waits for all of it, including any
  // biometric sign-in, before going on.
  yield* call(isSignedIn ? showApp : showSignIn);

  // Test automation builds skip the review request but still reach the version check below.
  if (!isSwitchOn('QA_AUTOMATION_BUILD')) yield* attempt(tryAskForAppReview);
  remoteConfig.checkVersion();
}

/**
 * Connects the trigger to the saga. Dispatching the action has no effect until this listener runs.
 */
export function* listenForInitialization() {
  yield* latest(INITIALIZATION.TRIGGER, initializationSaga, { survivesSignOut: true });
}
