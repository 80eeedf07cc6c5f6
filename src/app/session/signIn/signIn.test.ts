/*
 * Runs password and stored-token sign-ins through their real listeners in a fake app, and checks
 * what they leave behind, such as the route, banners, events, stored tokens and the waiting link.
 * A test sets the back end's answers, dispatches `LOGIN.TRIGGER` or `TOKEN_LOGIN.TRIGGER` and lets
 * the sign-in settle before it asserts. Stored tokens can outlive a single fake app, so they are
 * removed before each test.
 */
import { waitFor } from '@testing-library/dom';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { deepLinking } from '@/app/session/deepLinking';
import { accessToken, fakeApp, member, signInPage } from '@/app/session/fakeApp';
import { logout, tokenUtils } from '@/app/session/tokens/tokenUtils';
import { ERROR_NETWORK } from '@/core/http/errors';
import { appStorage, getBooleanItemFromStorage } from '@/core/storage/appStorage';
import { WEIGHT_PROFILE_KEY } from '@/core/storage/trackerProfileKeys';
import type { Answers } from '@/core/store/fakeStore';
import { USER_LOGOUT } from '@/core/store/listeners';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { secureStore } from '@/platform/secureStore/secureStore';
import { LOGIN, TOKEN_LOGIN } from './actions';
import { listenForTokenLogin } from './authorizationSaga';
import { listenForLogin } from './sagas';

