/*
 * Checks what the logger prints, what it leaves with the crash reporter and what it sends to the
 * log collector. The console's methods and `fetch` are mocks, while the calls to the crash
 * reporter are read from a recorder. The console is replaced once for all tests, so each test
 * starts by clearing the mocks. Records are sent only after a test has called `buildIsProduction`.
 */
import { settingText } from '@/core/configuration/environmentConfig';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { Logger, LoggerEvents } from './Logger';

const requestRecord = {
  logType: 'request',
  message: 'Successfully received response for "weight-logs"',
  severity: 'LOW',
  requestId: 'request-1',
  requestData: { requestHeaders: '{}', timestamp: '2024-01-01T00:00:00.000Z' },
  responseData: {
    responseHeaders: '{}',
    statusCode: '200',
    responseReceivedTime: '2024-01-01T00:00:00.333Z',
  },
} as const;

const printed = { log: jest.fn(), warn: jest.fn(), error: jest.fn() };
const sent = jest.fn();

beforeAll(() => {
  // Has to come before `configure`, which keeps this console as the original. Afterwards,
  // `console` is the replacement, and the mocks would overwrite the very methods under test.
  Object.assign(console, printed);
  Logger.configure();
});

beforeEach(() => {
  jest.clearAllMocks();
  // Each send fails; the tests look only at what was passed to `fetch`.
  globalThis.fetch = sent.mockRejectedValue(new Error('The collector is down'));
});

/**
 * The newest breadcrumb, or undefined if there is none yet.
 */
function lastBreadcrumb(): unknown {
  return recordedSdkCalls('crashReporter').findLast(({ operation }) => operation === 'log')
    ?.values[0];
}

function buildIsProduction(): void {
  fakeBuildSettings({
    LINK_ENV: settingText('PRODUCTION_LINK_ENV'),
    LOG_COLLECTOR_ROOT: 'https://logs.example',
  });
}

function sentEnvelope() {
  // Relies on the mocks being cleared before each test, and fails if a test sends nothing or sends
  // twice.
  expect(sent).toHaveBeenCalledTimes(1);
  const [address, request] = sent.mock.calls[0];
  expect(address).toBe('https://logs.example/services/collector/event');
  expect(request.headers.Authorization).toBe('local-collector-key');
  return JSON.parse(request.body);
}

// A known text counts anywhere in the first value, but only there: after the 7 it is not looked
// for.
test.each([
  { warning: ['… Non-serializable values were found in …'], isPrinted: false },
  { warning: [7, 'Non-serializable values were found'], isPrinted: true },
  { warning: ['The battery is low'], isPrinted: true },
])('the warning $warning is printed: $isPrinted', ({ warning, isPrinted }) => {
  console.warn(...warning);
  expect(printed.warn.mock.calls).toEqual(isPrinted ? [warning] : []);
});

const circular: Record<string, unknown> = { colour: 'red' };
circular.self = circular;

// The circular object can't become JSON and leaves its plain text instead. The last object has no
// prototype, so it has no `toString` either, and its own `toJSON` is undefined.
test.each([
  { thrown: 'x', left: 'x' },
  { thrown: { screen: 'Today', password: 'hunter2' }, left: { screen: 'Today' } },
  { thrown: new TypeError('not a function'), left: 'TypeError: not a function' },
  { thrown: circular, left: '[object Object]' },
  { thrown: Object.create(null, { toJSON: { value: circular.missing } }), left: {} },
])('a console error with $thrown leaves a breadcrumb and is printed', ({ thrown, left }) => {
  console.error(thrown);
  // The console's values arrive as one list inside `data`, so 'x' becomes {"data":[["x"]]}.
  expect(lastBreadcrumb()).toBe(`application_crash: ${JSON.stringify({ data: [[left]] })}`);
  expect(printed.error.mock.calls).toEqual([[thrown]]);
});

test('a breadcrumb holds what was given with it, even where that refers to itself', () => {
  Logger.fullAnalyticsLog(LoggerEvents.KeychainInit);
  expect(lastBreadcrumb()).toBe('keychain_init: {"data":[]}');
  // Only the circular value is replaced by its text; the 'OK' beside it stays.
  Logger.fullAnalyticsLog(LoggerEvents.KeychainInit, 'OK', circular);
  expect(lastBreadcrumb()).toBe('keychain_init: {"data":["OK","[object Object]"]}');
});

test('an error that was reported here leaves a crash report and no breadcrumb of its own', () => {
  const before = lastBreadcrumb();
  Logger.error(new RangeError('too far'));
  expect(printed.error).toHaveBeenCalledTimes(1);
  // `Logger.error` prints through the original console and so bypasses the replacement, which
  // would add an application_crash breadcrumb.
  expect(lastBreadcrumb()).toBe(before);
  expect(recordedSdkCalls('crashReporter').at(-1)?.values).toEqual([Error('RangeError: too far')]);
});

test('only a production build sends records', () => {
  Logger.requestSplunkLog(requestRecord);
  Logger.manualSplunkLog({ message: 'Signed in', severity: 'NORMAL' });
  expect(sent).not.toHaveBeenCalled();
});

test('a request record tells how long the request took', () => {
  buildIsProduction();
  Logger.requestSplunkLog(requestRecord);
  const { time, source, sourcetype, event } = sentEnvelope();
  // The time is the request's timestamp in milliseconds; the duration is the response's .333 less
  // the request's .000, which is 333 ms.
  expect({ time, source, sourcetype }).toEqual({
    time: 1_704_067_200_000,
    source: 'kelvora_app',
    sourcetype: 'kelvora:app:events',
  });
  expect(event.requestId).toBe('request-1');
  expect(event.executionTime.totalTime).toBe(333);
});

test('a request record without a time is sent all the same', () => {
  buildIsProduction();
  Logger.requestSplunkLog({ ...requestRecord, requestData: { requestHeaders: '{}' } });
  // JSON leaves out undefined properties, so null means that the key itself was sent.
  expect(sentEnvelope().time).toBeNull();
});

test('a manual record leaves out what it does not know', () => {
  buildIsProduction();
  Logger.manualSplunkLog({ message: 'Signed in', severity: 'NORMAL' });
  const { event } = sentEnvelope();
  expect(Object.keys(event)).toEqual(['logType', 'message', 'severity', 'platform']);
  expect(event.platform).toMatchObject({ OS: 'ios', deviceId: expect.stringMatching(/.{36}/) });
});
