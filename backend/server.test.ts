/** @jest-environment node */
import { jwtDecode } from 'jwt-decode';
import { PASSWORD } from './members';
import { testClient } from './testClient';

const START = new Date('2026-03-12T14:00:00Z');
const client = testClient(START);
/**
 * The token is not taken out here, because it changes with each sign-in and must be read from the
 * client.
 */
const { call, signIn, commerce } = client;

test('a password buys a code, the code buys tokens once, and they open the account', async () => {
  const page = await call('POST /eapi/login/r1', {
    userName: 'Ana@example.com',
    password: PASSWORD,
  });
  // The code comes back inside a web page, as inputs of a form. The pattern picks up each name
  // with its value, and the entries become an object with state and code.
  const inputs = [...page.data.matchAll(/<input type="\w+" name="(\w+)" value="([^"]+)"/g)];
  const { state, code } = Object.fromEntries(inputs.map(([, name, value]) => [name, value]));
  const form = { 'Content-Type': 'application/x-www-form-urlencoded' };
  // A function, because the same code is sent twice: the first time it gives tokens, the second
  // time a 400.
  const exchange = () => call('POST /eapi/accessToken', `state=${state}&code=${code}`, form);

  const { data: tokens } = await exchange();
  // exp counts seconds and getTime milliseconds, hence the division. The token must last more than
  // five minutes from the start.
  expect(jwtDecode(tokens.oktaToken).exp).toBeGreaterThan(START.getTime() / 1000 + 300);
  expect(await exchange()).toMatchObject({ status: 400 });

  // From here on, the client sends this token.
  client.token = tokens.oktaToken;
  const account = await call(commerce('GET /eapi/user'));
  expect(account.data).toMatchObject({ emailAddress: 'ana@example.com', marketCode: 'US' });
});

// An unknown address gets the same answer as a wrong password, so the answer does not tell which
// addresses exist. The unassigned member gets a 200, with the error inside the page.
test.each([
  ['ana@example.com', 'wrong', 401, 'Authentication failed'],
  ['nobody@example.com', PASSWORD, 401, 'Authentication failed'],
  ['locked@example.com', PASSWORD, 401, 'LOCKED_OUT'],
  ['unassigned@example.com', PASSWORD, 200, 'name="error" value="access_denied"'],
])('signing in as %s with "%s" answers %i and %s', async (userName, password, status, text) => {
  const answer = await call('POST /eapi/login/r1', { userName, password });
  expect(answer.status).toBe(status);
  // Turning the answer into JSON puts a backslash before each quote. Without removing them, the
  // text name="error" would not be found.
  expect(JSON.stringify(answer.data).replaceAll('\\', '')).toContain(text);
});

test('access tokens end by the clock or when revoked; a refresh token is good for many', async () => {
  const { refreshToken } = await signIn('ana@example.com', { expiresInSeconds: 240 });
  const statusOfUser = async () => (await call('GET /healthy-habits/user/?')).status;
  const refresh = () => call(`GET /eapi/token?access_token=&refresh_token=${refreshToken}`);
  expect(await statusOfUser()).toBe(200);

  // The token lasts 240 seconds from 14:00:00, and this is second 241.
  await call('POST /control/clock', { now: '2026-03-12T14:04:01Z' });
  expect(await statusOfUser()).toBe(401);

  client.token = (await refresh()).data.oktaToken;
  expect(await statusOfUser()).toBe(200);
  // Revokes only the access token, so the refresh token must still work, here for the second time.
  await call(commerce('POST /eapi/revokeToken'), { accessToken: client.token });
  expect(await statusOfUser()).toBe(401);
  expect((await refresh()).status).toBe(200);

  // The access token of this sign-in works as usual; only its refresh token is turned down.
  const refused = await signIn('ana@example.com', { refreshable: false });
  expect(await statusOfUser()).toBe(200);
  const renewal = await call(`GET /eapi/token?refresh_token=${refused.refreshToken}`);
  expect(renewal.status).toBe(400);
});

