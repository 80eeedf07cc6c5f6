import { returnToApp } from '@/platform/appState/memberAway';
import { keyValueStorage } from '@/platform/keyValueStorage/keyValueStorage';
import type { TrackingStatus } from '@/platform/trackingPermission/types';

/** The services keep their state for as long as the app runs, so each test loads their modules again. */
function startApp({ tracking = 'unavailable' }: { tracking?: TrackingStatus } = {}) {
  jest.resetModules();
  const load = <Module extends object>(path: string) => jest.requireActual<Module>(path);
  const { trackingPermission } = load<
    typeof import('@/platform/trackingPermission/trackingPermission')
  >('@/platform/trackingPermission/trackingPermission');
  jest.spyOn(trackingPermission, 'getStatus').mockResolvedValue(tracking);
  const { recordedSdkCalls } = load<typeof import('@/platform/sdkCallRecorder/sdkCallRecorder')>(
    '@/platform/sdkCallRecorder/sdkCallRecorder',
  );
  const { consent } = load<typeof import('@/platform/consent/consent')>(
    '@/platform/consent/consent',
  );
  const { tagManagement } = load<typeof import('@/platform/tagManagement/tagManagement')>(
    '@/platform/tagManagement/tagManagement',
  );
  const ids = load<typeof import('./consentIds')>('./consentIds');
  const { analytics } = load<typeof import('./analytics')>('./analytics');
  const { fullStory } = load<typeof import('./fullStory')>('./fullStory');
  const { qualtrics } = load<typeof import('./qualtrics')>('./qualtrics');
  const { tealium } = load<typeof import('./tealium')>('./tealium');

  const callsOf = (service: string, operation: string) =>
    recordedSdkCalls(service)
      .filter((call) => call.operation === operation)
      .map(({ values }) => (values.length > 1 ? values : values[0]));

  return {
    ...{ analytics, callsOf, consent, fullStory, ids, qualtrics, tagManagement, tealium },
    trackingPermission,
    /** Which services run now: tag management, product analytics, journeys, performance, surveys. */
    running: () => {
      const journey = recordedSdkCalls('journeyRecorder').map(({ operation }) => operation);
      const surveysBefore = callsOf('surveys', 'evaluate').length;
      qualtrics.showFeedbackWebview(42, 'active', 'feedback');
      jest.advanceTimersByTime(700);
      return [
        callsOf('tagManagement', 'setConsentStatus').at(-1) === 'consented',
        callsOf('productAnalytics', 'setCollectionEnabled').at(-1) === true,
        journey.findLast((name) => name === 'start' || name === 'stop') === 'start',
        callsOf('performanceMetrics', 'setCollectionEnabled').at(-1) === true,
        callsOf('surveys', 'evaluate').length > surveysBefore,
      ];
    },
  };
}

const STORAGE_KEY = 'ANALYTICS_USER_STORAGE_KEY';
const ALL = [true, true, true, true, true];
const NONE = [false, false, false, false, false];

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  window.localStorage.clear();
});

/** Lets promises that are already settled go on. */
const settle = () => jest.advanceTimersByTimeAsync(0);

test.each<{ tracking: TrackingStatus; answer?: TrackingStatus; status: number; runs: boolean[] }>([
  { tracking: 'unavailable', status: 1, runs: ALL },
  { tracking: 'unavailable', status: 0, runs: NONE },
  { tracking: 'unavailable', status: -1, runs: NONE },
  { tracking: 'authorized', status: 1, runs: ALL },
  { tracking: 'not-determined', answer: 'authorized', status: 1, runs: ALL },
  { tracking: 'not-determined', answer: 'denied', status: 1, runs: NONE },
  { tracking: 'denied', status: 1, runs: NONE },
])('tracking $tracking, answer $answer, consent $status', async (phone) => {
  const app = startApp(phone);
  const request = jest
    .spyOn(app.trackingPermission, 'request')
    .mockResolvedValue(phone.answer ?? 'denied');
  for (const id of Object.values(app.ids)) app.consent.setStatus(id, phone.status);

  app.analytics.trySetupATT();
  returnToApp();
  await settle();

  expect(app.running()).toEqual(phone.runs);
  expect(request).toHaveBeenCalledTimes(phone.answer ? 1 : 0);
});

