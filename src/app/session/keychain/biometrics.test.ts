import { waitFor, within } from '@testing-library/dom';
import { EDIT_ACCOUNT_DETAILS } from '@/app/member/accountDetails/actions';
import { listenForEditAccountDetails } from '@/app/member/accountDetails/sagas';
import { ana } from '@/app/member/fakeMember';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { fakeApp, member } from '@/app/session/fakeApp';
import { BIOMETRIC_LOGIN, LOGIN } from '@/app/session/signIn/actions';
import { listenForBiometricsAuth } from '@/app/session/signIn/biometricSagas';
import { listenForLogin } from '@/app/session/signIn/sagas';
import { logout } from '@/app/session/tokens/tokenUtils';
import { appStorage } from '@/core/storage/appStorage';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { SET_BIOMETRICS_STATUS } from './actions';
import { keychain } from './keychain';
import { keychainAdapter } from './keychainAdapter';
import { renewBiometricCredentials } from './renewBiometricCredentials';
import { biometricsAvailabilitySaga, listenForSetBiometricsStatus } from './sagas';
import { UsageMode } from './UsageMode';

const { NEVER_USED, ENABLED, DISABLED, NOT_SUPPORTED } = UsageMode;
const CREDENTIALS = 'keychain/genericPassword';

function preparePhone({ mode, biometry = 'FaceID', hasCredentials = true }: Phone) {
  if (mode !== NEVER_USED) window.localStorage.setItem('storage/BIOMETRICS_MODE', mode);
  window.sessionStorage.setItem('biometry', biometry);
  const credentials = { username: 'mira@kelvora.example', password: 'kept' };
  if (hasCredentials) window.localStorage.setItem(CREDENTIALS, JSON.stringify(credentials));
}

interface Phone {
  mode: UsageMode;
  biometry?: string;
  hasCredentials?: boolean;
}

/** Resets `keychain` to its state before the phone's key store was tested. */
function reloadApp() {
  Object.assign(keychain, { isDeviceSupportsLibrary: true, secureStorage: keychainAdapter });
}

async function answerQuestion(name: string) {
  const dialog = await waitFor(() => within(document.body).getByRole('alertdialog'));
  within(dialog).getByRole('button', { name }).click();
}

