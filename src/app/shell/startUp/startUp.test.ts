/*
 * Runs the real start-up sagas against a fake app and checks what the member would notice, in
 * order. SDK calls and the mocked navigation write to one recorder, so a single list shows how
 * screens, splash screen, links, updates and review requests follow each other. The first table
 * covers states of the phone, a separate test covers signing in after an app update, and the last
 * table covers the update check alone. Fake timers stand in for the sagas' delays.
 */
import { remoteConfig } from '@/app/member/remoteConfig/remoteConfig';
import { deepLinking } from '@/app/session/deepLinking';
import { accessToken, fakeApp } from '@/app/session/fakeApp';
import { keychain } from '@/app/session/keychain/keychain';
import { UsageMode } from '@/app/session/keychain/UsageMode';
import { LOGIN } from '@/app/session/signIn/actions';
import { listenForLogin } from '@/app/session/signIn/sagas';
import { refreshTokensIteration } from '@/app/session/tokens/refresh';
import { logout, tokenUtils } from '@/app/session/tokens/tokenUtils';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import { appStorage } from '@/core/storage/appStorage';
import { buildInfo } from '@/platform/buildInfo/buildInfo';
import { bundleUpdates } from '@/platform/bundleUpdates/bundleUpdates';
import { deviceInfo } from '@/platform/device/device';
import { remoteConfigService } from '@/platform/remoteConfig/remoteConfigService';
import {
  clearSdkCalls,
  recordedSdkCalls,
  recordSdkCall,
} from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { navigationService } from '@/ui/navigation/navigationService';
import { INITIALIZATION } from './actions';
import { checkForUpdatesSaga } from './checkForUpdates';
import { listenForInitialization } from './initializationSaga';
import { APP_VERSION_KEY } from './updateAppVersion';

/**
 * The version that start-up is expected to leave in storage, unless an example names another in
 * `notedVersion`.
 */
const version = deviceInfo.readableVersion;

/**
 * The notes, the announcement and the rating rules are JSON in text form, not objects, so the code
 * under test has to parse them.
 */
const parameters = {
  build_number: deviceInfo.version,
  update_notes: '[{"title": "1", "message": "Faster"}]',
  new_feature_message: JSON.stringify({
    title: 'Notes',
    description: 'Keep a journal',
    buttonName: 'Try it',
    appVersion: '0.9',
  }),
  ratings: '{"minimum_rate_launch_times": 1, "time_spent_on_app": 1}',
};

/** What the member notices, in this order. */
function noticed(): string[] {
  // Calls to other services are dropped, so the expected steps don't depend on them.
  const services = ['screen', 'links', 'splashScreen', 'appReview', 'bundleUpdates'];
  // Each call becomes one line of text: the operation `open` with the value `Whats New` reads
  // 'open Whats New'.
  return recordedSdkCalls()
    .filter(({ service }) => services.includes(service))
    .map(({ operation, values }) => [operation, ...values].join(' '));
}

// The order counts: logging out may make calls of its own, so the recorder is cleared after it.
// Fake timers start once that real asynchronous work is done.
beforeEach(async () => {
  window.localStorage.clear();
  await logout();
  clearSdkCalls();
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(remoteConfigService, 'load').mockResolvedValue();
  jest.spyOn(remoteConfigService, 'getAll').mockReturnValue(parameters);
});

afterEach(() => jest.useRealTimers());

const built = new Date('2026-03-01T00:00:00Z');
/**
 * Gives the time in the form of a bundle's description, which is seconds as text.
 * `secondsAfterBuild(1)` is '1772323201', one second after `built`.
 */
const secondsAfterBuild = (seconds: number) => String(built.getTime() / 1000 + seconds);
/**
 * Newer than the app by the smallest step that the description can express, so it just passes the
 * strict comparison.
 */
const remote = { packageHash: 'b', label: 'v2', description: secondsAfterBuild(1) };

const announcements = ['open Whats New', 'open New Feature Popup'];
const link = 'open kelvora://kapp/meal';

