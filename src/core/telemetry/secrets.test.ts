import { inspect } from 'node:util';
import { settingText } from '@/core/configuration/environmentConfig';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import { eAPI, healthyHabitsAPI } from '@/core/http/clients';
import { type FakeResponse, fakeServer } from '@/core/http/fakeServer';
import { legacyEAPI } from '@/core/http/legacyClients';
import { list, record, text } from '@/core/http/shapes';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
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

/** Everything that has left the app or the telemetry so far, including nested and hidden properties. */
function everythingThatCameOut(): string {
  return inspect([output, recordedSdkCalls()], {
    depth: null,
    maxArrayLength: null,
    showHidden: true,
  });
}

const platformConsole = console;
const printTo = (print: (...values: unknown[]) => void) =>
  Object.assign(platformConsole, { log: print, warn: print, error: print });

beforeAll(() => {
  globalThis.fetch = jest.fn(async (_address, request) => {
    output.push(JSON.parse(String(request?.body)));
    throw new Error('The collector is down');
  });

  Logger.configure();
  crashlytics.setupGlobalErrorHandler();
  fullStory.enable();
  fullStory.identify({ userId: 42 });
});

beforeEach(() => {
  fakeBuildSettings({ LINK_ENV: settingText('PRODUCTION_LINK_ENV') });
  output.length = 0;
});

test('no credential and no e-mail address leaves through the telemetry', async () => {
  fakeServer([eAPI, healthyHabitsAPI], ({ path }) =>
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

  const cameOut = everythingThatCameOut();
  for (const expected of ['requestWithError', 'status code 403', 'application_crash', 'expired']) {
    expect(cameOut).toContain(expected);
  }
  const leaked = Object.entries(secrets).filter(([, secret]) => cameOut.includes(secret));
  expect(leaked).toEqual([]);
});

const address = {
  addressId: 'adr-77f3',
  firstName: 'Annika',
  lastName: 'Smithers',
  addressLine1: '12 Juniper Way',
  addressLine2: 'Flat 9c',
  city: 'Ashgrove',
  districtCounty: 'Wan Chai',
  postalCode: '78701-0001',
  providence: 'Texas',
  phoneNumber: '1 (212) 555-0123',
  phoneFormNumber: '+12125550123',
  emailAddress: secrets.email,
};
const card = {
  paymentId: 'pay-5e1d',
  creditCardType: 'Mastercard',
  creditCardNumber: '**** 4242',
  accountHolderName: 'A. Smithers',
  // Not the bare year, which also occurs in some timestamps.
  expirationYear: 'year 2071',
};
const personal = { ...address, ...card };
const lookUp = { a1: address.addressLine1, loc: address.city, postal: address.postalCode };
const refusal = `${address.emailAddress}, ${address.phoneNumber}, ${card.creditCardNumber}: refused`;

test.each<{ outcome: string; answer: FakeResponse; reported: string }>([
  {
    outcome: 'accepted',
    answer: {
      data: [personal],
      headers: { 'Content-Location': `/doGlobalAddress?${new URLSearchParams(lookUp)}` },
    },
    reported: 'Successfully received',
  },
  {
    outcome: 'refused',
    answer: { status: 400, data: { errorDetails: refusal, rejected: personal } },
    reported: 'status code 400',
  },
  {
    outcome: 'unreadable',
    answer: { data: [{ ...personal, city: [address.city] }] },
    reported: 'is not a text',
  },
  { outcome: 'a page', answer: { data: `<p>${address.city}</p>` }, reported: 'is not JSON' },
  { outcome: 'lost', answer: 'no connection', reported: 'Network Error' },
])(
  'nothing of an address or a card is reported of what is $outcome',
  async ({ answer, reported }) => {
    printTo(() => undefined);
    fakeServer([eAPI, legacyEAPI], () => answer);
    const rows = list(record({ city: text }));
    const results = await Promise.all([
      eAPI.reading(rows).get('user/payments'),
      eAPI.reading(rows).get('doGlobalAddress', lookUp),
      eAPI.put(`user/payments/${card.paymentId}/default`),
      eAPI.delete(`/user/payments/${card.paymentId}`),
      eAPI.put(`user/shippingAddress/${address.addressId}`, address),
      eAPI.post('user/order/60012346/case/missingOrder', { phoneNumber: address.phoneNumber }),
      legacyEAPI.reading(rows).get('user/order/60012346'),
      legacyEAPI.put('user', address),
    ]);
    // Log the results as a saga, or a library in its warnings, may do.
    for (const result of results) {
      console.error('Not saved', result);
      Logger.error(result);
    }
    console.error(`The action ${JSON.stringify({ params: personal })} was not handled`);
    Logger.manualSplunkLog({ message: refusal, severity: 'CRITICAL' });
    await new Promise((resolve) => setTimeout(resolve));

    const cameOut = everythingThatCameOut();
    expect(cameOut).toContain(reported);
    expect(cameOut).toContain('user/payments/[hidden]/default');
    expect(Object.values(personal).filter((value) => cameOut.includes(value))).toEqual([]);
  },
);

test.each(['1', '*', 'eyJ-', 'a.'])('a long text of "%s" holds nothing up', (piece) => {
  const begun = performance.now();
  crashlytics.log(`GET: user/order/${''.padEnd(100_000, piece)}`);
  expect(performance.now() - begun).toBeLessThan(1000);
});