beforeEach(async () => {
  await logout();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

const refusal = (errorMessage: string) => ({ status: 401, data: { errorMessage } });
const page = (fields: Record<string, string>) => ({ data: signInPage(fields) });
const failed = { route: 'Login', isStored: false };

// A row without `banner` or `event` expects none. A clear refusal such as a wrong password shows
// no banner; a 500, a 429 or a missing connection does, and tracks no event because
// `reportFailure` finds no reason that it knows. When only the member fails to load,
// `LOGIN.FAILED` carries no error and `reportFailure` isn't run, so no callback is expected.
test.each([
  {
    outcome: 'the password is right',
    answers: { 'GET /user': { data: { ...member, emailAddress: ` ${member.emailAddress} ` } } },
    calls: [],
    event: { success: true },
    route: 'Main',
    isStored: true,
  },
  {
    outcome: 'the password is wrong',
    answers: { 'POST /login/r1': refusal('Authentication failed') },
    calls: ['error: Request failed with status code 401'],
    event: { success: false, error_type: 'invalid_credentials' },
    ...failed,
  },
  {
    outcome: 'the account is locked',
    answers: { 'POST /login/r1': refusal('LOCKED_OUT') },
    calls: ['locked', 'error: Request failed with status code 401'],
    event: { success: false, error_type: 'locked' },
    ...failed,
  },
  {
    outcome: 'the account has no access',
    answers: {
      'POST /login/r1': page({
        state: 's',
        error: 'access_denied',
        error_description: 'User is not assigned to the client application.',
      }),
    },
    calls: ['unassigned', 'error: User is not assigned to the client application.'],
    event: { success: false, error_type: 'access_denied' },
    ...failed,
  },
  {
    outcome: 'the exchange is refused in a good answer',
    answers: { 'POST /accessToken': { data: { errorCode: 9, errorDetails: 'access_denied' } } },
    calls: ['unassigned', 'error: access_denied'],
    event: { success: false, error_type: 'access_denied' },
    ...failed,
  },
  {
    outcome: 'there is no connection',
    answers: { 'POST /login/r1': 'no connection' as const },
    calls: ['error: Network Error'],
    banner: ERROR_NETWORK,
    ...failed,
  },
  {
    outcome: 'the back end is down',
    answers: { 'POST /login/r1': { status: 500 } },
    calls: ['error: Request failed with status code 500'],
    banner: ERROR_NETWORK,
    ...failed,
  },
  {
    outcome: 'too many have tried',
    answers: { 'POST /login/r1': { status: 429 } },
    calls: ['error: Request failed with status code 429'],
    banner: ERROR_NETWORK,
    ...failed,
  },
  {
    outcome: 'the back end is being maintained, which has a message of its own',
    answers: { 'POST /login/r1': { status: 503, data: { errorCode: 505 } } },
    calls: ['error: Request failed with status code 503'],
    ...failed,
  },
  {
    outcome: 'the page is none of the identity provider',
    answers: { 'POST /login/r1': { data: '<html>Welcome to our hotel</html>' } },
    calls: ['error: The sign-in page could not be read'],
    banner: ERROR_NETWORK,
    ...failed,
  },
  {
    outcome: 'the token cannot be read',
    answers: { 'POST /accessToken': { data: { oktaToken: 'x', refreshToken: 'y' } } },
    calls: [expect.stringContaining('error: Invalid token')],
    banner: ERROR_NETWORK,
    ...failed,
  },
  {
    outcome: 'no token comes',
    answers: { 'POST /accessToken': { data: {} } },
    calls: ['error: The token service gave no token'],
    banner: ERROR_NETWORK,
    ...failed,
  },
  {
    outcome: 'the member cannot be loaded',
    answers: { 'GET /user': { status: 500 } },
    calls: [],
    banner: ERROR_NETWORK,
    route: 'Login',
    isStored: true,
  },
  {
    outcome: "the account is somebody else's",
    answers: { 'GET /user': { data: { ...member, emailAddress: 'other@kelvora.example' } } },
    calls: [],
    route: 'Login',
    isStored: false,
  },
])('a sign-in when $outcome', async ({ answers, calls, banner, event, route, isStored }) => {
  // The trigger below writes the address in capitals, and the first row's member has spaces around
  // it; the sign-in must match the two all the same.
  const app = fakeApp({ route: 'Login', answers, sagas: [listenForLogin] });
  const heard: string[] = [];
  app.store.dispatch(
    LOGIN.TRIGGER({
      email: 'MIRA@kelvora.example',
      password: 'secret',
      onLockedCallback: () => heard.push('locked'),
      onUnassignedCallback: () => heard.push('unassigned'),
      onErrorCallback: (error) =>
        heard.push(`error: ${typeof error === 'string' ? error : error.message}`),
    }),
  );
  // `signInAlone` reaches `LOGIN.STARTED` without waiting for anything, so the form is already
  // loading when `dispatch` returns.
  expect(app.store.getState().login.isLoading).toBe(true);

  // After a failure the route is still the `Login` it was at the start, so only `isLoading` shows
  // the end. After a success both change, the route first, because `enterApp` resets the
  // navigation before it puts `LOGIN.COMPLETED`.
  await waitFor(() => {
    expect(app.store.getState().login.isLoading).toBe(false);
    expect(app.shown.route).toBe(route);
  });
  expect(heard).toEqual(calls);
  expect(app.banners).toEqual(banner ? [banner] : []);
  expect(trackedData('login')).toEqual(event ? [{ ...event, login_enable: 'password' }] : []);
  expect(app.storedTokens() !== null).toBe(isStored);
  expect(Boolean(app.store.getState().profile.currentUser)).toBe(route === 'Main');
});

test('a sign-in that is never answered blames the service, and not only the password', async () => {
  jest.useFakeTimers();
  const answers = { 'POST /login/r1': 'no answer' as const };
  const app = fakeApp({ route: 'Login', answers, sagas: [listenForLogin] });
  app.store.dispatch(LOGIN.TRIGGER({ email: 'mira@kelvora.example', password: 'secret' }));
  // The form must be released within 62 seconds of fake time, once the request has timed out.
  await jest.advanceTimersByTimeAsync(62_000);
  // Restored before the assertions, so that a failing one can't leave the fake clock to the tests
  // that follow.
  jest.useRealTimers();
  expect(app.store.getState().login.isLoading).toBe(false);
  expect(app.banners).toEqual([ERROR_NETWORK]);
});

test('the code of the page buys the tokens, and the waiting link opens before the announcements', async () => {
  const app = fakeApp({ route: 'Login', sagas: [listenForLogin] });
  deepLinking.url = 'kelvora://kapp/meal';
  app.store.dispatch(LOGIN.TRIGGER({ email: 'mira@kelvora.example', password: 'secret' }));
  await waitFor(() => expect(app.passed).toContain(LOGIN.COMPLETED.type));

  expect(app.requested('POST /accessToken')).toMatchObject([{ body: 'state=s/1&code=c+1' }]);
  expect(recordedSdkCalls('links')).toMatchObject([{ values: ['kelvora://kapp/meal'] }]);
  // These are the actions that `enterApp` puts. `LOGIN.COMPLETED` is the last, so `isLoading`
  // stays true until the link has been opened and both announcements are requested.
  expect(app.passed.slice(-3)).toEqual([
    '[Try show whats new]',
    '[Try Show New Feature Popup]',
    '[Login] Completed',
  ]);
});

const LINK = 'kelvora://kapp/meal';

// `minutes` is how long the access token is still valid: -600 means that it expired ten hours ago
// and must be renewed first, and 60, the default, that it can be used as it is. `end` holds only
// what differs from the usual outcome in the last assertion. Tokens that survive a failure are
// offered again, as after the 500; a renewal refused with 400 leaves nothing to offer.
test.each([
  {
    state: 'the connection is back',
    minutes: -600,
    end: { route: 'Main', link: null, face: member.emailAddress },
  },
  {
    state: 'the back end is still down',
    answers: { 'GET /user': { status: 500 } },
    end: { offer: 'offered', banners: [ERROR_NETWORK] },
  },
  {
    state: 'the tokens have expired',
    minutes: -600,
    answers: { 'GET /token': { status: 400 } },
    end: {},
  },
  {
    state: 'the tokens are turned down before their time',
    answers: { 'GET /user': { status: 401 }, 'GET /token': { status: 400 } },
    end: {},
  },
])('a start is taken up again when $state', async ({ minutes = 60, answers, end }) => {
  window.sessionStorage.setItem('biometry', 'FaceID');
  // Removed so that `face` can only come from credentials stored during this sign-in.
  window.localStorage.removeItem('keychain/genericPassword');
  await tokenUtils.setAccessTokensToStorage({
    oktaToken: accessToken(minutes),
    refreshToken: 'kept',
  });
  const app = fakeApp({ route: 'Login', answers, sagas: [listenForTokenLogin] });
  deepLinking.url = LINK;
  // The second trigger arrives while the first sign-in is running, and `signInAlone` drops it.
  for (const _ of [1, 2]) app.store.dispatch(TOKEN_LOGIN.TRIGGER());
  const login = () => app.store.getState().login;
  expect(login()).toEqual({ isLoading: true, tokenLogin: 'underWay' });

  await waitFor(() => expect(login().isLoading).toBe(false));
  // `LOGIN.FAILED` ends the loading, but `signInAlone` reads the stored tokens after it and only
  // then puts `TOKEN_LOGIN.OFFERED`. The timer lets that happen.
  await new Promise((resolve) => setTimeout(resolve));
  // Two requests would mean that both triggers signed in. None is fine too: without tokens
  // `authorizationSaga` returns before `loadMember`.
  expect(app.requested('GET /user').length).toBeLessThan(2);
  const credentials = window.localStorage.getItem('keychain/genericPassword');
  // After a success `tokenLogin` remains `underWay`, as `signInAlone` offers nothing once the
  // login page is left. Here that counts as no offer.
  expect({
    route: app.shown.route,
    offer: login().tokenLogin === 'offered' ? 'offered' : 'none',
    banners: app.banners,
    link: deepLinking.url,
    face: credentials && JSON.parse(credentials).username,
  }).toEqual({ route: 'Login', offer: 'none', banners: [], link: LINK, face: null, ...end });
});

test('a start that fails again can be taken up at once', async () => {
  const tokens = { oktaToken: accessToken(-600), refreshToken: 'kept' };
  await tokenUtils.setAccessTokensToStorage(tokens);
  const answers: Answers = { 'GET /token': 'no connection', 'GET /user': 'no connection' };
  const app = fakeApp({ route: 'Login', answers, sagas: [listenForTokenLogin] });
  for (const tries of [1, 2]) {
    app.store.dispatch(TOKEN_LOGIN.TRIGGER());
    // `TOKEN_LOGIN.STARTED` has set `underWay` during the dispatch, so an `offered` seen here
    // belongs to this try and not to the last.
    await waitFor(() => expect(app.store.getState().login.tokenLogin).toBe('offered'));
    // A second request shows that the failed renewal doesn't hold up the next try: `resumeStart`
    // calls `endRenewalPause` first.
    expect(app.requested('GET /token')).toHaveLength(tries);
  }
});

test('a member who never signed out leaves nothing to the next', async () => {
  const app = fakeApp({ route: 'Login', sagas: [listenForLogin] });
  app.store.dispatch(FETCH_CURRENT_USER.COMPLETED({ ...member, userId: 'last' }));
  await appStorage.setItem(WEIGHT_PROFILE_KEY, 'true');
  await secureStore.setItem(tokenUtils.STORAGE_KEY, "the last member's");
  let replaced: string | null | undefined;
  // Writes nothing, and records what was stored at the moment of the write. `replaced` starts as
  // undefined, so the check for null also fails if no write took place.
  jest.spyOn(secureStore, 'setItem').mockImplementation(async () => {
    replaced = app.storedTokens();
  });
  // Counting starts here: the trigger is at index 0, so the slice from 1 to 3 holds the sign-out
  // and the start. The sign-out comes from `signInAlone`, which finds the last member in the
  // store.
  app.passed.length = 0;
  app.store.dispatch(LOGIN.TRIGGER({ email: 'mira@kelvora.example', password: 'secret' }));
  await waitFor(() => expect(app.shown.route).toBe('Main'));

  expect(app.passed.slice(1, 3)).toEqual([USER_LOGOUT, LOGIN.STARTED.type]);
  expect(await getBooleanItemFromStorage(WEIGHT_PROFILE_KEY)).toBe(false);
  // The old tokens are removed first. Otherwise another browser tab would take the new ones for the last member's
  // renewed tokens.
  expect(replaced).toBeNull();
});

test("a sign-in doesn't travel with the token of a member who couldn't be loaded before it", async () => {
  const answers = { 'GET /user': { status: 500 } };
  const app = fakeApp({ route: 'Login', answers, sagas: [listenForLogin] });
  const attempt = LOGIN.TRIGGER({ email: 'mira@kelvora.example', password: 'secret' });
  const failures = () => app.passed.filter((type) => type === LOGIN.FAILED.type);
  for (const tries of [1, 2]) {
    app.store.dispatch(attempt);
    await waitFor(() => expect(failures()).toHaveLength(tries));
  }
  // Index 1 is the second attempt. The first had put its new token into use before the member
  // failed to load, and `loadMember` then set it to the empty string.
  expect(app.requested('POST /login/r1')[1]?.query).toEqual({ access_token: '' });
});

test('a failed attempt leaves the next one free to succeed', async () => {
  // Read on each request, so that one fake app can fail first and recover later.
  let isDown = true;
  const app = fakeApp({
    route: 'Login',
    answers: {
      'POST /accessToken': () =>
        isDown ? { data: 'nonsense' } : { data: { oktaToken: accessToken(60), refreshToken: 'r' } },
    },
    sagas: [listenForLogin],
  });
  const attempt = LOGIN.TRIGGER({ email: 'mira@kelvora.example', password: 'secret' });
  app.store.dispatch(attempt);
  await waitFor(() => expect(app.passed).toContain(LOGIN.FAILED.type));
  isDown = false;
  // If the first attempt hadn't released `isSigningIn`, `signInAlone` would ignore this trigger
  // and `Main` would never show.
  app.store.dispatch(attempt);
  await waitFor(() => expect(app.shown.route).toBe('Main'));
});
