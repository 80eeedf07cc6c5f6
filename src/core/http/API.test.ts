/*
 * Runs the app's own clients against a fake server and checks three results of a request: what was
 * sent, what the caller gets back, and what reaches the log, the metrics and the member's screen.
 * The clients are shared by the tests, so a header set by one request stays for later ones, while
 * tokens, records and the banner mock are reset before each test. A record is written before the
 * result resolves, but banners and metrics may come later, so tests wait with `settle` before they
 * count them. Tests of time limits replace the clock and advance it themselves.
 */
import type { AxiosError } from 'axios';
import { Message } from '@/core/overlays/Message';
import { Logger } from '@/core/telemetry/Logger';
import type { RequestRecord } from '@/core/telemetry/logCollector';
import { performance } from '@/core/telemetry/performance';
import { leaveApp, returnToApp } from '@/platform/appState/memberAway';
import { deviceInfo } from '@/platform/device/device';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { API } from './API';
import { eAPI, healthyHabitsAPI, healthyProfileAPI, verdaloAPI, verdaloAPIv4 } from './clients';
import { type FakeResponse, fakeServer, late } from './fakeServer';
import { envelope, number } from './shapes';

const clients = [eAPI, healthyHabitsAPI, healthyProfileAPI, verdaloAPI, verdaloAPIv4];
const records: RequestRecord[] = [];
const show = jest.fn();

/**
 * Gives every request the same answer. A test may call this again to change the answer midway. The
 * returned array fills as requests arrive, so read it after sending.
 */
function serve(answer: FakeResponse) {
  return fakeServer(clients, () => answer);
}

/** Lets `handleError` finish: `API` doesn't await it. */
function settle() {
  // A timer callback runs after the promise callbacks already queued. Under fake timers this
  // promise would stay pending until the clock is advanced, so the tests that fake the clock don't
  // call it.
  return new Promise((resolve) => setTimeout(resolve));
}

beforeEach(() => {
  // Emptied in place, because the `Logger` mock below pushes into this same array.
  records.length = 0;
  show.mockClear();
  Message.myComponentInstance = { show };
  jest.spyOn(Logger, 'requestSplunkLog').mockImplementation((record) => records.push(record));
  jest.spyOn(console, 'error').mockImplementation();
  // The expected headers contain this token, and the test for leaks searches for the same word.
  // Setting it again also undoes the renewal and the sign-out made by the test of the recipe id.
  for (const client of clients) client.setAccessToken('secret');
});

afterEach(() => jest.useRealTimers());

test.each([
  {
    name: 'a tracker read',
    // The client's `postFix` adds the slash, and the question mark stays even with no parameters.
    // The timestamp is the phone's local clock time with a Z after it: 09:03:09 in Los Angeles is
    // sent as 09:03:09Z, not as 17:03:09Z.
    send: () => healthyHabitsAPI.get('weight-logs'),
    address: '/healthy-habits/weight-logs/?',
    headers: { Authorization: 'token secret', 'X-timestamp': '2024-01-05T09:03:09Z' },
  },
  {
    name: 'a health-profile read',
    // List items are encoded one by one and then joined by bare commas, so the "&" inside an item
    // can't be taken for the start of a new parameter.
    send: () => healthyProfileAPI.get('/bodycomposition', { days: ['Mon', 'Tue & Wed'] }),
    address: '/health-profile/bodycomposition?days=Mon,Tue%20%26%20Wed',
    headers: { Authorization: 'token secret', 'X-timestamp': undefined },
  },
  {
    name: 'a commerce write without a body',
    // A missing body is sent as an empty object. Of the parameters, the 0 is kept, while the
    // undefined value and the empty list are dropped. The token comes first because `getQuery`
    // spreads `baseQueryParams` ahead of the request's own.
    send: () => eAPI.post('user', undefined, { page: 0, sort: undefined, filter: [] }),
    address: '/eapi/user?access_token=secret&page=0',
    headers: { Authorization: 'Basic local-app', 'Content-Type': 'application/json' },
    body: {},
  },
  {
    name: 'a deletion with a body, in Spanish from here on',
    // The language is given to the first request alone. The deletion still carries it, because
    // `writeHeaders` stores it in the client's common headers.
    send: async () => {
      await verdaloAPI.get('recipes', {}, { language: 'es-es' });
      return verdaloAPI.delete('recipes/7/links', { data: { ids: [7] } });
    },
    address: '/recipes/api/v3/recipes/7/links/?',
    headers: { 'Accept-Language': 'es-es', 'Content-Type': 'Application/Json' },
    body: { ids: [7] },
  },
])('$name has the right address, headers and body', async ({ send, address, headers, body }) => {
  jest.useFakeTimers({ now: new Date(2024, 0, 5, 9, 3, 9) });
  const requests = serve({ data: { id: 1 } });

  expect(await send()).toEqual({ data: { id: 1 }, status: 200 });

  const request = requests.at(-1);
  expect(request?.address.endsWith(address)).toBe(true);
  expect(request?.headers).toMatchObject({
    deviceId: deviceInfo.uniqueId,
    version: deviceInfo.version,
    platform: 'ios',
    'x-timezone': 'America/Los_Angeles',
    'x-timezone-offset': '-480',
  });
  // Compared one by one so that an undefined entry, such as the timestamp of the health-profile
  // read, asserts that the header is absent.
  for (const [name, value] of Object.entries(headers)) expect(request?.headers[name]).toBe(value);
  expect(request?.body).toEqual(body);
});

