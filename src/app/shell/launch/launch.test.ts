/*
 * Tests the launch sagas for release notes, feature announcements and rating requests with a fake
 * app and fake timers. The cases prepare storage and remote configuration, run a saga, advance the
 * clock past its delays and look at the routes opened, the requests made or the count stored.
 * Storage outlives the apps created within one test, so a second run stands for a later start of
 * the same phone.
 */
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import { createRemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { fakeApp } from '@/app/session/fakeApp';
import { APP_VERSION_KEY } from '@/app/shell/startUp/updateAppVersion';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import { appStorage } from '@/core/storage/appStorage';
import { USER_LOGOUT } from '@/core/store/listeners';
import { appReview } from '@/platform/appReview/appReview';
import { deviceInfo } from '@/platform/device/device';
import type { RemoteParameters } from '@/platform/remoteConfig/types';
import { navigationService } from '@/ui/navigation/navigationService';
import { tryAskForAppReview } from './askForAppReview';
import { setNewFeaturePopupVersionToStorage, tryShowNewFeaturePopup } from './newFeatureSagas';
import { tryShowWhatsNewSaga } from './whatsNewSagas';

beforeEach(() => {
  jest.useFakeTimers();
  // Compared number by number, 2.10.1 is above 2.9.0; compared as text it would be below, and the
  // announcement cases would fail.
  jest.replaceProperty(deviceInfo, 'version', '2.10.1');
});

afterEach(() => jest.useRealTimers());

/**
 * Without parameters no configuration is loaded, as after a failed fetch. An empty object is
 * different: it loads a configuration built from no parameters.
 */
function appWith(parameters?: RemoteParameters) {
  const app = fakeApp();
  if (parameters) {
    app.store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(createRemoteConfigRecord(parameters)));
  }
  return app;
}

/** The screens that the saga opens. */
async function opened(workflow: () => Generator, parameters?: RemoteParameters) {
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation();
  appWith(parameters).run(workflow);
  // Both popup sagas wait 100 ms before they navigate; a shorter advance would find no route.
  await jest.advanceTimersByTimeAsync(100);
  const routes = navigate.mock.calls.map(([name]) => name);
  // Spying again on a mocked method returns the same mock, so a second call in one test would
  // otherwise count the routes of the first.
  navigate.mockClear();
  return routes;
}

const update_notes = '[{"title": "1", "message": "Faster"}]';

test.each([
  {
    notes: 'for this version',
    parameters: { build_number: '2.10.1', update_notes },
    isShown: true,
  },
  { notes: 'for another version', parameters: { build_number: '2.10.0', update_notes } },
  { notes: 'without a word', parameters: { build_number: '2.10.1', update_notes: '[]' } },
  { notes: 'that could not be fetched', parameters: undefined },
])('release notes $notes', async ({ parameters, isShown = false }) => {
  await appStorage.setItem(APP_VERSION_KEY, '2.10.1.7');
  expect(await opened(tryShowWhatsNewSaga, parameters)).toEqual(isShown ? ['Whats New'] : []);
  // Where the first run opened the notes, it also stored 2.10.1 as shown, so this one stops at
  // that check.
  expect(await opened(tryShowWhatsNewSaga, parameters)).toEqual([]);
});

const announced = (appVersion: string) => ({
  new_feature_message: JSON.stringify({
    appVersion,
    title: 'Reminders',
    description: 'For every meal.',
    buttonName: 'Show me',
  }),
});

