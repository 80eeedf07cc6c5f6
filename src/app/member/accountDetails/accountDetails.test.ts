import { StackActions } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { FETCH_BONAPOINTS } from '@/app/member/profile/actions';
import { keychain } from '@/app/session/keychain/keychain';
import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeRequest, type FakeResponse, late } from '@/core/http/fakeServer';
import { announcements } from '@/platform/announcements/announcements';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { EDIT_ACCOUNT_DETAILS, EDIT_BIRTH_DATE, EDIT_GENDER } from './actions';
import { changedAccount } from './changedAccount';
import { listenForEditAccountDetails } from './sagas';

const typed = {
  firstName: ' Ana ',
  lastName: 'Lee',
  emailAddress: 'new@kelvora.example ',
  phonePrefix: { phonePrefix: '+65' },
  phoneNumber: '81234567',
};

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

test.each([
  { prefix: '+65', number: '81234567', stored: '65 8123 4567', form: '+6581234567', country: 'SG' },
  { prefix: '+1', number: '12', stored: '1 12', form: '+112', country: null },
])('$prefix$number is stored as $stored', ({ prefix, number, stored, form, country }) => {
  const details = { ...typed, phonePrefix: { phonePrefix: prefix }, phoneNumber: number };
  expect(changedAccount(details)).toMatchObject({
    phoneNumber: stored,
    phoneFormNumber: form,
    phoneFormCountry: country,
  });
});

const Empty = () => null;

function openForm() {
  const form = screens.EditAccountDetails;
  const navigation = renderScreens({ Profile: Empty, [form]: Empty, Other: Empty });
  act(() => navigation.navigate(form));
  return navigation;
}

const saved = { ...ana, emailAddress: 'new@kelvora.example' };
const phone = { phoneNumber: '65 8123 4567', phoneFormNumber: '+6581234567' };
const accepted = { ...saved, ...phone, phoneFormCountry: 'SG', lastName: 'Ross' };

test.each<{
  outcome: string;
  answers: Record<string, FakeResponse>;
  asked: string[];
  isClosed?: boolean;
  held?: typeof ana;
}>([
  {
    outcome: 'everything is saved',
    answers: {},
    asked: ['PUT /user', 'PUT user/', 'GET /user'],
    isClosed: true,
    held: saved,
  },
  {
    outcome: 'everything is saved without a word',
    answers: { 'PUT /user': { data: '' }, 'PUT user/': { status: 204 } },
    asked: ['PUT /user', 'PUT user/', 'GET /user'],
    isClosed: true,
    held: saved,
  },
  {
    outcome: 'the address is taken',
    answers: { 'PUT /user': { status: 400, data: { errorDetails: 'DuplicateUid: taken' } } },
    asked: ['PUT /user'],
  },
  {
    outcome: 'the recipe back end refuses',
    answers: { 'PUT user/': { status: 500 } },
    asked: ['PUT /user', 'PUT user/'],
    held: accepted,
  },
  {
    outcome: 'the save has not arrived',
    answers: { 'PUT /user': 'no connection', 'GET /user': { data: ana } },
    asked: ['PUT /user', 'GET /user'],
  },
  {
    outcome: 'only the answer is lost',
    answers: { 'PUT /user': 'no connection' },
    asked: ['PUT /user', 'GET /user', 'PUT user/'],
    held: saved,
  },
  {
    outcome: 'the account cannot be read again',
    answers: { 'GET /user': 'no connection' },
    asked: ['PUT /user', 'PUT user/', 'GET /user'],
    isClosed: true,
    held: accepted,
  },
])('the form when $outcome', async ({ answers, asked, isClosed = false, held = ana }) => {
  const navigation = openForm();
  const announce = jest.spyOn(announcements, 'announce').mockImplementation();
  const { store, requests, sent, banners } = fakeMember({
    sagas: [listenForEditAccountDetails],
    answers: { 'GET /user': { data: saved }, ...answers },
  });
  store.dispatch(EDIT_ACCOUNT_DETAILS.TRIGGER({ ...typed, lastName: accepted.lastName }));
  store.dispatch(FETCH_BONAPOINTS.COMPLETED(12.5));
  expect(store.getState().editAccountDetails.isLoading).toBe(true);
  await waitFor(() => expect(store.getState().editAccountDetails.isLoading).toBe(false));

  await waitFor(() => expect(sent()).toEqual(asked));
  expect(requests[0]?.body).toMatchObject({ firstName: 'Ana', emailAddress: saved.emailAddress });
  expect(store.getState().profile.currentUser).toEqual({ ...held, bonapoints: 12.5 });
  expect(navigation.getCurrentRoute()?.name).toBe(
    isClosed ? 'Profile' : screens.EditAccountDetails,
  );
  expect(announce).toHaveBeenCalledTimes(isClosed ? 1 : 0);
  await waitFor(() => expect(banners.length > 0).toBe(!isClosed));
});

