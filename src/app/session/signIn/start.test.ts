/*
 * Starts the app with a faked back end and checks whether the member ends up signed in. A test
 * first writes a token record into local storage, then calls `start`, which loads the app's
 * modules anew, runs the token renewal and the sign-in, and sums up the result in one object.
 * Local storage carries the record from one step to the other, so it must be filled before `start`
 * runs.
 */
import { accessToken } from '@/app/session/fakeApp';
import { ERROR_NETWORK } from '@/core/http/errors';
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';

const KEY = 'KELVORA::LOGGED_IN';

/** Restarts the app on the same phone, up to the sign-in with the stored tokens. */
async function start(answers: Answers = {}) {
  let outcome: unknown;
  // Module state such as the known tokens and the running renewals would otherwise survive from
  // one start to the next. Local storage lies outside the module registry, so the record stays.
  await jest.isolateModulesAsync(async () => {
    // Required inside the callback, since a top-level import would give instances from the outer
    // registry, with state of their own.
    const { fakeApp }: typeof import('@/app/session/fakeApp') = require('@/app/session/fakeApp');
    const { refreshTokensIteration }: typeof import('@/app/session/tokens/refresh') =
      require('@/app/session/tokens/refresh');
    const { authorizationSaga }: typeof import('./authorizationSaga') =
      require('./authorizationSaga');

    const app = fakeApp({ route: 'Loading', answers, sagas: [refreshTokensIteration] });
    const isSignedIn = await app.run(authorizationSaga).toPromise();
    // The member is loaded with the stored token, also after a renewal.
    for (const { query } of app.requested('GET /user')) {
      expect(app.storedTokens()).toContain(`"oktaToken":"${query.access_token}"`);
    }
    outcome = {
      isSignedIn,
      user: app.store.getState().profile.currentUser?.userId,
      renewals: app.requested('GET /token').length,
      kept: app.storedTokens()?.match(/"refreshToken":"(\w+)"/)?.[1],
      told: app.banners,
    };
  });
  return outcome;
}

/**
 * Negative minutes give a token that has already ended: -600 puts its end ten hours in the past.
 */
function keepTokens(minutes: number) {
  const expiresAt = Date.now() + minutes * 60_000;
  const record = { oktaToken: 'old', refreshToken: 'old', expiresAt };
  window.localStorage.setItem(`secure/${KEY}`, JSON.stringify(record));
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

const signedOut = { isSignedIn: null, user: undefined };

// `renewals` counts requests, so a refused or failed renewal counts as 1 too. After a 503, the
// token with four minutes left still loads the member, whereas a 400 costs the phone its stored
// tokens, hence no `kept`.
test.each([
  { state: 'was never signed in', minutes: undefined, result: { ...signedOut, renewals: 0 } },
  {
    state: 'has a fresh token',
    minutes: 60,
    result: { isSignedIn: true, user: '7', renewals: 0, kept: 'old' },
  },
  {
    state: 'has a token that ends in four minutes',
    minutes: 4,
    result: { isSignedIn: true, user: '7', renewals: 1, kept: 'renewed' },
  },
  {
    state: 'has a token that ended overnight',
    minutes: -600,
    result: { isSignedIn: true, user: '7', renewals: 1, kept: 'renewed' },
  },
  {
    state: 'has an expired token that is refused',
    minutes: -600,
    answers: { 'GET /token': { status: 400 } },
    result: { ...signedOut, renewals: 1 },
  },
  {
    state: 'has a token near its end while the token service is down',
    minutes: 4,
    answers: { 'GET /token': { status: 503 } },
    result: { isSignedIn: true, user: '7', renewals: 1, kept: 'old' },
  },
  {
    state: 'has an expired token and no connection',
    minutes: -600,
    answers: { 'GET /token': 'no connection', 'GET /user': 'no connection' } as const,
    result: { ...signedOut, renewals: 1, kept: 'old', told: [ERROR_NETWORK] },
  },
  {
    state: "can't load its member",
    minutes: 60,
    answers: { 'GET /user': { status: 500 } },
    result: { ...signedOut, renewals: 0, kept: 'old', told: [ERROR_NETWORK] },
  },
])('a start of a phone that $state', async ({ minutes, answers, result }) => {
  if (minutes !== undefined) keepTokens(minutes);
  // A case names `kept` and `told` only where they differ from these defaults, because `result` is
  // spread last.
  expect(await start(answers)).toEqual({ kept: undefined, told: [], ...result });
});

test('the record of an earlier version moves into the secure store', async () => {
  const record = { oktaToken: 'old', refreshToken: 'old', expiresAt: Date.now() + 3_600_000 };
  window.localStorage.setItem(`storage/${KEY}`, JSON.stringify(record));
  expect(await start()).toMatchObject({ isSignedIn: true, kept: 'old' });
  expect(window.localStorage.getItem(`storage/${KEY}`)).toBeNull();
});

test('a phone that can read only its secure store stays signed in', async () => {
  keepTokens(60);
  const { getItem } = Storage.prototype;
  // A `function` rather than an arrow, so that `this` is the storage object. The original
  // `getItem` was taken before the spy replaced it; otherwise this would call itself.
  jest.spyOn(Storage.prototype, 'getItem').mockImplementation(function (this: Storage, key) {
    if (key.startsWith('storage/')) throw new Error('The disk is full');
    return getItem.call(this, key);
  });
  expect(await start()).toMatchObject({ isSignedIn: true, kept: 'old' });
});

test('a record that cannot be read leads to the sign-in screen', async () => {
  window.localStorage.setItem(`secure/${KEY}`, '{"oktaTok');
  expect(await start()).toMatchObject(signedOut);
});

test('on a stalled connection an expired token leads to the sign-in screen in 20 seconds', async () => {
  jest.useFakeTimers();
  keepTokens(-600);
  // This request never settles, so awaiting `start` before the clock moves would hang the test.
  const outcome = start({ 'GET /token': () => new Promise(() => {}) });
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await outcome).toMatchObject({ ...signedOut, kept: 'old', told: [ERROR_NETWORK] });
});

test('a start that the member leaves for another app ends well once she is back', async () => {
  jest.useFakeTimers();
  keepTokens(-600);
  const renewed = { data: { oktaToken: accessToken(60), refreshToken: 'renewed' } };
  const outcome = start({ 'GET /token': () => late(25_000, renewed) });
  await jest.advanceTimersByTimeAsync(1000);
  // The phone suspends the app for ten minutes.
  jest.setSystemTime(Date.now() + 600_000);
  // Setting the system time fires no timers. The answer due after 25,000 ms thus comes only now,
  // at 1000 + 24,000 ms of timer time, although the clock has moved on by more than ten minutes.
  await jest.advanceTimersByTimeAsync(24_000);
  expect(await outcome).toMatchObject({ isSignedIn: true, kept: 'renewed', told: [] });
});