beforeEach(async () => {
  window.sessionStorage.clear();
  reloadApp();
  await logout();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

test.each([
  {
    outcome: 'succeeds',
    press: 'Recognised',
    route: 'Main',
    event: { success: true },
    isKept: true,
  },
  {
    outcome: 'is refused by the phone',
    press: 'Not recognised',
    event: { error_type: 'biometrics login failed', message: 'Biometric check failed' },
    isKept: true,
  },
  {
    outcome: 'is cancelled',
    press: 'Cancel',
    event: { error_type: 'biometrics login failed', message: 'Biometric check cancelled' },
    isKept: true,
  },
  {
    outcome: 'is refused by the token service',
    press: 'Recognised',
    answers: { 'GET /token': { status: 400 } },
    event: { error_type: 'refresh token expired' },
    isKept: false,
  },
  {
    outcome: 'has no connection',
    press: 'Recognised',
    answers: { 'GET /token': 'no connection' as const },
    event: { error_type: 'biometrics login failed', message: 'Network Error' },
    isKept: true,
  },
  {
    outcome: 'finds an account with another address',
    press: 'Recognised',
    answers: { 'GET /user': { data: { ...member, emailAddress: 'other@kelvora.example' } } },
    route: 'Login',
    event: undefined,
    isKept: true,
  },
])('a sign-in with Face ID that $outcome', async ({ press, answers, route, event, isKept }) => {
  preparePhone({ mode: ENABLED });
  const app = fakeApp({ route: 'Login', answers, sagas: [listenForBiometricsAuth] });
  app.store.dispatch(BIOMETRIC_LOGIN.TRIGGER('faceid'));
  await answerQuestion(press);

  const end = route === 'Main' ? LOGIN.COMPLETED : LOGIN.FAILED;
  await waitFor(() => {
    expect(app.passed).toContain(end.type);
    expect(app.shown.route).toBe(route ?? 'Login');
    expect(window.localStorage.getItem(CREDENTIALS) !== null).toBe(isKept);
  });
  const dataLayer = { success: false, ...event, login_enable: 'faceid' };
  expect(trackedEvents()).toEqual(event ? [['login', dataLayer]] : []);
});

const withPassword = LOGIN.TRIGGER({ email: 'mira@kelvora.example', password: 'secret' });
const withFaceId = BIOMETRIC_LOGIN.TRIGGER('faceid');

test.each([
  { presses: 'Login, then Face ID', first: withPassword, second: withFaceId },
  { presses: 'Face ID, then Login', first: withFaceId, second: withPassword },
  { presses: 'Face ID twice', first: withFaceId, second: withFaceId },
])('$presses is one sign-in', async ({ first, second }) => {
  preparePhone({ mode: ENABLED });
  const prompt = jest.spyOn(keychain, 'getAuthCredentials');
  const app = fakeApp({ route: 'Login', sagas: [listenForLogin, listenForBiometricsAuth] });
  app.store.dispatch(first);
  app.store.dispatch(second);
  if (first === withFaceId) await answerQuestion('Recognised');
  await waitFor(() => expect(app.passed).toContain(LOGIN.COMPLETED.type));
  // The login form still takes presses while it slides away.
  app.store.dispatch(second);
  await new Promise((resolve) => setTimeout(resolve));

  expect(prompt).toHaveBeenCalledTimes(first === withFaceId ? 1 : 0);
  expect(app.requested('POST /login/r1')).toHaveLength(first === withPassword ? 1 : 0);
  prompt.mockRestore();
});

test.each([
  { account: 'loads', route: 'Main', opened: member.emailAddress },
  {
    account: "doesn't load",
    answers: { 'GET /user': { status: 500 } },
    route: 'Login',
    opened: undefined,
  },
  {
    account: 'loads on a phone that forgets nothing',
    reset: () => Promise.reject(new Error('The key store is locked')),
    route: 'Main',
    opened: 'ana@kelvora.example',
  },
])('after a password whose account $account, a face opens $opened', async (example) => {
  const { answers, reset, route, opened } = example;
  preparePhone({ mode: ENABLED });
  await keychainAdapter.setGenericPassword('ana@kelvora.example', 'kept');
  if (reset) jest.spyOn(keychainAdapter, 'resetGenericPassword').mockImplementation(reset);
  const app = fakeApp({ route: 'Login', answers, sagas: [listenForLogin] });
  app.store.dispatch(LOGIN.TRIGGER({ email: member.emailAddress, password: 'secret' }));
  await waitFor(() => expect(app.store.getState().login.isLoading).toBe(false));
  expect(app.shown.route).toBe(route);
  expect(JSON.parse(window.localStorage.getItem(CREDENTIALS) ?? '{}').username).toBe(opened);
});

test.each([
  { mode: DISABLED },
  { mode: NEVER_USED },
  { mode: ENABLED, hasCredentials: false },
  { mode: ENABLED, biometry: '', settled: NOT_SUPPORTED },
])('a phone with %j is not asked', async ({ settled, ...phone }) => {
  preparePhone(phone);
  const sagas = [listenForBiometricsAuth, listenForSetBiometricsStatus];
  const app = fakeApp({ route: 'Login', sagas });
  app.store.dispatch(BIOMETRIC_LOGIN.TRIGGER('faceid'));

  const mode = settled ?? phone.mode;
  const biometricsType = settled ? null : 'FaceID';
  await waitFor(() =>
    expect(app.store.getState().settings).toEqual({ biometricsEnabled: mode, biometricsType }),
  );
  await new Promise((resolve) => setTimeout(resolve));
  expect(document.querySelector('[role=alertdialog]')).toBeNull();
  expect(app.passed.filter((type) => type.startsWith('[Login]'))).toEqual([]);
});

test.each([
  { kept: NEVER_USED, usage: ENABLED, press: 'Recognised', settled: ENABLED },
  { kept: NEVER_USED, usage: ENABLED, press: 'Cancel', settled: DISABLED },
  { kept: DISABLED, usage: ENABLED, settled: DISABLED },
  { kept: DISABLED, usage: ENABLED, forceRequest: true, press: 'Recognised', settled: ENABLED },
  { kept: ENABLED, usage: DISABLED, forceRequest: true, settled: DISABLED },
])('biometric sign-in after %j', async ({ kept, usage, forceRequest, press, settled }) => {
  preparePhone({ mode: kept });
  const app = fakeApp({ sagas: [listenForSetBiometricsStatus] });
  app.store.dispatch(SET_BIOMETRICS_STATUS.TRIGGER({ usage, forceRequest }));
  if (press) await answerQuestion(press);
  await waitFor(() =>
    expect(app.store.getState().settings).toEqual({
      biometricsEnabled: settled,
      biometricsType: 'FaceID',
    }),
  );
  expect(window.localStorage.getItem('storage/BIOMETRICS_MODE')).toBe(settled);
  expect(window.localStorage.getItem(CREDENTIALS)).not.toBeNull();
});

describe('on a phone that Ana opens with her face', () => {
  const mei = { ...ana, userId: '8', emailAddress: 'mei@kelvora.example' };
  const isAsked = () => document.querySelector('[role=alertdialog]') !== null;
  const later = () => new Promise((resolve) => setTimeout(resolve));
  /** The Today screen dispatches this when it mounts. */
  const askOnce = SET_BIOMETRICS_STATUS.TRIGGER({ usage: ENABLED });

  async function start(user: CurrentUser) {
    const app = fakeApp({
      route: 'Login',
      answers: { 'GET /user': { data: user } },
      sagas: [listenForLogin, listenForBiometricsAuth, listenForSetBiometricsStatus],
    });
    await app.run(biometricsAvailabilitySaga).toPromise();
    return app;
  }

  /** Starts the app, signs in with a password, and dispatches what the Today screen does. */
  async function signIn(user: CurrentUser) {
    const app = await start(user);
    app.store.dispatch(LOGIN.TRIGGER({ email: user.emailAddress, password: 'secret' }));
    await waitFor(() => expect(app.passed).toContain(LOGIN.COMPLETED.type));
    app.store.dispatch(askOnce);
    await later();
    return app;
  }

  beforeEach(async () => {
    preparePhone({ mode: NEVER_USED, hasCredentials: false });
    await signIn(ana);
    await answerQuestion('Recognised');
    await later();
  });

  test('a guest is asked herself, and no face opens her account once she has refused', async () => {
    await signIn(mei);
    await answerQuestion('Cancel');
    await later();
    await logout();
    const app = await start(mei);
    app.store.dispatch(withFaceId);
    await later();
    expect([isAsked(), app.store.getState().settings.biometricsEnabled]).toEqual([false, DISABLED]);

    // The guest's refusal doesn't count for Ana: she is asked again.
    await signIn(ana);
    await answerQuestion('Recognised');
  });

  test('her own password asks nothing, nor does her new e-mail address', async () => {
    await signIn(ana);
    await renewBiometricCredentials('ana.lee@kelvora.example');
    const app = await start({ ...ana, emailAddress: 'ana.lee@kelvora.example' });
    expect(isAsked()).toBe(false);
    app.store.dispatch(withFaceId);
    await answerQuestion('Recognised');
    await waitFor(() => expect(app.shown.route).toBe('Main'));
  });

  test("a guest's credentials stay out where the phone is too full to forget the answer", async () => {
    jest.spyOn(appStorage, 'setItem').mockRejectedValue(new Error('no space'));
    await signIn(mei);
    expect(window.localStorage.getItem(CREDENTIALS)).toBeNull();
  });

  describe('since a version that kept answers without a name', () => {
    const forgetName = () => window.localStorage.removeItem('storage/BIOMETRICS_MEMBER');

    test.each([{ answer: ENABLED, press: 'Recognised' }, { answer: DISABLED }])(
      '$answer brings after a password the question answered by $press',
      async (row) => {
        forgetName();
        window.localStorage.setItem('storage/BIOMETRICS_MODE', row.answer);
        await signIn(ana);
        expect(isAsked()).toBe(row.press !== undefined);
        if (row.press) await answerQuestion(row.press);
      },
    );

    test('a new e-mail address brings the question, too', async () => {
      const app = await signIn(ana);
      forgetName();
      app.run(listenForEditAccountDetails);
      const emailAddress = 'ana.lee@kelvora.example';
      app.store.dispatch(EDIT_ACCOUNT_DETAILS.TRIGGER({ emailAddress }));
      await answerQuestion('Recognised');
      expect(JSON.parse(window.localStorage.getItem(CREDENTIALS) ?? '')).toMatchObject({
        username: emailAddress,
      });
    });
  });
});

test('an Android phone whose key store fails does without biometry from then on', async () => {
  preparePhone({ mode: ENABLED, biometry: 'Fingerprint' });
  window.sessionStorage.setItem('operatingSystem', 'android');
  const probe = jest.spyOn(keychainAdapter, 'testKeyPairGeneration');
  await keychain.initialize();
  expect(await keychain.getAvailableBiometrics()).toBe('Fingerprint');

  probe.mockRejectedValue(new Error('KeyStoreException'));
  await keychain.initialize();
  expect(await keychain.getAvailableBiometrics()).toBeNull();
  reloadApp();
  await keychain.initialize();
  expect(await keychain.getAvailableBiometrics()).toBeNull();
  expect(probe).toHaveBeenCalledTimes(2);
});