test('an e-mail address belongs to one account; other members of the record are merged', async () => {
  await signIn('ana@example.com');
  // Another member has this address in small letters, so the comparison must ignore case.
  const taken = await call(commerce('PUT /eapi/user'), { emailAddress: 'MEI@example.com' });
  expect(taken).toMatchObject({
    status: 400,
    data: { errorDetails: expect.stringContaining('DuplicateUid') },
  });

  // Three kinds of field in one request: a first name that changes, a user ID that must stay as it
  // was, and an unknown field that must not be stored. The last name is not sent and must survive.
  await call(commerce('PUT /eapi/user'), { firstName: 'Anna', userId: '1', phoneFormNumber: '+1' });
  const { data } = await call(commerce('GET /eapi/user'));
  expect(data).toMatchObject({ userId: '1000123', firstName: 'Anna', lastName: 'Lee' });
  expect(data).not.toHaveProperty('phoneFormNumber');
});

test('every request reaches its back end, however its slashes stand', async () => {
  await signIn('ana@example.com');
  // Covers a doubled slash, a slash at the end, none at the end, and a question mark with nothing
  // after it.
  const statuses = [
    'GET /healthy-habits//journal/?',
    'GET /healthy-habits/weight-logs',
    'GET /recipes/api/v3/user/',
    'GET /remote-config',
    'GET /health-profile/bodymeasurements/left-arm?',
  ].map(async (request) => (await call(request)).status);
  expect(await Promise.all(statuses)).toEqual([200, 200, 200, 200, 200]);
});

// The last column is a text that the error details must contain. A body given as text is sent to
// test the parsing: the first is broken JSON, while null is valid JSON but no object. In the last
// row the encoded slashes belong to the order number, so the request is refused for want of a
// token and does not reach the control routes.
test.each([
  ['GET /nowhere', undefined, 404, '/nowhere'],
  ['DELETE /eapi/user/moon/', undefined, 501, 'DELETE /eapi/user/moon'],
  ['POST /healthy-habits/journal', '{"entry": ', 400, 'not JSON'],
  ['POST /healthy-habits/journal', 'null', 400, 'object'],
  [
    'POST /healthy-habits/weight-logs',
    { weight: { weightInPounds: 'heavy' } },
    400,
    'entryDateandTime',
  ],
  ['GET /healthy-habits/weight-logs?days_from=31-02-2026&days_to=x', undefined, 400, 'days_from'],
  ['GET /eapi/user/order/..%2F..%2Fcontrol%2Frequests', undefined, 401, 'token'],
])('%s with %j is refused with %i', async (request, body, status, details) => {
  // The row that expects a 401 has to run without a token.
  if (status !== 401) await signIn('ana@example.com');
  const answer = await call(request, body);
  // The body repeats the HTTP status as errorCode.
  expect(answer).toMatchObject({
    status,
    data: { errorCode: status, errorDetails: expect.stringContaining(details) },
  });
});

test('JSON counts as JSON, also where curl calls it a form', async () => {
  const form = { 'Content-Type': 'application/x-www-form-urlencoded' };
  expect(await call('POST /control/reset', '{"now":"soon"}', form)).toMatchObject({ status: 400 });
  const fault = '{"match":"GET remote-config","status":503}';
  expect(await call('POST /control/fault', fault, form)).toMatchObject({ status: 200 });
  // The 503 proves that the fault was read from a body labelled as a form.
  expect(await call('GET /remote-config')).toMatchObject({ status: 503 });
});

test('a browser may send any header, and reads refusals too', async () => {
  const asked = 'deviceId, requestId, X-timestamp, Authorization';
  const { response } = await call('OPTIONS /healthy-habits/user/', undefined, {
    Origin: 'http://localhost:8081',
    'Access-Control-Request-Method': 'PATCH',
    'Access-Control-Request-Headers': asked,
  });
  // The allowed headers must be the requested ones, in the same order. The pattern accepts commas
  // with or without a space.
  expect(response.headers.get('access-control-allow-headers')?.split(/,\s*/)).toEqual(
    asked.split(', '),
  );
  expect(response.headers.get('access-control-allow-methods')).toContain('PATCH');
  // One request has no token and the other an unknown path. Without this header on both, a browser
  // would hide the refusal from the page.
  for (const request of ['GET /healthy-habits/user/', 'GET /nowhere']) {
    const refused = await call(request);
    expect(refused.response.headers.get('access-control-allow-origin')).toBe('*');
  }
});