/** The phone has Face ID, and the member has switched it on for the app. */
async function offerFaceId() {
  await keychain.setBiometricsPersistedStatus(UsageMode.ENABLED);
  jest.spyOn(keychain, 'getAvailableBiometrics').mockResolvedValue('FaceID');
  // Records the prompt but returns no credentials, so the start stays on the login page and the
  // list shows when the question came.
  jest.spyOn(keychain, 'getAuthCredentials').mockImplementation(async () => {
    recordSdkCall('screen', 'ask', 'FaceID');
    return null;
  });
}

// In each row, `steps` is the complete expected list, so an extra call fails the test as much as a
// missing one. Leaving out `storedVersion` means that the current version is stored, and null
// means that none is.
test.each([
  {
    phone: 'was never signed in',
    storedVersion: null,
    steps: ['reset Auth', 'hide', 'requestReview', 'checkVersion'],
  },
  {
    phone: 'is signed in',
    isSignedIn: true,
    steps: ['reset Main', link, 'hide', ...announcements, 'requestReview', 'checkVersion'],
  },
  {
    phone: 'has a sign-in that can no longer be renewed',
    isSignedIn: true,
    minutesLeft: -60,
    steps: ['reset Auth', 'hide', 'checkVersion'],
  },
  {
    phone: 'knows the face of a member who has signed out',
    prepare: offerFaceId,
    steps: ['reset Auth', 'hide', 'ask FaceID', 'requestReview', 'checkVersion'],
  },
  {
    phone: 'can have a newer bundle',
    prepare: () => {
      jest.spyOn(buildInfo, 'getBuildTime').mockResolvedValue(built);
      jest.spyOn(bundleUpdates, 'remotePackage').mockResolvedValue(remote);
    },
    steps: ['download v2', 'install v2', 'reset Auth', 'hide', 'requestReview', 'checkVersion'],
  },
  {
    phone: 'has a new version of the app',
    isSignedIn: true,
    storedVersion: '0.9.0.4',
    steps: ['reset Auth', 'hide', 'requestReview', 'checkVersion'],
  },
  {
    phone: 'belongs to the test automation',
    isSignedIn: true,
    prepare: () => fakeBuildSettings({ QA_AUTOMATION_BUILD: 'TRUE' }),
    steps: ['reset Main', link, 'hide', 'open Whats New', 'checkVersion'],
  },
  {
    phone: 'gets no remote configuration',
    isSignedIn: true,
    // Without the configuration the app still opens, but the announcements and the review request
    // don't appear.
    prepare: () => jest.spyOn(remoteConfigService, 'load').mockRejectedValue(new Error('down')),
    steps: ['reset Main', link, 'hide', 'checkVersion'],
  },
  {
    phone: 'cannot read its storage',
    prepare: () => jest.spyOn(appStorage, 'getItem').mockRejectedValue(new Error('no storage')),
    steps: ['reset Auth', 'hide', 'checkVersion'],
  },
  {
    phone: 'is full',
    isSignedIn: true,
    // Only writing fails here, while reading still works. The release notes stay away, yet the new
    // feature is announced.
    prepare: () => jest.spyOn(appStorage, 'setItem').mockRejectedValue(new Error('no space')),
    steps: ['reset Main', link, 'hide', 'open New Feature Popup', 'checkVersion'],
  },
  {
    phone: 'has a new version of the app, but no room to note it',
    isSignedIn: true,
    storedVersion: '0.9.0.4',
    // The older version can't be replaced, and the member stays signed in. The row with the same
    // stored version and working storage ends at the login page instead.
    prepare: () => jest.spyOn(appStorage, 'setItem').mockRejectedValue(new Error('no space')),
    steps: ['reset Main', link, 'hide', 'open New Feature Popup', 'checkVersion'],
    notedVersion: '0.9.0.4',
  },
])('a start on a phone that $phone', async (example) => {
  const { isSignedIn, minutesLeft = 60, storedVersion, prepare, steps } = example;
  // The token endpoint refuses to renew, so an access token that ran out 60 minutes ago leads to
  // the login page, while one with 60 minutes left opens the app.
  const { store } = fakeApp({
    route: 'Loading',
    answers: { 'GET /token': { status: 400 } },
    sagas: [listenForInitialization],
  });
  // Kept before the spy replaces it, so the mock can record the call and still reset for real.
  // Calling `navigationService.reset` inside the mock would call the mock again without end.
  const { reset } = navigationService;
  jest.spyOn(navigationService, 'reset').mockImplementation((name) => {
    recordSdkCall('screen', 'reset', name);
    reset(name);
  });
  // Only recorded and not carried out, unlike `reset`, so no announcement really opens.
  jest
    .spyOn(navigationService, 'navigate')
    .mockImplementation((name) => recordSdkCall('screen', 'open', name));
  jest
    .spyOn(remoteConfig, 'checkVersion')
    .mockImplementation(() => recordSdkCall('screen', 'checkVersion'));
  if (isSignedIn) {
    const oktaToken = accessToken(minutesLeft);
    await tokenUtils.setAccessTokensToStorage({ oktaToken, refreshToken: 'r' });
  }
  // Written before `prepare` runs, because some examples make storage fail from then on.
  if (storedVersion !== null) await appStorage.setItem(APP_VERSION_KEY, storedVersion ?? version);
  deepLinking.url = 'kelvora://kapp/meal';
  await prepare?.();

  store.dispatch(INITIALIZATION.TRIGGER());
  // Ten seconds is far more than the 100 ms pauses in either branch, and pending promises get to
  // run between the timers.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(noticed()).toEqual(steps);
  // Storage must work again before the stored version is read, since some examples made `getItem`
  // or `setItem` reject.
  jest.restoreAllMocks();
  expect(await appStorage.getItem(APP_VERSION_KEY)).toBe(example.notedVersion ?? version);
});