test('requests that overlap send the identifiers of their own records', async () => {
  const requests = serve({});
  // All three start before the first is answered. An identifier kept in the client's shared
  // headers would be overwritten by the later requests, and the set below would hold fewer than
  // three.
  await Promise.all([eAPI.get('one'), eAPI.get('two'), eAPI.get('three')]);

  const sent = requests.map(({ headers }) => headers.requestId);
  expect(new Set(sent).size).toBe(3);
  for (const id of sent) {
    expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  }
  expect(records.map(({ requestId }) => requestId)).toEqual(sent);
});

test.each([
  {
    answer: { status: 404, data: { errorCode: 404 } },
    message: 'Request failed with status code 404',
    code: '404',
  },
  { answer: 'no connection', message: 'Network Error', code: '' },
] as const)('"$message" is a result and a record', async ({ answer, message, code }) => {
  serve(answer);
  const result = await verdaloAPI.get('recipes');

  expect(result.data).toBeUndefined();
  expect(result.error).toMatchObject({ message });
  expect(records).toMatchObject([
    { logType: 'requestWithError', severity: 'CRITICAL', responseData: { statusCode: code } },
  ]);
  // The banner is still on its way here. Without this wait it could be counted in the next test.
  await settle();
});

// The metric's address leaves out a query written into the path, but includes the client's
// `postFix`: "/journal" becomes "/healthy-habits/journal/".
test.each([
  { client: eAPI, path: 'user?fields=FULL', address: 'http://localhost:8090/eapi/user' },
  {
    client: healthyHabitsAPI,
    path: '/journal',
    address: 'http://localhost:8090/healthy-habits/journal/',
  },
])('a metric is sent under the full address $address', async ({ client, path, address }) => {
  serve({ status: 200, data: {} });
  await client.get(path);
  await settle();
  expect(recordedSdkCalls('performanceMetrics').at(-1)).toMatchObject({
    operation: 'stop',
    values: [address, 'GET', { code: 200 }],
  });
});

// The word is planted in the token, a parameter, a request body, a response body and a cookie. Two
// requests for each of two statuses give four records, so successes and failures are both covered.
test('nothing that leaves the phone for its makers holds a secret', async () => {
  const newHttpMetric = jest.spyOn(performance, 'newHttpMetric');
  for (const status of [200, 500]) {
    serve({
      status,
      data: { weight: 'secret' },
      headers: { 'Set-Cookie': 'session=secret', etag: 'x' },
    });
    await eAPI.get('user', { email: 'secret@example.com' });
    await healthyHabitsAPI.post('weight-logs', { note: 'secret' });
  }
  await settle();

  expect(records).toHaveLength(4);
  expect(records[0]?.responseData.responseHeaders).toBe('{"etag":"x"}');
  // Shows that request headers are still recorded, so that the search below doesn't pass merely
  // because they are missing.
  expect(records[0]?.requestData.requestHeaders).toContain('"deviceId"');
  const reports = [records, recordedSdkCalls('crashReporter'), newHttpMetric.mock.calls];
  expect(JSON.stringify(reports)).not.toMatch(/secret|Basic/);
});

