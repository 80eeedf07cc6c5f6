/*
 * Runs the renewal of a member's tokens inside a fake app. A test gives her tokens with a chosen
 * time left, scripts or holds back the answer of `GET /token`, sends requests through the app's
 * HTTP clients, and then looks at what was sent, stored and shown. Held answers let a sign-out, a
 * new sign-in or a password reset happen while a renewal is still under way. `tokenUtils` and the
 * clients are shared by all tests, so the record is cleared before each one.
 */
import { waitFor } from '@testing-library/dom';
import { FETCH_BONAPOINTS, FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { profileActions } from '@/app/member/profile/profileActions';
import { accessToken, fakeApp, member, signInPage } from '@/app/session/fakeApp';
import { LOGIN } from '@/app/session/signIn/actions';
import { listenForLogin } from '@/app/session/signIn/sagas';
import { logOut } from '@/app/session/signOut/logOut';
import {
  eAPI,
  healthyHabitsAPI,
  healthyProfileAPI,
  verdaloAPI,
  verdaloAPIv4,
} from '@/core/http/clients';
import { type FakeRequest, late, pendingAnswer } from '@/core/http/fakeServer';
import { legacyEAPI } from '@/core/http/legacyClients';
import type { Answers } from '@/core/store/fakeStore';
import { USER_LOGOUT } from '@/core/store/listeners';
import type { Dispatch, Thunk } from '@/core/store/storeAccess';
import { secureStore } from '@/platform/secureStore/secureStore';
import { authenticationAPI } from './authenticationAPI';
import { refreshTokensIteration, refreshTokensSaga } from './refresh';
import { RENEWAL_PAUSE_MS } from './renewTokens';
import { logout, tokenUtils } from './tokenUtils';

beforeEach(async () => {
  await logout();
  jest.spyOn(console, 'error').mockImplementation();
});

/**
 * A sign-out removes this entry, while a renewal that merely fails must leave it as it was.
 */
const keychainKey = 'keychain/genericPassword';
/**
 * Resolves in a timer task, after the promise callbacks that are already queued. Checks that
 * nothing was sent need it, or they could pass before a stray request had its chance. Under fake
 * timers it would hang until the clock is advanced.
 */
const later = () => new Promise((resolve) => setTimeout(resolve));
const bonapoints = (amount: number) => FETCH_BONAPOINTS.COMPLETED(amount);

/** A member on the Today screen whose access token expires in so many minutes. */
async function signedInApp(minutes: number, answers: Parameters<typeof fakeApp>[0] = {}) {
  await tokenUtils.setAccessTokensToStorage({ oktaToken: accessToken(60), refreshToken: 'first' });
  const app = fakeApp(answers);
  app.store.dispatch(FETCH_CURRENT_USER.COMPLETED(member));
  // Swaps the 60-minute token for the one under test. With 4 minutes left the record is due, since
  // 240,000 ms is less than the 300,000 ms of `NEAR_EXPIRY_MS`; with 60 minutes it is not.
  await tokenUtils.setAccessTokensToStorage({
    oktaToken: accessToken(minutes),
    refreshToken: 'first',
  });
  // Storing changes the record alone, so the clients must be given the token separately.
  tokenUtils.setAccessTokens(tokenUtils.knownTokens?.oktaToken ?? '');
  // Forgets the actions of the set-up, so that tests can compare the whole list.
  app.passed.length = 0;
  const dispatch = app.store.dispatch as Dispatch;
  const balance = () => app.store.getState().profile.currentUser?.bonapoints;
  return { ...app, dispatch, balance };
}

const clients = [eAPI, legacyEAPI, healthyHabitsAPI, healthyProfileAPI, verdaloAPI, verdaloAPIv4];
/**
 * Scripts the path with and without a final slash; whoever counts the requests of all clients must
 * add up both.
 */
const everywhere = (answer: Answers[string]) => ({ 'PUT note': answer, 'PUT note/': answer });
const putEverywhere = () => Promise.all(clients.map(async (client) => client.put('note', 'kept')));

/** Back ends that accept only this token, and the requests that they have accepted. */
function takingOnly(oktaToken: string) {
  const accepted: FakeRequest[] = [];
  const answer = (request: FakeRequest) => {
    const { query, headers } = request;
    // The token may come as a query parameter or in a header. A request with another token gets
    // 401 and is not recorded, so `accepted` leaves out failed first attempts.
    const isRenewed =
      query.access_token === oktaToken || headers.Authorization === `token ${oktaToken}`;
    if (isRenewed) accepted.push(request);
    return { status: isRenewed ? 200 : 401 };
  };
  return { accepted, answers: everywhere(answer) };
}

test('near its end, requests wait for one renewal, and the app goes on', async () => {
  const renewal = pendingAnswer();
  const oktaToken = accessToken(60);
  const { accepted, answers } = takingOnly(oktaToken);
  const app = await signedInApp(4, { answers: { ...answers, 'GET /token': renewal.answer } });
  // The check and the six puts meet at the same held renewal, and one `GET /token` has to serve
  // them all.
  const check = app.run(refreshTokensIteration).toPromise();
  const requests = app.dispatch(putEverywhere);
  // An action that needs no token must reach the store at once, while the requests are still
  // waiting.
  app.dispatch(bonapoints(1));
  expect(app.balance()).toBe(1);
  await later();
  expect(app.sent().filter((name) => name.startsWith('PUT'))).toEqual([]);

  renewal.give({ data: { oktaToken, refreshToken: 'second' } });
  await Promise.all([check, requests]);
  expect(accepted).toHaveLength(clients.length);
  expect(app.requested('GET /token')).toMatchObject([{ query: { refresh_token: 'first' } }]);
  expect(JSON.parse(app.storedTokens() ?? '')).toMatchObject({ refreshToken: 'second' });

  // An hour later, the new tokens are renewed too.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 56 * 60_000);
  // 56 minutes on, the 60-minute token has 4 left and is due again. This renewal must send
  // 'second'; sending 'first' would mean that the new refresh token was never taken up.
  await eAPI.put('note');
  expect(app.requested('GET /token')).toMatchObject([{}, { query: { refresh_token: 'second' } }]);
});

test('what a request waits for its token takes nothing of its time', async () => {
  const tokens = { data: { oktaToken: accessToken(60), refreshToken: 'second' } };
  await signedInApp(4, { answers: { 'GET /token': () => late(50_000, tokens) } });
  jest.useFakeTimers();
  // The renewal holds this put for 50 seconds. It must still succeed, so its own time limit may
  // not run while it waits.
  const saved = eAPI.put('note');
  await jest.advanceTimersByTimeAsync(50_000);
  expect(await saved).toEqual({ data: {}, status: 200 });
  jest.useRealTimers();
});

test('tokens that another tab of the browser has renewed serve here too', async () => {
  const app = await signedInApp(4);
  const oktaToken = accessToken(60);
  const renewed = { oktaToken, refreshToken: 'second', expiresAt: Date.now() + 3_600_000 };
  // `takeOver` replaces the record and hands the token to the clients. The old token had 4 minutes
  // left and would have been renewed; the new one has 3,600,000 ms, so the put needs no `GET
  // /token`.
  expect(tokenUtils.takeOver(JSON.stringify(renewed))).toBe(true);

  await eAPI.put('note');
  expect(app.requested('PUT note')).toMatchObject([{ query: { access_token: oktaToken } }]);
  expect(app.requested('GET /token')).toEqual([]);
});

test('a phone whose clock is hours ahead renews once, and then when a back end asks for it', async () => {
  let issued = 0;
  const renewal = () => {
    issued += 1;
    // By the phone's clock even a new token ended 61 minutes ago, the next one 62. The record
    // therefore stays due after a renewal, and going by the expiry alone would renew before every
    // request.
    return { data: { oktaToken: accessToken(-60 - issued), refreshToken: `${issued}` } };
  };
  // Refuses the first renewed token, so the put below gets 401, prompts the second renewal and
  // succeeds when it is repeated.
  const note = () => ({ status: issued === 1 ? 401 : 200 });
  const app = await signedInApp(-60, { answers: { 'GET /token': renewal, 'PUT note': note } });
  for (const path of ['one', 'two']) await eAPI.put(path);
  await app.run(refreshTokensIteration).toPromise();
  expect(issued).toBe(1);

  expect(await eAPI.put('note')).toMatchObject({ status: 200 });
  expect(issued).toBe(2);
});

// A refusal is status 400 or 401, or a 200 whose body carries one of these codes or
// `invalid_grant`. `isExpiredRefreshTokenError` converts the code with `Number`, so the text '400'
// counts like the number.
test.each([
  { refusal: 'the refresh token has expired', answer: { status: 400 } },
  { refusal: 'the refresh token is unknown', answer: { status: 401 } },
  { refusal: 'the renewal is refused in a good answer', answer: { data: { errorCode: 400 } } },
  { refusal: 'a good answer says 401', answer: { data: { errorCode: 401 } } },
  { refusal: 'a good answer says "400"', answer: { data: { errorCode: '400' } } },
  { refusal: 'a good answer says why', answer: { data: { error: 'invalid_grant' } } },
])('the member is signed out when $refusal', async ({ answer }) => {
  window.localStorage.setItem(keychainKey, '{}');
  const app = await signedInApp(4, { answers: { 'GET /token': answer } });
  const requests = [eAPI.put('note')];
  // On a phone, removing the tokens takes a while. No request may be sent meanwhile.
  const { removeItem } = secureStore;
  // The original function was taken out before the spy replaced it, so the slowed version can
  // still remove the record.
  jest.spyOn(secureStore, 'removeItem').mockImplementation(async (key) => {
    requests.push(eAPI.put('note'));
    await later();
    await removeItem(key);
  });

  await waitFor(() => expect(app.shown.route).toBe('Auth'));
  await Promise.all(requests);
  await later();
  // One put from before the removal and one from within it. A second removal would have added a
  // third.
  expect(requests).toHaveLength(2);
  expect(app.requested('PUT note')).toEqual([]);
  expect(app.banners).toEqual([]);
  expect(app.storedTokens()).toBeNull();
  expect(window.localStorage.getItem(keychainKey)).toBeNull();
});

// None of these may count as a refusal. Maintenance is ruled out before the status is looked at,
// so 400 with code 505 keeps the member signed in. An unreadable token makes `withExpiry` throw
// before anything is written, so the old record survives.
test.each([
  { failure: 'there is no connection', answer: 'no connection' as const },
  { failure: 'the service is down', answer: { status: 503 } },
  { failure: 'it is being maintained', answer: { status: 400, data: { errorCode: 505 } } },
  { failure: 'a good answer tells of maintenance', answer: { data: { errorCode: '505' } } },
  { failure: 'a good answer tells of a fault', answer: { data: { errorCode: 500 } } },
  { failure: 'a good answer tells of a crowd', answer: { data: { errorCode: 429 } } },
  {
    failure: 'a good answer asks for patience',
    answer: { data: { error: 'temporarily_unavailable' } },
  },
  { failure: 'a hotel answers in its place', answer: { data: '<html>' } },
  { failure: 'the token is unreadable', answer: { data: { oktaToken: 'x', refreshToken: 'y' } } },
])('the member stays, and a later request tries again, when $failure', async ({ answer }) => {
  window.localStorage.setItem(keychainKey, '{}');
  const secondTry = pendingAnswer();
  // The first call gets the failure, and later calls share the held answer.
  const tries = jest.fn(() => secondTry.answer).mockResolvedValueOnce(answer as never);
  const app = await signedInApp(4, { answers: { 'GET /token': tries } });
  // Each put goes out with the old token, which still has minutes left. Only the first tries the
  // renewal; the other two fall within the pause.
  for (const _ of [1, 2, 3]) await eAPI.put('note');
  expect(app.requested('PUT note')).toHaveLength(3);
  expect(tries).toHaveBeenCalledTimes(1);

  // After the pause the renewal is retried, but no request waits for it.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + RENEWAL_PAUSE_MS);
  // The second try is still unanswered here, so these awaits would never end if a put waited for
  // it.
  for (const _ of [4, 5]) await eAPI.put('note');
  expect(app.requested('PUT note')).toHaveLength(5);

  secondTry.give({ data: { oktaToken: accessToken(60), refreshToken: 'second' } });
  await waitFor(() => expect(app.storedTokens()).toContain('second'));
  expect(tries).toHaveBeenCalledTimes(2);
  expect(window.localStorage.getItem(keychainKey)).toBe('{}');
});

// With 60 minutes left `isTokenNearExpiring` is false, so it is the back end's 401 that prompts
// the renewal.
describe('a token that the phone thinks good', () => {
  test('is renewed once for all requests that it fails, and they are repeated', async () => {
    const oktaToken = accessToken(90);
    const { accepted, answers } = takingOnly(oktaToken);
    const app = await signedInApp(60, {
      answers: { ...answers, 'GET /token': { data: { oktaToken } } },
    });
    await putEverywhere();
    await later();

    // Each client's first put carried the 60-minute token and was refused, so these six are the
    // repeats. They must bring the body along again.
    expect(accepted).toMatchObject(
      clients.map(() => ({ body: 'kept', headers: { 'Cache-Control': 'no-store' } })),
    );
    expect(app.requested('GET /token')).toHaveLength(1);
    // The renewal brought no new refresh token, so the old one has to be kept for the next time.
    expect(app.storedTokens()).toContain('"refreshToken":"first"');
    expect(app.banners).toEqual([]);
  });

  // Two puts mean the first attempt and one repeat: when the repeat also gets 401, there is no
  // further renewal. Without a new token nothing is repeated. A refusal signs the member out and
  // shows no banner.
  test.each([
    {
      renewal: 'does not help',
      answer: { data: { oktaToken: accessToken(90) } },
      sent: 2,
      route: 'Main',
      banners: 1,
    },
    { renewal: 'fails', answer: { status: 503 }, sent: 1, route: 'Main', banners: 1 },
    { renewal: 'is refused', answer: { status: 401 }, sent: 1, route: 'Auth', banners: 0 },
  ])('fails its request when the renewal $renewal', async ({ answer, sent, route, banners }) => {
    const answers = { 'PUT note': { status: 401 }, 'GET /token': answer };
    const app = await signedInApp(60, { answers });
    expect(await eAPI.put('note')).toMatchObject({ error: { response: { status: 401 } } });
    await later();
    expect(app.requested('PUT note')).toHaveLength(sent);
    expect(app.requested('GET /token')).toHaveLength(1);
    expect(app.shown.route).toBe(route);
    expect(app.banners).toHaveLength(banners);
  });

  test('is not renewed for a wrong password, which would count twice', async () => {
    const app = await signedInApp(60, { answers: { 'POST /login/r1': { status: 401 } } });
    await authenticationAPI.login('mira@kelvora.example', 'wrong');
    expect(app.requested('POST /login/r1')).toHaveLength(1);
    expect(app.requested('GET /token')).toHaveLength(0);
  });

  test.each([401, 500])(
    'failing with %d after the sign-out is nothing to the next member',
    async (status) => {
      const late = pendingAnswer();
      const app = await signedInApp(60, {
        answers: { ...everywhere(late.answer), 'GET user/orderHistory': late.answer },
      });
      // These requests must be under way before the sign-out, so that their failures arrive when
      // another member's token is in place.
      const begunBefore = Promise.all([
        putEverywhere(),
        app.dispatch(profileActions.fetchOrders()),
      ]);
      await logOut();
      tokenUtils.setAccessTokens(accessToken(90));
      late.give({ status });
      await begunBefore;
      await later();
      // Still one put for each client: a 401 from before the sign-out must not be repeated with
      // the next member's token.
      expect([...app.requested('PUT note'), ...app.requested('PUT note/')]).toHaveLength(
        clients.length,
      );
      expect(app.banners).toEqual([]);
    },
  );
});

test('a renewal that ends at the sign-in form is kept for the next start, not for the form', async () => {
  const renewal = pendingAnswer();
  const app = await signedInApp(4, { answers: { 'GET /token': renewal.answer } });
  const check = app.run(refreshTokensIteration).toPromise();
  await waitFor(() => expect(app.requested('GET /token')).toHaveLength(1));
  // Changes only the clients. The record stays the same object, which is why `replaceAccessTokens`
  // can still store the renewed tokens.
  tokenUtils.setAccessTokens('');
  // A password reset doesn't wait for the renewal.
  expect(await eAPI.post('/user/forgotPassword')).toMatchObject({ status: 200 });
  renewal.give({ data: { oktaToken: accessToken(60), refreshToken: 'second' } });
  await check;
  expect(app.storedTokens()).toContain('second');
  expect(eAPI.baseQueryParams.access_token).toBe('');
});

test('a refusal that comes too late for the start leaves a sign-in under way alone', async () => {
  const renewal = pendingAnswer();
  const signIn = pendingAnswer();
  const answers = { 'GET /token': renewal.answer, 'POST /login/r1': signIn.answer };
  const app = await signedInApp(4, { answers, sagas: [listenForLogin] });
  const check = app.run(refreshTokensIteration).toPromise();
  await waitFor(() => expect(app.requested('GET /token')).toHaveLength(1));
  app.shown.route = 'Login';
  tokenUtils.setAccessTokens('');
  app.dispatch(LOGIN.TRIGGER({ email: member.emailAddress, password: 'secret' }));
  await waitFor(() => expect(app.requested('POST /login/r1')).toHaveLength(1));
  renewal.give({ status: 400 });
  await check;
  // The refused tokens are forgotten, but the sign-in is still waiting for its answer and must be
  // able to finish.
  expect(app.storedTokens()).toBeNull();
  signIn.give({ data: signInPage({ state: 's', code: 'c' }) });
  await waitFor(() => expect(app.shown.route).toBe('Main'));
});

test('a renewal that ends after the sign-out leaves no trace', async () => {
  const renewal = pendingAnswer();
  const app = await signedInApp(4, { answers: { 'GET /token': renewal.answer } });
  const held = eAPI.put('note');
  await waitFor(() => expect(app.requested('GET /token')).toHaveLength(1));
  // Two sign-outs at once must amount to one, so `USER_LOGOUT` is expected a single time below.
  logOut();
  logOut();
  await waitFor(() => expect(app.shown.route).toBe('Auth'));

  renewal.give({ data: { oktaToken: accessToken(60), refreshToken: 'second' } });
  await held;
  await later();
  expect(app.passed).toEqual([USER_LOGOUT]);
  expect(app.requested('PUT note')).toEqual([]);
  // The removal set the record to null, so it no longer equals the one that the renewal began
  // with, and `replaceAccessTokens` stores nothing.
  expect([app.storedTokens(), tokenUtils.knownTokens]).toEqual([null, null]);
});

test.each([
  { outcome: 'its refusal', answer: { status: 400 } },
  { outcome: 'its tokens', answer: { data: { oktaToken: accessToken(90), refreshToken: 'late' } } },
])(
  'the next member neither waits for the renewal of the one before nor gets $outcome',
  async ({ answer }) => {
    const renewal = pendingAnswer();
    const app = await signedInApp(4, { answers: { 'GET /token': renewal.answer } });
    const held = eAPI.put('note', 'hers');
    await waitFor(() => expect(app.requested('GET /token')).toHaveLength(1));
    logOut();
    await waitFor(() => expect(app.shown.route).toBe('Auth'));

    const oktaToken = accessToken(60);
    await tokenUtils.setAccessTokensToStorage({ oktaToken, refreshToken: 'next' });
    tokenUtils.setAccessTokens(oktaToken);
    app.dispatch(FETCH_CURRENT_USER.COMPLETED(member));
    app.shown.route = 'Main';
    // The first member's renewal is still unanswered, so this await would hang if the next member
    // had to wait for it.
    await eAPI.put('note', "the next one's");

    renewal.give(answer);
    await held;
    await later();
    // The held put belonged to the member who left. Sending it now would save her note under the
    // next one's token.
    expect(app.requested('PUT note')).toMatchObject([{ body: "the next one's" }]);
    expect([app.shown.route, eAPI.baseQueryParams.access_token]).toEqual(['Main', oktaToken]);
    expect(app.storedTokens()).toContain('next');
  },
);

test('a member whose record has vanished is signed out', async () => {
  const app = await signedInApp(60);
  // Forgets the record but leaves the member in the store. The middleware takes this mismatch as a
  // lost session, drops the next action and signs her out.
  await logout();
  app.dispatch(bonapoints(1));
  await waitFor(() => expect(app.shown.route).toBe('Auth'));
  expect(app.passed).toEqual([USER_LOGOUT]);
});

test('a command function that was begun before the sign-out stores nothing after it', async () => {
  const app = await signedInApp(60);
  const account = pendingAnswer();
  const command: Thunk<Promise<void>> = async (dispatch) => {
    await account.answer;
    await dispatch(FETCH_CURRENT_USER.COMPLETED(member));
  };
  // `untilSignOut` starts watching when the command is dispatched, so this has to come before
  // `logOut`.
  const done = app.dispatch(command);
  logOut();
  // The sign-out must have been noted before the command goes on. Its dispatch then gives a
  // resolved promise instead of reaching the store, and `done` still settles.
  await waitFor(() => expect(app.passed).toContain(USER_LOGOUT));
  account.give({});
  await done;
  expect(app.store.getState().profile.currentUser).toBeUndefined();
});

test('the tokens are checked every 30 seconds while no sign-in form shows, whatever became of the last round', async () => {
  const app = await signedInApp(60);
  jest.useFakeTimers();
  const read = jest.spyOn(tokenUtils, 'isTokenNearExpiring');
  app.run(refreshTokensSaga);
  // Lets the first round run at 0 ms. The token has 60 minutes left, so nothing is renewed.
  await jest.advanceTimersByTimeAsync(0);
  read.mockImplementationOnce(() => {
    throw new Error('unexpected');
  });
  await jest.advanceTimersByTimeAsync(30_000);
  app.dispatch({ type: USER_LOGOUT });
  // From here each check finds the token due, so only the route can hold a renewal back. The round
  // at 30,000 ms threw, the one at 60,000 ms meets the login form, and the one at 90,000 ms
  // renews.
  read.mockReturnValue(true);
  // At the login form, the tokens of a member who couldn't be loaded are not renewed.
  app.shown.route = 'Login';
  await jest.advanceTimersByTimeAsync(30_000);
  app.shown.route = 'Main';
  await jest.advanceTimersByTimeAsync(29_999);
  expect(app.requested('GET /token')).toHaveLength(0);
  await jest.advanceTimersByTimeAsync(1);
  expect(app.requested('GET /token')).toHaveLength(1);
  jest.useRealTimers();
});

// The limit itself is not yet near: at 1,000,000 the sum is 1,300,000, which is not greater than
// an expiry of 1,300,000 but is greater than 1,299,999. The last row shows that an expired token
// alone doesn't make a record due.
test.each([
  { expiresInMs: 300_000, refreshToken: 'r', isNear: false },
  { expiresInMs: 299_999, refreshToken: 'r', isNear: true },
  { expiresInMs: -1, refreshToken: '', isNear: false },
])('$expiresInMs ms before the end, "$refreshToken" is due: $isNear', (token) => {
  jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  const { expiresInMs, refreshToken, isNear } = token;
  const record = { oktaToken: 'a', refreshToken, expiresAt: 1_000_000 + expiresInMs };
  expect(tokenUtils.isTokenNearExpiring(record)).toBe(isNear);
});
