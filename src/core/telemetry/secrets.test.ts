import { inspect } from 'node:util';
import { environmentConfig } from '@/core/configuration/environmentConfig';
import { eAPI, healthyHabitsAPI } from '@/core/http/clients';
import { pretendServer } from '@/core/http/pretendServer';
import { recordedCalls } from '@/platform/callLog/callLog';
import { crashlytics } from './crashlytics';
import { fullStory } from './fullStory';
import { Logger, LoggerEvents } from './Logger';

const secrets = {
  email: 'ann.smith@mail.example',
  password: 'correct-horse',
  accessToken: 'eyJhbGciOiJub25lIn0.eyJzdWIiOiI0MiJ9.c2lnbmF0dXJl',
  refreshToken: 'refresh-me-7c1f',
  session: 'session-cookie-93ab',
  appKey: 'Basic local-app',
};

const output: unknown[] = [];

/** Everything that left the app or the telemetry so far, down to the last nested member. */
function everythingThatCameOut(): string {
  return inspect([output, recordedCalls()], {
    depth: null,
    maxArrayLength: null,
    showHidden: true,
  });
}

test('no credential and no address leaves through the telemetry', async () => {
  const platformConsole = console;
  const printTo = (print: (...values: unknown[]) => void) =>
    Object.assign(platformConsole, { log: print, warn: print, error: print });
  globalThis.fetch = jest.fn(async (_address, request) => {
    output.push(JSON.parse(String(request?.body)));
    throw new Error('The collector is down');
  });
  const readSetting = environmentConfig.getVariable;
  jest
    .spyOn(environmentConfig, 'getVariable')
    .mockImplementation((key) => readSetting(key === 'LINK_ENV' ? 'PRODUCTION_LINK_ENV' : key));

  Logger.configure();
  crashlytics.setupGlobalErrorHandler();
  fullStory.enable();
  fullStory.identify({ userId: 42 });
  pretendServer([eAPI, healthyHabitsAPI], ({ path }) =>
    path === 'token'
      ? {
          data: { access_token: secrets.accessToken, refresh_token: secrets.refreshToken },
          headers: { 'Set-Cookie': secrets.session, 'Content-Type': 'application/json' },
        }
      : { status: 403, data: { errorDetails: `${secrets.email} may not do this` } },
  );

  const { email, password, accessToken, refreshToken } = secrets;
  const signIn = await eAPI.post('token', { email, password });
  // What is written to the phone's own console stays as it is, unless it holds a whole request.
  printTo(() => undefined);
  console.error('Signed in', signIn);
  Logger.error(new Error(`Refused: {"refresh_token":"${refreshToken}","for":"${email}"}`));
  printTo((...values) => output.push(values));

  eAPI.setAccessToken(accessToken);
  healthyHabitsAPI.setAccessToken(accessToken);
  const failures = [
    (await eAPI.post('user', { email, password })).error,
    (await healthyHabitsAPI.get('weight-logs')).error,
  ];
  for (const failure of failures) {
    Logger.log('Not saved', failure);
    Logger.error(failure);
    console.error('Not saved', failure);
    window.dispatchEvent(new ErrorEvent('error', { error: failure }));
  }
  Logger.fullAnalyticsLog(LoggerEvents.RefreshTokensIteration, 'expired');
  await new Promise((resolve) => setTimeout(resolve));

  const text = everythingThatCameOut();
  for (const expected of ['requestWithError', 'status code 403', 'application_crash', 'expired']) {
    expect(text).toContain(expected);
  }
  const leaked = Object.entries(secrets).filter(([, secret]) => text.includes(secret));
  expect(leaked).toEqual([]);
});
