/*
 * Checks what a failed request leaves behind: the value its caller gets, the banner or overlay,
 * and the telemetry. Nearly all requests go through `legacyEAPI`, whose adapter `fakeServer`
 * replaces, so a failure passes through `sendRequest` and `handleError` as it does in the app.
 * Banners and overlays end in two mocks that take the place of the mounted components; the tests
 * share them, so they are cleared before each one. `eAPI` serves only to check the order of
 * banners.
 */
import { waitFor } from '@testing-library/dom';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import { MaintenanceMessageContent } from '@/core/overlays/MaintenanceMessageContent';
import { Message } from '@/core/overlays/Message';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { eAPI } from './clients';
import { type FakeResponse, fakeServer } from './fakeServer';
import { legacyEAPI } from './legacyClients';

const UNKNOWN = 'Something went wrong, please try again.';
const OFFLINE = "You're offline. You must be connected to the internet to use the app";
const REQUEST = 'We could not complete your request, please try again';

const showBanner = jest.fn();
const showOverlay = jest.fn();

beforeEach(() => {
  showBanner.mockClear();
  showOverlay.mockClear();
  Message.myComponentInstance = { show: showBanner };
  MaintenanceMessageContent.myComponentInstance = { show: showOverlay };
});

/**
 * `handleError` words its banner by build: testers see the fields of the response, production a
 * general text.
 */
function buildFor(kind: 'production' | 'testers') {
  fakeBuildSettings({ PRODUCTION_LINK_ENV: 'production', LINK_ENV: kind });
}

/** Uses the older client, because it awaits `handleError` and returns its result. */
function request(path: string, answer: FakeResponse, silent = false) {
  fakeServer([legacyEAPI], () => answer);
  // An answer that never comes is cut off after 20 ms. The `note` goes into the URL's query, so
  // its value would turn up in a banner or report that kept the query.
  return legacyEAPI.get(path, { note: 'secret' }, { timeoutMs: 20, silent });
}

const maintenance = { errorCode: 505, errorDetails: 'Back at noon' };
const taken = { errorDetails: 'uid: DuplicateUid' };

// In production the caller gets `body || error`: a 500 without data has the body '', so the error
// comes back, while 'x' comes back itself. The testers' build and `user/US/credits` give the bare
// body, which is undefined after a time-out. The exception for a duplicate needs the exact path
// `user`, so `/user` still gets a banner.
test.each<{
  build: 'production' | 'testers';
  path: string;
  answer: FakeResponse;
  silent?: boolean;
  banner?: string;
  result: unknown;
}>([
  { build: 'production', path: 'user', answer: 'no answer', banner: REQUEST, result: 'Timeout' },
  { build: 'production', path: 'user', answer: { status: 400, data: taken }, result: taken },
  {
    build: 'production',
    path: '/user',
    answer: { status: 400, data: taken },
    banner: REQUEST,
    result: taken,
  },
  {
    build: 'production',
    path: 'user',
    answer: { status: 400, data: { errorCode: 400 } },
    banner: REQUEST,
    result: { errorCode: 400 },
  },
  {
    build: 'production',
    path: 'user',
    answer: { status: 500 },
    banner: REQUEST,
    result: expect.objectContaining({ message: 'Request failed with status code 500' }),
  },
  {
    build: 'production',
    path: 'user',
    answer: { status: 500, data: 'x' },
    silent: true,
    result: 'x',
  },
  { build: 'production', path: 'user/US/credits', answer: 'no answer', result: undefined },
  {
    build: 'testers',
    path: 'user',
    answer: { status: 400, data: { errorCode: 400, errorDetails: 'No such plan' } },
    banner: [
      `==ProdError==\n${REQUEST}\n`,
      `== URL ==\n${legacyEAPI.api.defaults.baseURL}/user`,
      '== errorCode ==\n400',
      '== errorDetails ==\nNo such plan',
    ].join('\n\n'),
    result: { errorCode: 400, errorDetails: 'No such plan' },
  },
  { build: 'testers', path: 'user', answer: 'no answer', banner: REQUEST, result: undefined },
])('$build: $answer to $path, silent: $silent', async (example) => {
  buildFor(example.build);
  expect(await request(example.path, example.answer, example.silent)).toEqual(example.result);
  expect(showBanner.mock.calls.map(([text]) => text)).toEqual(
    example.banner ? [example.banner] : [],
  );
  expect(showOverlay).not.toHaveBeenCalled();
});

// A lost connection is handled before `handleError` looks at the build, so none is set here.
test.each([
  { isOnline: true, silent: false, banners: [UNKNOWN] },
  { isOnline: false, silent: false, banners: [OFFLINE] },
  { isOnline: false, silent: true, banners: [] },
])('no connection, online: $isOnline, silent: $silent', async ({ isOnline, silent, banners }) => {
  jest.spyOn(window.navigator, 'onLine', 'get').mockReturnValue(isOnline);
  expect(await request('user', 'no connection', silent)).toMatchObject({
    message: 'Network Error',
  });
  expect(showBanner.mock.calls.map(([text]) => text)).toEqual(banners);
});

// Empty details open no overlay, but the caller still gets the error rather than its body.
test.each([
  { data: maintenance, overlays: [['Back at noon']] },
  { data: { ...maintenance, errorDetails: '' }, overlays: [] },
])('maintenance reaches a silent request too: $data', async ({ data, overlays }) => {
  expect(await request('user', { status: 503, data }, true)).toMatchObject({ response: { data } });
  expect(showOverlay.mock.calls).toEqual(overlays);
  expect(showBanner).not.toHaveBeenCalled();
});

test('a refusal is reported, with a metric of its own and without the query', async () => {
  await request('user', { status: 503, headers: { 'content-type': 'text/html' } });
  await request('user', 'no answer');

  // One report for two failures: a time-out rejects with a value that is no `Error`, so
  // `handleError` doesn't log it.
  expect(
    recordedSdkCalls('crashReporter').filter((call) => call.operation === 'recordError'),
  ).toHaveLength(1);
  // `sendRequest` stops its metric only after a success, so this one comes from `reportRefusal`.
  // That passes an empty path, which is why the address is the bare base URL.
  expect(
    recordedSdkCalls('performanceMetrics').filter((call) => call.operation === 'stop'),
  ).toMatchObject([
    { values: [legacyEAPI.api.defaults.baseURL, 'GET', { code: 503, contentType: 'text/html' }] },
  ]);
  expect(JSON.stringify(recordedSdkCalls())).not.toContain('secret');
});

test.each<{ answer: FakeResponse; banner: string }>([
  { answer: { status: 500 }, banner: REQUEST },
  { answer: 'no connection', banner: UNKNOWN },
])('after $answer the banner follows the text of the workflow', async ({ answer, banner }) => {
  buildFor('production');
  fakeServer([eAPI], () => answer);
  // Resolves before the banner shows: `handleError` first waits for a timer, which lets the alert
  // below go first.
  await eAPI.get('user');
  Message.showAlert('from the workflow');
  await waitFor(() => expect(showBanner).toHaveBeenCalledTimes(2));
  expect(showBanner.mock.calls.map(([text]) => text)).toEqual(['from the workflow', banner]);
});
