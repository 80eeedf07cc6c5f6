import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { globalErrorHandler } from '@/platform/globalErrorHandler/globalErrorHandler';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { crashlytics } from './crashlytics';

const v8 = `Error: m
    at a (/app/home.js:1:2)
    at async b (/app/home.js:3:4)
    at /app/home.js:5:6`;

const hermes = `Error: m
    at a (address at index.android.bundle:1:23)
    at async b (address at index.android.bundle:1:45)
    at anonymous (native)`;

const safari = `a@https://app.example/home.js:1:2
b@https://app.example/home.js:3:4
@https://app.example/home.js:5:6`;

jest.useFakeTimers();

test.each([
  { stack: v8, names: ['a', 'async b', '<unknown>'] },
  { stack: hermes, names: ['a', 'async b', 'anonymous'] },
  { stack: safari, names: ['a', 'b', '<unknown>'] },
  { stack: [{ methodName: 'a' }, { methodName: 'b' }], names: ['a', 'b'] },
])('a stack is told by its functions: $names', ({ stack, names }) => {
  expect(crashlytics.parseErrorStack({ message: 'm', stack })).toBe(
    ['Error message: m', ' Function names:', ...names.map((name) => ` -${name}`)].join('\n'),
  );
});

test('without an error or its stack there is nothing to tell', () => {
  expect(crashlytics.parseErrorStack()).toBe('No error provided');
  expect(crashlytics.parseErrorStack({ message: 'm' })).toBe('No error provided');
});

test.each([
  {
    thrown: new TypeError('broken'),
    reported: /^TypeError: Error message: broken\n Function names/,
  },
  { thrown: 'just a text', reported: /^Error: Error message: just a text\n/ },
  { thrown: undefined, reported: /^Error: No error provided$/ },
  {
    thrown: new Error('ann@mail.example is unknown'),
    reported: /^Error: Error message: \[hidden\] is unknown\n/,
  },
])('an uncaught $thrown is recorded before the previous handler ends the app', async (uncaught) => {
  const previousHandler = jest.fn();
  globalErrorHandler.set(previousHandler);
  crashlytics.setupGlobalErrorHandler();
  globalErrorHandler.get()(uncaught.thrown, true);
  await jest.advanceTimersByTimeAsync(0);

  const report = recordedSdkCalls('crashReporter').at(-1)?.values[0];
  expect(report).toMatchObject({ message: expect.stringMatching(uncaught.reported) });
  const [error, isFatal] = previousHandler.mock.calls[0];
  expect([String(error), isFatal]).toEqual([(report as Error).message, true]);
});

test.each([
  { reporter: 'fails', flush: () => Promise.reject(Error('no storage')), waitMs: 0 },
  { reporter: 'never answers', flush: () => new Promise<void>(() => undefined), waitMs: 2000 },
])('a fatal error ends the app even if the reporter $reporter', async ({ flush, waitMs }) => {
  jest.spyOn(crashReporter, 'flush').mockImplementation(flush);
  const endApp = jest.fn();
  globalErrorHandler.set(endApp);
  crashlytics.setupGlobalErrorHandler();
  globalErrorHandler.get()(Error('broken'), true);

  await jest.advanceTimersByTimeAsync(waitMs);
  expect(endApp).toHaveBeenCalledTimes(1);
});

test('a crash reporter that fails becomes a report, not a rejection', async () => {
  const guarded = crashlytics.createErrorBoundaryAsync(() => Promise.reject(Error('no storage')));
  await guarded(undefined);
  expect(recordedSdkCalls('crashReporter').at(-1)?.values).toEqual([Error('Error: no storage')]);
});