test.each([
  { meanwhile: 'left the form for another', leave: StackActions.replace('Other') },
  { meanwhile: 'followed a link from it', leave: StackActions.push('Other') },
])('once a member has $meanwhile, the answer closes only the form', async ({ leave }) => {
  const navigation = openForm();
  const { store } = fakeMember({
    sagas: [listenForEditAccountDetails],
    answers: { 'GET /user': { data: saved } },
  });
  store.dispatch(EDIT_ACCOUNT_DETAILS.TRIGGER(typed));
  act(() => navigation.dispatch(leave));
  await waitFor(() => expect(store.getState().editAccountDetails.isLoading).toBe(false));
  expect(store.getState().profile.currentUser?.emailAddress).toBe(saved.emailAddress);
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Profile', 'Other']);
});

const tokens = { oktaToken: 'o1', refreshToken: 'r1', expiresAt: 0 };
const renewed = [{ username: saved.emailAddress, secret: 'r1' }];

test.each<{ emailAddress: string; answer: FakeResponse; kept: object[] }>([
  { emailAddress: saved.emailAddress, answer: { data: {} }, kept: renewed },
  { emailAddress: saved.emailAddress, answer: 'no connection', kept: renewed },
  { emailAddress: ana.emailAddress, answer: { data: {} }, kept: [] },
])('biometric sign-in goes on with $emailAddress after $answer', async (row) => {
  const { emailAddress, answer, kept } = row;
  jest.spyOn(tokenUtils, 'getAccessTokensFromStorage').mockResolvedValue(tokens);
  const save = jest.spyOn(keychain, 'saveAuthCredentials').mockRejectedValue(new Error('locked'));
  const { store } = fakeMember({
    sagas: [listenForEditAccountDetails],
    answers: { 'PUT /user': answer, 'GET /user': { data: { ...ana, emailAddress } } },
  });
  store.dispatch(EDIT_ACCOUNT_DETAILS.TRIGGER({ ...typed, emailAddress }));
  await waitFor(() => expect(store.getState().editAccountDetails.isLoading).toBe(false));
  await waitFor(() => expect(save.mock.calls.flat()).toEqual(kept));
  expect(store.getState().profile.currentUser?.emailAddress).toBe(emailAddress);
});

test('biometric sign-in follows an address that is changed back after a reload that failed', async () => {
  jest.spyOn(tokenUtils, 'getAccessTokensFromStorage').mockResolvedValue(tokens);
  const save = jest.spyOn(keychain, 'saveAuthCredentials').mockResolvedValue();
  const { store } = fakeMember({
    sagas: [listenForEditAccountDetails],
    answers: { 'GET /user': 'no connection' },
  });
  for (const emailAddress of [saved.emailAddress, ana.emailAddress]) {
    store.dispatch(EDIT_ACCOUNT_DETAILS.TRIGGER({ ...typed, emailAddress }));
    await waitFor(() => expect(save.mock.lastCall?.[0].username).toBe(emailAddress));
  }
});

