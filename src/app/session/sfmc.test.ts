/*
 * Pins down when the contact key is requested, reused and dropped. The first three tests call the
 * real `sfmc` object directly, against a fake back end and the recorded SDK calls; the last one
 * runs `setUserDataSaga` and counts the requests that the remote configuration's flags lead to.
 * `sfmc` is one instance for the whole module, so its key and storage names carry over from call
 * to call, and the order of calls within a test matters.
 */
import { GET_USER_PREFERENCES } from '@/app/member/language/actions';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import type { RemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { remoteConfig } from '@/app/member/remoteConfig/remoteConfig';
import { setUserDataSaga } from '@/app/session/signIn/userData';
import { appStorage } from '@/core/storage/appStorage';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { deepLinking } from './deepLinking';
import { fakeApp, member } from './fakeApp';
import { sfmc } from './sfmc';
import { logOut } from './signOut/logOut';

// Without this switch `setContactKey` returns at once and there would be nothing to observe. Every
// other switch reads as off.
jest.mock('@/core/configuration/environmentConfig', () => ({
  ...jest.requireActual('@/core/configuration/environmentConfig'),
  isSwitchOn: (key: string) => key === 'FF_ALLOW_SFMC',
}));

test('the contact key is fetched once for each member, and never serves the next one', async () => {
  let crmContactId: string | undefined = 'crm-1';
  // A function, so that each request reads the variable anew: a later assignment changes the next
  // answer.
  const answers = { 'GET user/crm/contactId': () => ({ data: { crmContactId } }) };
  const { requested } = fakeApp({ answers });
  deepLinking.url = 'kelvora://kapp/meal';

  await sfmc.setContactKey('mira@kelvora.example', 1);
  expect([sfmc.contactKey, deepLinking.url]).toEqual(['crm-1', null]);
  // The first call found no cached e-mail address and cleared the link. The second finds it, so a
  // link set in between must survive.
  deepLinking.url = 'kelvora://kapp/meal';
  await sfmc.setContactKey('mira@kelvora.example', 1);
  expect([sfmc.contactKey, deepLinking.url]).toEqual(['crm-1', 'kelvora://kapp/meal']);
  expect(requested('GET user/crm/contactId')).toHaveLength(1);
  // The first call registers the key and logs the state; the second, served from the cache, only
  // logs.
  expect(recordedSdkCalls('marketingPush').map(({ operation }) => operation)).toEqual([
    'setContactKey',
    'logSdkState',
    'logSdkState',
  ]);

  await logOut();
  expect(sfmc.contactKey).toBeNull();
  crmContactId = undefined;
  await sfmc.setContactKey('mira@kelvora.example', 1);
  expect([sfmc.contactKey, requested('GET user/crm/contactId').length]).toEqual([null, 2]);

  crmContactId = 'late';
  // Not awaited: the call has set its key name and is waiting for the storage when that name is
  // emptied, so `isOutdated` stops it before it can set the key.
  const late = sfmc.setContactKey('mira@kelvora.example', 1);
  await sfmc.deleteDataFromStorage();
  await late;
  expect(sfmc.contactKey).toBeNull();
});

test('a member who comes back to the phone after another is made known to the service again', async () => {
  let crmContactId = 'crm-1';
  fakeApp({ answers: { 'GET user/crm/contactId': () => ({ data: { crmContactId } }) } });
  await sfmc.setContactKey('mira@kelvora.example', 1);
  // Her session ended while the app was closed, so no sign-out has removed her cached key.
  crmContactId = 'crm-2';
  // Ben has no cached key, so this call removes every `SFMC_` entry, Mira's included. Were hers
  // left, her return would find `crm-1` in the cache and not register it again.
  await sfmc.setContactKey('ben@kelvora.example', 2);
  await sfmc.deleteDataFromStorage();
  crmContactId = 'crm-1';
  await sfmc.setContactKey('mira@kelvora.example', 1);

  const keys = recordedSdkCalls('marketingPush').filter(
    ({ operation }) => operation === 'setContactKey',
  );
  expect(keys.map(({ values }) => values)).toEqual([['crm-1'], ['crm-2'], ['crm-1']]);
});

test('after a restart the key that the phone has kept serves without a request', async () => {
  const email = 'mira@kelvora.example';
  await appStorage.setItem('SFMC_1', JSON.stringify('kept'));
  await appStorage.setItem(`SFMC_${email}`, JSON.stringify(email));
  const { requested } = fakeApp();
  await sfmc.setContactKey(email, 1);
  expect([sfmc.contactKey, requested('GET user/crm/contactId')]).toEqual(['kept', []]);
});

const forMeals = { showNotifications: true, showMealNotifications: true };
const forCoaches = { showNotifications: true, showNotificationsForCoachOnly: true };

// `asked` is the number of contact key requests. In the row with an unreadable cache, `JSON.parse`
// throws before the request, and the sign-in must succeed all the same.
test.each([
  { flags: forMeals, isCoach: false, asked: 1 },
  { flags: { ...forMeals, showNotifications: false }, isCoach: false, asked: 0 },
  { flags: forCoaches, isCoach: true, asked: 1 },
  { flags: forCoaches, isCoach: false, asked: 0 },
  { flags: forMeals, isCoach: false, cache: 'no JSON', asked: 0 },
  { flags: forMeals, isCoach: false, isAfterSignOut: true, asked: 1 },
])('a sign-in with %j', async ({ flags, isCoach, cache, isAfterSignOut, asked }) => {
  jest.spyOn(console, 'error').mockImplementation();
  window.localStorage.clear();
  if (cache) window.localStorage.setItem(`storage/SFMC_${member.userId}`, cache);
  const answers = {
    'GET /user': { data: { ...member, isCoach } },
    'GET user/crm/contactId': { data: {} },
  };
  const app = fakeApp({ route: 'Login', answers });
  const config = flags as RemoteConfigRecord;
  remoteConfig.setRemoteConfig(config);
  // After a sign-out only `remoteConfig` has the flags, as this action isn't dispatched again; the
  // key must be requested even so.
  if (!isAfterSignOut) app.store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(config));

  expect(await app.run(setUserDataSaga, { userName: '' }).toPromise()).toBe(true);
  expect(app.requested('GET user/crm/contactId')).toHaveLength(asked);
  // The member's language is loaded, whatever becomes of the contact key.
  expect(app.passed).toContain(GET_USER_PREFERENCES.COMPLETED.type);
  expect(recordedSdkCalls('productAnalytics')).toMatchObject([
    { operation: 'setUserId', values: [JSON.stringify(member.userId)] },
  ]);
});
