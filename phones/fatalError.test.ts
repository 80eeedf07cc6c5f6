import { NativeModules } from 'react-native';

/** Fakes the native module of Crashlytics: it processes its calls one after the other, and each takes a while. */
function nativeReporter() {
  const kept: string[] = [];
  let calls = Promise.resolve();
  const inTurn = (work = () => {}) => {
    calls = calls.then(() => new Promise((resolve) => setTimeout(resolve, 20))).then(work);
    return calls;
  };
  Object.assign(NativeModules, {
    NativeRNFBTurboCrashlytics: {
      getConstants: () => ({
        isCrashlyticsCollectionEnabled: true,
        isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
      }),
      recordErrorPromise: ({ message }: Error) => inTurn(() => kept.push(message)),
      didCrashOnPreviousExecution: () => inTurn(),
    },
  });
  return kept;
}

test('the report of a fatal error has reached the phone before the app ends', async () => {
  const kept = nativeReporter();
  const keptAtTheEnd = new Promise((resolve) =>
    ErrorUtils.setGlobalHandler(() => resolve([...kept])),
  );
  const { crashlytics } = await import('@/core/telemetry/crashlytics');
  crashlytics.setupGlobalErrorHandler();

  ErrorUtils.getGlobalHandler()(new TypeError('broken'), true);

  expect(await keptAtTheEnd).toEqual([expect.stringContaining('TypeError: Error message: broken')]);
});