test.each<{ reload: string; answer: FakeResponse; told: object[]; kept: object[] }>([
  {
    reload: 'brings it',
    answer: { data: saved },
    told: [{ email: saved.emailAddress }],
    kept: renewed,
  },
  { reload: 'fails', answer: 'no connection', told: [], kept: [] },
])('a new last name leaves an address from another device when the reload $reload', async (row) => {
  jest.spyOn(tokenUtils, 'getAccessTokensFromStorage').mockResolvedValue(tokens);
  const save = jest.spyOn(keychain, 'saveAuthCredentials').mockResolvedValue();
  const { store, requests, passed } = fakeMember({
    sagas: [listenForEditAccountDetails],
    answers: { 'GET /user': row.answer },
  });
  store.dispatch(EDIT_ACCOUNT_DETAILS.TRIGGER({ lastName: 'Ross ' }));
  await waitFor(() => expect(passed).toContain(EDIT_ACCOUNT_DETAILS.COMPLETED.type));
  const changes = requests.filter(({ method }) => method === 'PUT').map(({ body }) => body);
  expect(changes).toEqual([{ lastName: 'Ross' }, ...row.told]);
  expect(save.mock.calls.flat()).toEqual(row.kept);
});

test.each([
  {
    action: EDIT_BIRTH_DATE.TRIGGER({ birthDate: '1985-04-12' }),
    body: { birthDate: '1985-04-12' },
  },
  { action: EDIT_GENDER.TRIGGER({ gender: 'MALE' }), body: { gender: 'MALE' } },
])('$body is saved and read again, or refused with a banner', async ({ action, body }) => {
  const { store, requests } = fakeMember({
    sagas: [listenForEditAccountDetails],
    answers: { 'GET /user': { data: { ...ana, ...body } } },
  });
  store.dispatch(action);
  await waitFor(() => expect(store.getState().profile.currentUser).toMatchObject(body));
  expect(requests[0]?.body).toEqual(body);

  // The back end has refused the change, or has processed it although the request failed.
  for (const account of [ana, { ...ana, ...body }]) {
    const failed = fakeMember({
      sagas: [listenForEditAccountDetails],
      answers: { 'PUT /user': { status: 500 }, 'GET /user': { data: account } },
    });
    failed.store.dispatch(action);
    await waitFor(() => expect(failed.banners[0]).toBe(ERROR_NETWORK));
    await waitFor(() => expect(failed.store.getState().profile.currentUser).toEqual(account));
  }
});

const accountChange = EDIT_ACCOUNT_DETAILS.TRIGGER(typed);
const birthDateChange = EDIT_BIRTH_DATE.TRIGGER({ birthDate: '1990-01-01' });

test.each([
  { first: 'day of birth', change: birthDateChange, next: accountChange },
  { first: 'address', change: accountChange, next: birthDateChange },
])('a change made while the account loads after that of the $first stays', async (row) => {
  const user = { ...ana, birthDate: '1985-04-12' };
  let stored: object = user;
  const obey = ({ body }: FakeRequest) => {
    stored = { ...stored, ...(body as object) };
    return { data: {} };
  };
  const read = () => {
    const answer = { data: stored };
    if (sent().filter((request) => request === 'GET /user').length > 1) return answer;
    store.dispatch(row.next);
    return late(50, answer);
  };
  const { store, sent, passed } = fakeMember({
    user,
    sagas: [listenForEditAccountDetails],
    answers: { 'PUT /user': obey, 'GET /user': read },
  });
  store.dispatch(row.change);
  const ends = [EDIT_ACCOUNT_DETAILS.COMPLETED.type, EDIT_BIRTH_DATE.COMPLETED.type];
  await waitFor(() => expect(passed).toEqual(expect.arrayContaining(ends)));
  const outcome = { firstName: 'Ana', emailAddress: saved.emailAddress, birthDate: '1990-01-01' };
  expect(store.getState().profile.currentUser).toMatchObject(outcome);
  expect(stored).toMatchObject(outcome);
});