test.each<[string, () => ReturnType<API['get']>, number]>([
  ['a GET', () => eAPI.get('user'), 30_000],
  ['a patient GET', () => eAPI.get('user', {}, { timeoutMs: 60_000 }), 60_000],
  ['a POST', () => eAPI.post('user'), 62_000],
  ['a PUT', () => eAPI.put('user'), 30_000],
])('%s is given up in time', async (_name, send, limitMs) => {
  jest.useFakeTimers();
  serve('no answer');
  const finished = jest.fn();
  // Not awaited: the request can't finish until the clock is advanced below.
  send().then(finished);

  // Stops one millisecond short, for example at 29,999 of 30,000, so that giving up too early
  // fails the test as well as giving up too late.
  await jest.advanceTimersByTimeAsync(limitMs - 1);
  expect(finished).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(finished).toHaveBeenCalledWith({ error: 'Timeout' });
  expect(records[0]?.responseData).toMatchObject({ responseBody: '"Timeout"' });
});

test.each([
  { request: 'a load that breaks off', send: () => eAPI.get('user'), sent: 2 },
  // A load may also start in the background, until the phone suspends the app.
  { request: 'a load that begins', send: () => eAPI.get('user'), isAway: true, sent: 2 },
  {
    request: 'a load without an answer',
    send: () => eAPI.get('user'),
    answer: 'no answer',
    sent: 2,
  },
  {
    request: 'a load with little time',
    send: () => eAPI.get('user', {}, { timeoutMs: 5000 }),
    answer: 'no answer',
    sent: 2,
  },
  { request: 'a refused load', send: () => eAPI.get('user'), answer: { status: 503 }, sent: 1 },
  // Not retried: the back end may have processed the request; only the response was lost.
  { request: 'a change that breaks off', send: () => eAPI.put('user'), sent: 1 },
] as const)('$request while the member is in another app is sent $sent times', async (example) => {
  jest.useFakeTimers();
  const { send, answer = 'no connection', isAway = false, sent } = example;
  // The first request gets this answer after a second, and later ones succeed. The minute away
  // outlasts both that second and the usual 30-second limit, so the first attempt is over before
  // the member returns.
  const answers = [late(1000, answer)];
  const requests = fakeServer(clients, () => answers.shift() ?? { data: 'Ana' });
  const finished = jest.fn();
  if (isAway) leaveApp();
  send().then(finished);
  if (!isAway) leaveApp();
  await jest.advanceTimersByTimeAsync(60_000);
  returnToApp();
  await jest.advanceTimersByTimeAsync(1000);

  const outcome = sent === 2 ? { data: 'Ana' } : { error: expect.anything() };
  expect(finished).toHaveBeenCalledWith(expect.objectContaining(outcome));
  expect(requests).toHaveLength(sent);
  // A load that is sent again succeeds and shows no banner (2 - 2 = 0); a request sent once has
  // failed and shows one (2 - 1 = 1).
  expect(show).toHaveBeenCalledTimes(2 - sent);
});

test.each([
  { trouble: 'hangs', start: () => new Promise<never>(() => undefined) },
  { trouble: 'fails', start: () => Promise.reject(new Error('no metrics')) },
])('a metric that $trouble holds up neither answer nor banner', async ({ start }) => {
  // Created before the spy replaces `newHttpMetric`, so that everything except `start` keeps its
  // normal behaviour.
  const metric = performance.newHttpMetric('', 'GET');
  jest.spyOn(performance, 'newHttpMetric').mockReturnValue({ ...metric, start });
  serve({ data: ['fine'] });
  expect(await eAPI.get('user')).toEqual({ data: ['fine'], status: 200 });

  serve({ status: 500 });
  await eAPI.get('user');
  await settle();
  expect(show).toHaveBeenCalledTimes(1);
});

// Banner and record are decided separately. An expected 404 or a silent request loses its banner
// but keeps its record, whereas "weight-profile" loses its record but keeps its banner. Paths are
// matched exactly, including the leading slash.
test.each([
  { path: '/user/journeyProfile/myWhy', status: 404, silent: false, banners: 0, kept: 1 },
  { path: '/user/journeyProfile/myWhy', status: 500, silent: false, banners: 1, kept: 1 },
  { path: '/user/journeyProfile/myWhy', status: 500, silent: true, banners: 0, kept: 1 },
  { path: '/healthprofile', status: 404, silent: false, banners: 0, kept: 1 },
  { path: 'weight-profile', status: 404, silent: false, banners: 1, kept: 0 },
])('$status of $path, silent: $silent, shows $banners banners', async (example) => {
  serve({ status: example.status });
  await eAPI.get(example.path, {}, { silent: example.silent });
  await settle();
  expect(show).toHaveBeenCalledTimes(example.banners);
  expect(records).toHaveLength(example.kept);
});