test("after an update a sign-in doesn't travel with the token of the member before", async () => {
  const app = fakeApp({
    route: 'Loading',
    sagas: [listenForInitialization, listenForLogin],
  });
  await tokenUtils.setAccessTokensToStorage({ oktaToken: accessToken(60), refreshToken: 'r' });
  await appStorage.setItem(APP_VERSION_KEY, '0.9.0.4');
  // Runs one round of token renewal with the stored sign-in before start-up sees the changed
  // version, so the former member's token has been in use.
  await app.run(refreshTokensIteration).toPromise();
  app.store.dispatch(INITIALIZATION.TRIGGER());
  await jest.advanceTimersByTimeAsync(1000);

  app.store.dispatch(LOGIN.TRIGGER({ email: 'mira@kelvora.example', password: 'secret' }));
  await jest.advanceTimersByTimeAsync(1000);
  // The query of the login request is where a token left over from the former member would show
  // up.
  expect(app.requested('POST /login/r1')[0]?.query).toEqual({ access_token: '' });
});

// Rows without `calls` expect neither a download nor an installation. Each changes one property of
// an acceptable update, except the last, which offers none.
test.each([
  { update: 'is newer than the app', offered: remote, calls: ['download', 'install'] },
  { update: 'is as old', offered: { ...remote, description: secondsAfterBuild(0) } },
  { update: 'runs already', offered: { ...remote, packageHash: 'a' } },
  { update: 'names no time', offered: { ...remote, description: undefined } },
  { update: 'names a time that is none', offered: { ...remote, description: 'soon' } },
  { update: 'does not exist', offered: undefined },
])('an update that $update', async ({ offered, calls = [] }) => {
  jest.spyOn(buildInfo, 'getBuildTime').mockResolvedValue(built);
  jest.spyOn(bundleUpdates, 'remotePackage').mockResolvedValue(offered);
  // The hash 'a' makes the row that offers 'a' the bundle that runs already, while the other
  // offers carry 'b'.
  const installed = { packageHash: 'a', label: 'v1' };
  jest.spyOn(bundleUpdates, 'installedPackage').mockResolvedValue(installed);
  await fakeApp().run(checkForUpdatesSaga).toPromise();
  // Compares the operations in order, so a download must come before its installation.
  expect(recordedSdkCalls('bundleUpdates').map(({ operation }) => operation)).toEqual(calls);
});
