/*
 * Signs a member in through the real login saga, signs her out, and checks that the store, tokens,
 * flags, cookies and HTTP clients keep nothing of her. The sign-out runs once with a working
 * secure store and once with one that rejects the removal, and must end the same way. A second
 * test covers the flags alone when the storage refuses writes.
 */
import { waitFor } from '@testing-library/dom';
import { deepLinking } from '@/app/session/deepLinking';
import { fakeApp } from '@/app/session/fakeApp';
import { LOGIN } from '@/app/session/signIn/actions';
import { listenForLogin } from '@/app/session/signIn/sagas';
import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { eAPI, healthyHabitsAPI, verdaloAPI } from '@/core/http/clients';
import { appStorage, getBooleanItemFromStorage } from '@/core/storage/appStorage';
import { deviceFlag } from '@/core/storage/deviceFlag';
import {
  WATER_PROFILE_KEY,
  WEIGHT_GOAL_MESSAGE_KEY,
  WEIGHT_PROFILE_KEY,
} from '@/core/storage/trackerProfileKeys';
import { keyValueStorage } from '@/platform/keyValueStorage/keyValueStorage';
import { clearSdkCalls, recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { secureStore } from '@/platform/secureStore/secureStore';
import { LOGOUT_REVOKE_TOKEN } from './actions';
import { forgetMember, logOut } from './logOut';
import { listenForRevokeToken } from './sagas';

// The first case holds the original `removeItem`, read while the table is built and so before the
// spy replaces it.
test.each([
  { phone: 'forgets the tokens', removeItem: secureStore.removeItem },
  { phone: 'fails to forget them', removeItem: () => Promise.reject(new Error('store')) },
])('a sign-out on a phone that $phone', async ({ removeItem }) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(secureStore, 'removeItem').mockImplementation(removeItem);
  const app = fakeApp({ route: 'Login', sagas: [listenForLogin, listenForRevokeToken] });
  // Taken before the sign-in, as the state that the sign-out must restore.
  const initial = app.store.getState();
  app.store.dispatch(LOGIN.TRIGGER({ email: 'mira@kelvora.example', password: 'secret' }));
  await waitFor(() => expect(app.passed).toContain(LOGIN.COMPLETED.type));
  await appStorage.setItem(WATER_PROFILE_KEY, 'true');
  deepLinking.url = 'kelvora://kapp/meal';
  // Read now, because the sign-out resets `knownTokens` to null.
  const accessToken = tokenUtils.knownTokens?.oktaToken;

  // Drops the calls made during the sign-in, so that the cookie check below sees only those of the
  // sign-out.
  clearSdkCalls();
  // Dispatched before `logOut`, because the revocation reads the stored tokens that the sign-out
  // deletes.
  app.store.dispatch(LOGOUT_REVOKE_TOKEN.TRIGGER());
  logOut();
  // Opening the login page is the last step of `leave`, so the store and the flags have been reset
  // by then.
  await waitFor(() => expect(app.shown.route).toBe('Auth'));

  expect(app.store.getState()).toEqual(initial);
  expect(app.requested('POST revokeToken')).toMatchObject([{ body: { accessToken } }]);
  expect([tokenUtils.knownTokens, deepLinking.url]).toEqual([null, null]);
  expect(await getBooleanItemFromStorage(WATER_PROFILE_KEY)).toBe(false);
  expect(await getBooleanItemFromStorage(WEIGHT_PROFILE_KEY)).toBe(false);
  expect(await getBooleanItemFromStorage(WEIGHT_GOAL_MESSAGE_KEY)).toBe(false);
  expect(recordedSdkCalls('cookies')).toMatchObject([{ operation: 'clear' }]);
  expect(eAPI.getQuery({})).toBe('access_token=');
  for (const { api } of [healthyHabitsAPI, verdaloAPI]) {
    expect(api.defaults.headers.common.Authorization).toBe('token ');
  }
});

test('on a full phone too, the next member finds no congratulation on the goal of the last', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // No write gets through, so the storage can't supply the false expected below.
  jest.spyOn(keyValueStorage, 'setItem').mockRejectedValue(new Error('The storage is full'));
  const congratulation = deviceFlag(WEIGHT_GOAL_MESSAGE_KEY);
  await congratulation.write(true);
  forgetMember();
  expect(congratulation.read()).toBe(false);
});