test.each([
  { status: 404, banners: 0 },
  { status: 503, banners: 1 },
])('a deletion answered $status shows $banners banners', async ({ status, banners }) => {
  serve({ status });
  await eAPI.delete('user/payments/7');
  await settle();
  expect(show).toHaveBeenCalledTimes(banners);
});

test('the recipe id is the signed-in member’s, and goes at sign-out', async () => {
  const requests = serve({ data: { id: 4711 } });
  await verdaloAPI.setUserId();
  expect(requests[0]).toMatchObject({ path: 'user/', headers: { Authorization: 'token secret' } });
  expect(verdaloAPI.userId).toBe(4711);

  // Neither a failed request nor an answer without data removes an id that is already known, and
  // nor does a renewed token. An empty token does.
  serve({ status: 503 });
  await expect(verdaloAPI.setUserId()).rejects.toThrow('503');
  serve({});
  await verdaloAPI.setUserId();
  verdaloAPI.setAccessToken('renewed');
  expect(verdaloAPI.userId).toBe(4711);

  serve({ data: { id: 4711 } });
  // `setUserId` notes the current token before it waits. The sign-out changes the token while the
  // answer is under way, so the two no longer match and 4711 is discarded.
  const late = verdaloAPI.setUserId();
  verdaloAPI.setAccessToken('');
  await late;
  expect(verdaloAPI.userId).toBeUndefined();
});

// The last two bodies fail only because `reading` expects a number inside the envelope. Without a
// shape, an empty body is accepted, as the next test shows.
test.each([
  { body: '<html>Hello, Ana</html>', send: () => eAPI.post('user') },
  { body: '{"data": "Ana', send: () => eAPI.get('user') },
  { body: { data: 'Ana' }, send: () => eAPI.reading(envelope(number)).get('user') },
  { body: '', send: () => eAPI.reading(envelope(number)).get('user') },
])('the answer $body is a failure, told without its values', async ({ body, send }) => {
  serve({ data: body });
  const { data, error } = await send();
  await settle();
  expect([data, error]).toEqual([undefined, expect.any(Error)]);
  expect(show).toHaveBeenCalledTimes(1);
  expect(records).toMatchObject([
    { logType: 'requestWithError', responseData: { statusCode: '200' } },
  ]);
  expect(JSON.stringify([show.mock.calls, records])).not.toContain('Ana');
});

test.each<{ body: unknown; data?: unknown }>([
  { body: '' },
  { body: '"OK"', data: 'OK' },
  { body: 'Saved' },
  { body: null },
  { body: { error: null, errorCode: 0 } },
  { body: { error: '', errorCode: '0' } },
])('the body $body does for an answer that is not unpacked', async ({ body, data = body }) => {
  // Where the table names no `data`, the caller must get the body as it was sent. "OK" in quotes
  // is JSON and loses them; the bare word Saved isn't, and is passed on as text.
  serve({ data: body });
  expect(await eAPI.put('user')).toEqual({ data, status: 200 });
});

const taken = { errorCode: 400, errorDetails: 'DuplicateUid' };

// Only the fields that explain the refusal stay in the error. The user's name is dropped, and so
// is an `errorDetails` that is a list instead of a string.
test.each([
  { body: { ...taken, user: 'Ana' }, reason: taken },
  { body: { errorCode: 'GONE', errorDetails: ['Ana'] }, reason: { errorCode: 'GONE' } },
  { body: { error: 'declined' }, reason: { error: 'declined' } },
])('$body is a refusal despite its good status, and tells only why', async ({ body, reason }) => {
  serve({ data: body });
  const { error } = await eAPI.put('user');
  await settle();
  // The status of 200 is kept beside the reason. `isUnanswered` needs both: with a status below
  // 300, it takes the refusal in the body as proof that the back end did answer.
  expect((error as AxiosError).response).toMatchObject({ status: 200 });
  expect((error as AxiosError).response?.data).toEqual(reason);
  expect(show).toHaveBeenCalledTimes(1);
});