test('a phone that cannot tell its permission is asked again when the member comes back', async () => {
  const app = startApp();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(app.trackingPermission, 'getStatus').mockRejectedValueOnce(new Error('busy'));
  app.analytics.trySetupATT();
  await settle();
  expect(app.running()).toEqual(NONE);

  returnToApp();
  await settle();
  expect(app.callsOf('consent', 'start')).toHaveLength(1);
});

test('without the consent service everything stays as the phone allowed it', async () => {
  const app = startApp();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(app.consent, 'start').mockRejectedValue(new Error('offline'));
  app.analytics.trySetupATT();
  await settle();
  expect(app.running()).toEqual(ALL);
});

test('a journey waits for consent and for the member, who is known from the last run', async () => {
  await keyValueStorage.setItem(STORAGE_KEY, '{"userId":42,"email":"ann@mail.example"}');
  const app = startApp();
  app.fullStory.log('before_consent', {});
  await app.analytics.setAnalyticsUserFromStorage();
  app.analytics.trySetupATT();
  app.fullStory.log('before_identification', {});
  await settle();
  app.fullStory.log('held_back', {});
  expect(app.callsOf('journeyRecorder', 'event')).toEqual([]);

  app.consent.setStatus(app.ids.FULLSTORY_SDK_ID, 1);
  app.fullStory.log('waiting', {});
  await settle();
  app.fullStory.log('identified', { data: [] });

  expect(app.callsOf('journeyRecorder', 'identify')).toEqual(['42']);
  expect(app.callsOf('journeyRecorder', 'log')).toEqual(['waiting: {}', 'identified: {"data":[]}']);
});

test('signing in stores the member by number alone', async () => {
  const app = startApp();
  const member = { userId: 42, email: 'ann@mail.example' };
  app.analytics.setCurrentUser(member);
  await settle();
  expect(await keyValueStorage.getItem(STORAGE_KEY)).toBe('{"userId":42}');
  expect(app.callsOf('productAnalytics', 'setUserId')).toEqual(['42']);
});

test('a refusal during the start of tag management outlasts the start', async () => {
  const app = startApp();
  app.tealium.initialize();
  app.tealium.initialize();
  app.tealium.disable();
  await settle();
  expect(app.callsOf('tagManagement', 'start')).toHaveLength(1);
  expect(app.callsOf('tagManagement', 'setConsentStatus').at(-1)).toBe('notConsented');
});

test.each([
  { name: 'navigation_click', logged: { logScreen: [{ search_term: 'soup' }] } },
  { name: 'internal_search', logged: { logSearch: ['soup'] } },
  { name: 'add_meal', logged: { logEvent: [['add_meal', { search_term: 'soup' }]] } },
  { name: undefined, logged: {} },
])('the tag configuration sends $name on to Firebase', async ({ name, logged }) => {
  const app = startApp();
  app.tealium.initialize();
  await settle();
  app.tagManagement.sendRemoteCommand('firebase-analytics', {
    firebase_event_name: name,
    firebase_event_params: { search_term: 'soup' },
  });
  for (const operation of ['logScreen', 'logSearch', 'logEvent'] as const) {
    const expected = (logged as Record<string, unknown[]>)[operation] ?? [];
    expect(app.callsOf('productAnalytics', operation)).toEqual(expected);
  }
});

test.each([
  { sessionDuration: 1_799_999, events: 1 },
  { sessionDuration: 1_800_000, events: 0 },
])('a screen open for $sessionDuration ms gives $events events', async (session) => {
  const app = startApp();
  app.analytics.logScreenSessionDuration({ screenName: 'Today', ...session });
  expect(app.callsOf('productAnalytics', 'logEvent')).toHaveLength(session.events);
});