// An announcement opens if its version is at most the installed 2.10.1, both notification flags
// are on and that same version hasn't been closed. Closing 2.9.0 therefore doesn't hold back
// 2.10.1.
test.each([
  { message: 'an older version', parameters: announced('2.9.0'), isShown: true },
  { message: 'a version to come', parameters: announced('2.11.0') },
  { message: 'a version closed before', parameters: announced('2.9.0'), closed: '2.9.0' },
  {
    message: 'this very version, after the closed',
    parameters: announced('2.10.1'),
    closed: '2.9.0',
    isShown: true,
  },
  {
    message: 'a version without notifications',
    parameters: { ...announced('2.9.0'), ff_push_notifications: 'off' },
  },
  {
    message: 'a version without meal reminders',
    parameters: { ...announced('2.9.0'), ff_push_notifications_meal: 'off' },
  },
  { message: 'this version to the test automation', parameters: announced('2.9.0'), isTest: true },
  { message: 'nothing', parameters: {} },
])('an announcement of $message', async ({ parameters, closed, isTest, isShown = false }) => {
  if (closed) await setNewFeaturePopupVersionToStorage(closed);
  if (isTest) fakeBuildSettings({ QA_AUTOMATION_BUILD: 'TRUE' });
  const expected = isShown ? ['New Feature Popup'] : [];
  expect(await opened(tryShowNewFeaturePopup, parameters)).toEqual(expected);
  // Only the popup's own buttons keep it from coming back.
  expect(await opened(tryShowNewFeaturePopup, parameters)).toEqual(expected);
});

/** Uses the app for a while and closes it; tells how often a rating was asked for. */
async function use(minutes: number) {
  const request = jest.spyOn(appReview, 'requestReview');
  // The spy is shared between visits; clearing its calls makes the result count this visit alone.
  request.mockClear();
  const visit = appWith({}).run(tryAskForAppReview);
  await jest.advanceTimersByTimeAsync(minutes * 60_000);
  // Ends a wait that is still running, as closing the app would. What the saga has stored by then
  // remains for the next visit.
  visit.cancel();
  return request.mock.calls.length;
}

test('a rating is asked for at the tenth start, and never again', async () => {
  const asked: number[] = [];
  // The first launch ends after three seconds, before it is counted.
  for (const minutes of [0.05, ...Array(11).fill(0.2), 30]) asked.push(await use(minutes));
  // Visits of 0.2 minutes last 12 seconds, past the first attempt at 6 seconds, so each is
  // counted. The tenth of them reads a count of 10 and asks; the eleventh and the visit of 30
  // minutes find the request marked as shown.
  expect(asked).toEqual([0, ...Array(9).fill(0), 1, 0, 0]);
});

test('a rating is asked for after ten minutes, until the phone takes the request', async () => {
  // The phone declines once, so nothing is marked as shown. Clearing the calls in use() leaves
  // this prepared answer in place.
  jest.spyOn(appReview, 'requestReview').mockResolvedValueOnce(false);
  // The timed attempt comes after 6 seconds and ten minutes: 11 minutes reach it, 9 don't. The
  // third visit asks again because the first was declined, and the fourth finds the mark left by
  // the third.
  expect([await use(11), await use(9), await use(11), await use(11)]).toEqual([1, 0, 1, 0]);
});

// Without the reset mark the stored 7 is ignored: the launch counts as 1, and 2 is stored for the
// next. With the mark, 7 becomes 8. Without a configuration the saga returns before it stores a
// count.
test.each([
  { phone: 'counted by an earlier version', stored: { APP_LAUNCHES: '7' }, launches: '2' },
  {
    phone: 'counted by this one',
    stored: { APP_LAUNCHES: '7', RESET_APP_LAUNCHES: 'true' },
    launches: '8',
  },
  { phone: 'without a configuration', stored: {}, hasConfiguration: false, launches: null },
])('the starts of a phone $phone', async ({ stored, hasConfiguration = true, launches }) => {
  for (const [key, value] of Object.entries(stored)) await appStorage.setItem(key, value);
  const app = appWith(hasConfiguration ? {} : undefined);
  app.run(tryAskForAppReview);
  await jest.advanceTimersByTimeAsync(6000);
  expect(await appStorage.getItem('APP_LAUNCHES')).toBe(launches);
});

// The sign-out after 3 seconds empties the store, so the saga finds no ratings when its first wait
// ends at 6 seconds, and returns normally.
test('a sign-out in the first seconds ends the wait for a rating, and not the start', async () => {
  const app = appWith({});
  const asking = app.run(tryAskForAppReview);
  await jest.advanceTimersByTimeAsync(3000);
  app.store.dispatch({ type: USER_LOGOUT });
  await jest.advanceTimersByTimeAsync(3000);
  expect(asking.isRunning()).toBe(false);
  expect(asking.error()).toBeUndefined();
});
