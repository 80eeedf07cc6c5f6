/*
 * Runs the whole start of the home screen against a fake server and checks what ends up in the
 * store. Each test fills the phone's storage, dispatches the trigger that the home saga listens
 * for, and waits until the expected state appears. The cases cover empty, filled and unreadable
 * storage, as well as requests that fail.
 */
import { waitFor } from '@testing-library/react';
import { FETCH_USER_EXTRA_DATA } from '@/app/member/profile/actions';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import { createRemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { ERROR_NETWORK } from '@/core/http/errors';
import type { FakeResponse } from '@/core/http/fakeServer';
import { syncStorage } from '@/core/storage/syncStorage';
import { fakeHome } from '@/home/fakeHome';
import { GET_NEW_MEAL_TRACKER } from '@/trackers/meal/actions';

const WATER_IS_ACTIVE = 'KELVORA::WATER_TRACKER_IS_ACTIVE';
const GOAL_IS_ACTIVE = 'KELVORA::WEIGHT_GOAL_IS_ACTIVE';
const GOAL_CTA_IS_DISABLED = 'KELVORA::WEIGHT_GOAL_CTA_IS_DISABLED';
const REMOTE_CONFIG = 'REMOTE_CONFIG_STORAGE_KEY';

const summary = { autoshipStatus: 'ACTIVE_AUTOSHIP' };

/**
 * `stored` maps storage keys to raw texts, so a test can also store text that is not valid JSON.
 * `answers` override the default responses for the same request.
 */
async function signIn(stored: Record<string, string>, answers: Record<string, FakeResponse> = {}) {
  for (const [key, text] of Object.entries(stored)) {
    window.localStorage.setItem(`storage/${key}`, text);
  }
  // The texts above must be written first, so that they are in place when the storage starts up.
  await syncStorage.init();
  const home = fakeHome({
    answers: {
      'GET user/auralisSummary': { data: summary },
      'GET weight-profile/': { data: { data: { height_imperial: 66 } } },
      ...answers,
    },
  });
  home.store.dispatch(FETCH_USER_EXTRA_DATA.TRIGGER());

  // A function rather than a value, because the loads finish later: `waitFor` calls it again and
  // again, and each call reads the current state.
  const held = () => {
    const { profile, environment, weightLog, weightLogSettings } = home.store.getState();
    return {
      switches: [weightLogSettings.weightGoalIsActive, weightLogSettings.weightGoalCTAIsDisabled],
      remoteConfig: environment.remoteConfig,
      membership: profile.auralisDetails,
      height: weightLog.weightProfile.data.height_imperial,
    };
  };
  return { ...home, held };
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

interface SignIn {
  phone: string;
  stored?: Record<string, string>;
  answers?: Record<string, FakeResponse>;
  /** Only what differs from the outcome of the first case. */
  outcome?: object;
  /**
   * The banners expected by the end, in order; none if left out.
   */
  told?: string[];
}

// In the second case, creating the weight profile fails with 400, yet the height of 66 is still
// expected: the saga then loads the existing profile. In the third, only the membership is
// missing, so one failed load does not stop the others.
test.each<SignIn>([
  { phone: 'that remembers nothing' },
  {
    phone: 'that the member used before',
    stored: {
      [GOAL_IS_ACTIVE]: 'true',
      [GOAL_CTA_IS_DISABLED]: 'false',
      [REMOTE_CONFIG]: '{"showJournaling":true}',
    },
    answers: { 'POST weight-profile/': { status: 400, data: {} } },
    outcome: { switches: [true, false], remoteConfig: { showJournaling: true } },
  },
  {
    phone: 'whose membership request fails',
    answers: { 'GET user/auralisSummary': { status: 500 } },
    outcome: { membership: undefined },
    told: [ERROR_NETWORK],
  },
])('a sign-in on a phone $phone', async ({ stored = {}, answers, outcome, told = [] }) => {
  const { held, banners } = await signIn(stored, answers);
  // The outcome of the first case. Each `outcome` replaces whole fields of it: `{ membership:
  // undefined }` leaves the switches, the configuration and the height as they are here.
  const usual = { switches: [null, null], remoteConfig: null, membership: summary, height: 66 };
  await waitFor(() => expect(held()).toEqual({ ...usual, ...outcome }));
  expect(banners).toEqual(told);
});

// The stored text breaks off in the middle of a key, so it cannot be parsed as JSON. The goal
// switch is restored after the water switch, so its `true` shows that the saga went on past a
// spoilt water value. The membership and the height show that it also got past the configuration.
test.each([WATER_IS_ACTIVE, REMOTE_CONFIG])(
  'a spoilt %s keeps no tracker from loading',
  async (key) => {
    const { held } = await signIn({ [key]: '{"show', [GOAL_IS_ACTIVE]: 'true' });
    const outcome = { switches: [true, null], remoteConfig: null, membership: summary, height: 66 };
    await waitFor(() => expect(held()).toEqual(outcome));
  },
);

test('a configuration that a full phone has not kept stays', async () => {
  // Nothing is stored, so the configuration fetched below exists in the store alone, and restoring
  // from storage must not replace it with null.
  const { store, held } = await signIn({});
  const fetched = createRemoteConfigRecord({ ff_journaling: '1.0.0' });
  store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(fetched));
  // The membership load starts after the configuration has been restored. Once its result is
  // there, the check below can no longer run too early.
  await waitFor(() => expect(held().membership).toEqual(summary));
  expect(held().remoteConfig).toEqual(fetched);
});

test("a sign-in asks for today's meals, although the meal profile exists already", async () => {
  // The 400 stands for a profile that already exists. `passed` holds the types of the dispatched
  // actions, so the request for meals is found by its type.
  const { passed } = await signIn({}, { 'POST v2/meal-profile/': { status: 400, data: {} } });
  await waitFor(() => expect(passed).toContain(GET_NEW_MEAL_TRACKER.TRIGGER.type));
});

test('a sign-in restores the switch of the motion tracker and loads the steps', async () => {
  const { store } = await signIn(
    { 'KELVORA::MOTION_TRACKER_IS_ACTIVE': 'false' },
    {
      'POST motion-profile/': { status: 400, data: {} },
      'GET motion-profile/dashboard/': { data: { data: { goal: 6000, daily_log: {} } } },
    },
  );
  // `toMatchObject` ignores the slice's other fields. `isActive` comes from the phone's storage
  // and the goal from the server, so both halves of the start must have run.
  const expected = { isActive: false, motionTracker: { goal: 6000 } };
  await waitFor(() => expect(store.getState().motionTracker).toMatchObject(expected));
});