test('a fault strikes the named requests, as often as told', async () => {
  await signIn('ana@example.com');
  // Sends the requests one after another, because a fault that strikes once depends on which comes
  // first.
  const statuses = async (...requests: string[]) => {
    const answers: number[] = [];
    for (const request of requests) answers.push((await call(request)).status);
    return answers;
  };
  const list = 'GET /healthy-habits/weight-logs/?';
  // Strikes once: the user request does not match, the first list fails and the second succeeds.
  await call('POST /control/fault', { match: 'GET weight-logs', status: 503, times: 1 });
  expect(await statuses('GET /healthy-habits/user', list, list)).toEqual([200, 503, 200]);

  const body = { errorCode: 505, errorDetails: 'Back at noon' };
  // Without a number of times, the fault stays until the reset. Its body is sent as given, even
  // though its errorCode differs from the status.
  await call('POST /control/fault', { match: 'GET weight-logs', status: 500, body });
  expect((await call(list)).data).toEqual(body);
  expect(await statuses(list, list)).toEqual([500, 500]);

  // Clears the lasting fault, and a new sign-in follows before the next request.
  await call('POST /control/reset', {});
  await signIn('ana@example.com');
  // A fault without a status only delays, so the real answer still arrives with a 200.
  await call('POST /control/fault', { match: 'GET weight-logs', delayMs: 150 });
  const asked = performance.now();
  expect(await statuses(list)).toEqual([200]);
  // Slightly less than the delay of 150, since a timer may seem to fire a little early.
  expect(performance.now() - asked).toBeGreaterThan(145);
});

test('the list of requests shows what was sent, but no token', async () => {
  const { refreshToken } = await signIn('ana@example.com');
  await call(`GET /eapi/token?access_token=&refresh_token=${refreshToken}`);
  await call(commerce('PUT /eapi/user'), { gender: 'FEMALE' }, { requestId: 'r-1' });
  const { data } = await call('GET /control/requests');
  // An array must match in length too, so the list holds exactly these two requests, without the
  // sign-in or the control request itself. Header names arrive in small letters.
  expect(data).toMatchObject([
    { method: 'GET', path: '/eapi/token', query: { access_token: '' } },
    {
      method: 'PUT',
      path: '/eapi/user',
      headers: { requestid: 'r-1' },
      body: { gender: 'FEMALE' },
    },
  ]);
  expect(JSON.stringify(data)).not.toContain(client.token);
  expect(JSON.stringify(data)).not.toContain(refreshToken);
});

test('two starts on one day give the same history, and none of it is of today', async () => {
  const history = async () => {
    // Both runs start from the same moment, so any difference would come from chance in making the
    // history.
    await call('POST /control/reset', { now: START.toISOString() });
    await signIn('ana@example.com');
    const weights = await call('GET /healthy-habits/weight-logs');
    const journal = await call('GET /healthy-habits/journal');
    return { weights: weights.data.data, journal: journal.data };
  };
  const first = await history();
  expect(await history()).toEqual(first);
  // Weights run from newest to oldest: the last is a year old, and the first is from 11 March, the
  // day before the start.
  expect(first.weights.at(-1).entryDateandTime).toContain('2025-03');
  expect(first.weights[0].entryDateandTime).toContain('2026-03-11T');
  expect(first.journal[0].log_date).toBe('11-03-2026');
  // The journal reaches back only into February, much less far than the weights.
  expect(first.journal.at(-1).log_date).toContain('-02-2026');

  await signIn('new@example.com');
  // Without a history the list is empty but still answers, whereas the profile does not exist and
  // gives a 404.
  expect((await call('GET /healthy-habits/weight-logs')).data.data).toEqual([]);
  expect((await call('GET /healthy-habits/weight-profile')).status).toBe(404);
});
