/*
 * Runs the profile's thunks, reducers and selectors against a fake store with prepared answers,
 * and checks the state, the requests and the banners that result. Tests that need a store build
 * their own, usually fill it by dispatching COMPLETED actions, and then run a thunk from
 * `profileActions`. Much of this is about order and failure: late answers, refusals and unreadable
 * responses must not damage what the store already holds.
 */
import { waitFor } from '@testing-library/react';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeResponse, late, pendingAnswer } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import {
  DELETE_PAYMENT_METHOD,
  FETCH_AURALIS_DETAILS,
  FETCH_AUTOSHIP_DETAILS,
  FETCH_BONAPOINTS,
  FETCH_CURRENT_USER,
  FETCH_ORDER_DETAILS,
  FETCH_ORDER_RETURNS,
  FETCH_ORDERS,
  FETCH_PAYMENT_METHODS,
  NEW_FETCH_ORDERS,
  SET_IS_ORDER_DETAILS_LOADING,
  UNDO_DELETE_PAYMENT_METHOD,
  UPDATE_AUTOSHIP_DATE,
} from './actions';
import { fetchAuralisSummarySaga } from './membershipSagas';
import { getAuralisStatus, isAuralisUser } from './membershipStatus';
import { profileActions } from './profileActions';
import { getUserAge, getUserSex } from './selectors';
import { userAPI } from './userAPI';

beforeEach(() => {
  // Silences errors logged during the failures that these tests provoke.
  jest.spyOn(console, 'error').mockImplementation();
});

const summary = { autoshipStatus: 'ACTIVE_AUTOSHIP', currency: 'USD' };
const template = { nextAutoshipDate: '2026-02-01', total: 100 };
const order = { orderNumber: '70' };

/**
 * Four ways to fail: an error status with a readable body, one with plain text, a refusal that
 * only its `errorCode` reveals, and no response at all.
 */
const failures: FakeResponse[] = [
  { status: 500, data: { errorCode: 500 } },
  { status: 502, data: 'Bad gateway' },
  { data: { errorCode: 400, errorDetails: 'No' } },
  'no connection',
];

describe.each(failures)('after the failure %j', (failure) => {
  test('the store keeps what it holds', async () => {
    const { store } = fakeMember({
      answers: {
        'GET user': failure,
        'GET user/auralisSummary': failure,
        'GET user/orderHistory': failure,
        'GET user/returnHistory': failure,
        'GET user/order/70': failure,
        'PUT user/autoshipDate': failure,
      },
    });
    // The store is filled first: with an empty one, the comparison at the end couldn't show that a
    // failure had wiped something.
    store.dispatch(FETCH_AURALIS_DETAILS.COMPLETED(summary));
    store.dispatch(FETCH_AUTOSHIP_DETAILS.COMPLETED(template));
    store.dispatch(FETCH_ORDERS.COMPLETED([order]));
    store.dispatch(FETCH_ORDER_RETURNS.COMPLETED([order]));
    store.dispatch(FETCH_ORDER_DETAILS.COMPLETED(order));
    const before = store.getState();

    expect(await store.dispatch(profileActions.fetchCurrentUser())).toBeNull();
    await store.dispatch(profileActions.fetchAuralisSummary());
    await store.dispatch(profileActions.fetchOrders());
    await store.dispatch(profileActions.fetchOrderReturns());
    // Order 70 is the one already shown, so a failed reload keeps it. The next test has the cases
    // in which the shown order must go.
    await store.dispatch(profileActions.fetchOrderDetails('70'));
    await store.dispatch(profileActions.updateAutoshipDate('2026-03-01', 'US'));
    expect(store.getState()).toEqual(before);
  });

  // In the first row, order 70 is in the store while 71 is asked for. In the second the number
  // matches, but the loading action dispatched before the request means that the stored order may
  // no longer be kept after a failure.
  test.each([
    { shown: 'another order', number: '71', meanwhile: [] },
    {
      shown: 'the order as it was before a request',
      number: '70',
      meanwhile: [SET_IS_ORDER_DETAILS_LOADING.COMPLETED()],
    },
  ])('an order screen does not show $shown, and stops loading', async ({ number, meanwhile }) => {
    const { store } = fakeMember({ answers: { [`GET user/order/${number}`]: failure } });
    store.dispatch(FETCH_ORDER_DETAILS.COMPLETED(order));
    for (const action of meanwhile) store.dispatch(action);
    await store.dispatch(profileActions.fetchOrderDetails(number));
    expect(store.getState().profile).toMatchObject({
      orderDetails: null,
      isOrderDetailsLoading: false,
    });
  });
});

test('an account that was read or changed meanwhile is not replaced by an older one', async () => {
  const answers: Answers = { 'GET user': late(50, { data: ana }) };
  const { store } = fakeMember({ answers });
  const refresh = store.dispatch(profileActions.fetchCurrentUser());
  const changed = { ...ana, emailAddress: 'ana.lee@kelvora.example' };
  store.dispatch(FETCH_CURRENT_USER.COMPLETED(changed));
  // A request sent from now on gets the changed account. The test therefore passes whether the
  // thunk drops its late answer or reads the account again; only storing the old address fails.
  answers['GET user'] = { data: changed };
  await refresh;
  expect(store.getState().profile.currentUser).toMatchObject(changed);
});

test('a day of birth is kept without a time of day, which not every phone can read', async () => {
  // The offset has no colon, so the text is outside the date format that JavaScript engines must
  // be able to parse.
  const birthDate = '2000-06-15T00:00:00+0000';
  const { store } = fakeMember({ answers: { 'GET user': { data: { ...ana, birthDate } } } });
  await store.dispatch(profileActions.fetchCurrentUser());
  expect(store.getState().profile.currentUser?.birthDate).toBe('2000-06-15');
});

const cancelled = { ...summary, autoshipStatus: 'CANCELLED_AUTOSHIP' };
const fromGateway = { status: 504, data: { message: 'Endpoint request timed out' } };

// The stored date is 2026-02-01 and 2026-03-01 is asked for. A success moves it, even with an
// empty 204 response. After a refusal or a timeout the old date stays, and the membership is read
// again: it changes from active to cancelled, a status that only the answer to `GET
// user/auralisSummary` contains.
test.each<{ answer: FakeResponse; date: string; status: object }>([
  { answer: { data: {} }, date: '2026-03-01', status: summary },
  { answer: { status: 204 }, date: '2026-03-01', status: summary },
  { answer: { status: 400, data: { errorCode: 400 } }, date: '2026-02-01', status: cancelled },
  { answer: fromGateway, date: '2026-02-01', status: cancelled },
])(
  'after $answer the next order is placed on $date, and the membership is $status',
  async (example) => {
    const { answer, date, status } = example;
    const { store, requests } = fakeMember({
      answers: {
        'PUT user/autoshipDate': answer,
        // The membership was cancelled on another phone, so the back end may refuse the date.
        'GET user/auralisSummary': { data: cancelled },
      },
    });
    store.dispatch(FETCH_AURALIS_DETAILS.COMPLETED(summary));
    store.dispatch(FETCH_AUTOSHIP_DETAILS.COMPLETED(template));
    await store.dispatch(profileActions.updateAutoshipDate('2026-03-01', 'US'));
    expect(requests[0]?.body).toEqual({ autoshipDate: '2026-03-01', market: 'US' });
    expect(store.getState().profile.autoshipDetails?.nextAutoshipDate).toBe(date);
    // The summary may arrive after `updateAutoshipDate` has ended, hence the wait.
    await waitFor(() => expect(store.getState().profile.auralisDetails).toEqual(status));
  },
);

test('an order number stays one piece of the path', async () => {
  const { store, requests } = fakeMember();
  // Encoding leaves dots unchanged, and `user/order/..` would resolve to `user/`. This number must
  // send no request, so the single one counted below belongs to the second dispatch.
  await store.dispatch(profileActions.fetchOrderDetails('..'));
  store.dispatch(profileActions.fetchOrderDetails('../payments?x=#'));
  await waitFor(() => expect(requests).toHaveLength(1));
  // The slash, question mark, equals sign and hash are escaped; otherwise they would start a new
  // path segment, a query or a fragment.
  expect(requests[0]?.path).toBe('user/order/..%2Fpayments%3Fx%3D%23');
});

test('the order asked for last is the one shown, though its answer comes first', async () => {
  const slow = pendingAnswer();
  const { store } = fakeMember({
    answers: { 'GET user/order/69': slow.answer, 'GET user/order/70': { data: order } },
  });
  const first = store.dispatch(profileActions.fetchOrderDetails('69'));
  await store.dispatch(profileActions.fetchOrderDetails('70'));
  slow.give({ data: { orderNumber: '69' } });
  // Order 69 is answered after 70 has been stored. Without waiting for its thunk, the check could
  // run before the late answer had a chance to replace order 70.
  await first;
  expect(store.getState().profile.orderDetails).toEqual(order);
});

test('changes of what was never loaded leave no trace, nor does a page of the order history', () => {
  const { store } = fakeMember();
  const before = store.getState().profile;
  store.dispatch(DELETE_PAYMENT_METHOD.STARTED({ paymentId: '1' }));
  store.dispatch(UNDO_DELETE_PAYMENT_METHOD.COMPLETED([{ paymentId: '1' }]));
  store.dispatch(UPDATE_AUTOSHIP_DATE.COMPLETED('2026-03-01'));
  // The empty `pagination` is enough because the profile slice must ignore this action altogether.
  store.dispatch(NEW_FETCH_ORDERS.COMPLETED({ orders: [order], pagination: {} as never }));
  // `toBe` asks for the same object, not an equal one: a reducer with nothing to change must
  // return the state it was given.
  expect(store.getState().profile).toBe(before);
});

test('cards and Bonapoints outlast a reload of the account, and a deleted card alone is gone', () => {
  const { store } = fakeMember();
  store.dispatch(FETCH_PAYMENT_METHODS.COMPLETED([{ paymentId: '1' }, { paymentId: '2' }]));
  store.dispatch(FETCH_BONAPOINTS.COMPLETED(12.5));
  // This account brings neither cards nor Bonapoints, so the reducer has to carry both over from
  // the user it replaces.
  store.dispatch(FETCH_CURRENT_USER.COMPLETED(ana));
  // The card leaves the list at STARTED already, while the deletion can still be undone.
  store.dispatch(DELETE_PAYMENT_METHOD.STARTED({ paymentId: '1' }));
  expect(store.getState().profile.currentUser).toMatchObject({
    paymentMethods: [{ paymentId: '2' }],
    bonapoints: 12.5,
  });
});

// By the sum in `ageOf`, the time lived corresponds to 1993-12-31T23:00Z in the first row and
// 1994-01-01T05:00Z in the second. Less 1970, that is 23 and 24.
test.each([
  { now: '2024-06-14T23:00:00Z', age: 23 },
  { now: '2024-06-15T05:00:00Z', age: 24 },
])('somebody born on 15 June 2000 is $age at $now', ({ now, age }) => {
  jest.useFakeTimers({ now: new Date(now) });
  const { store } = fakeMember();
  // Until an account with a birth date and a gender is stored, neither selector has a value; `??`
  // goes on to the sex when there is no age.
  expect(getUserAge(store.getState()) ?? getUserSex(store.getState())).toBeUndefined();
  store.dispatch(
    FETCH_CURRENT_USER.COMPLETED({ ...ana, birthDate: '2000-06-15', gender: 'FEMALE' }),
  );
  expect([getUserAge(store.getState()), getUserSex(store.getState())]).toEqual([age, 2]);
  // The fixed clock would otherwise stay in place for the tests that follow.
  jest.useRealTimers();
});

// A summary that isn't loaded gives undefined from `isAuralisUser`, yet already counts as
// 'non-auralis' in the status.
test.each([
  { summary: undefined, isMember: undefined, status: 'non-auralis' },
  { summary: { autoshipStatus: 'CANCELLED_AUTOSHIP' }, isMember: false, status: 'non-auralis' },
  { summary, isMember: true, status: 'auralis' },
])('$summary means $status', (example) => {
  expect(isAuralisUser(example.summary)).toBe(example.isMember);
  expect(getAuralisStatus(example.summary)).toBe(example.status);
});

// A currency alone is enough, and so is a status that is present but null. The status 7 isn't
// text, and the currency beside it doesn't make up for that. An empty object says nothing about
// the membership, so it is treated as a failure.
test.each([
  { answer: { currency: 'USD' }, isRead: true },
  { answer: { autoshipStatus: null }, isRead: true },
  { answer: { autoshipStatus: 7, currency: 'USD' }, isRead: false },
  { answer: {}, isRead: false },
])('$answer is a member without a membership: $isRead', async ({ answer, isRead }) => {
  const { store, banners } = fakeMember({
    answers: { 'GET user/auralisSummary': { data: answer } },
  });
  await store.dispatch(profileActions.fetchAuralisSummary());
  expect(banners).toEqual(isRead ? [] : [ERROR_NETWORK]);
  expect(Boolean(store.getState().profile.auralisDetails)).toBe(isRead);
});

test('a workflow that needs the membership is told of a failure, and so is the member', async () => {
  const { run, store, banners, requests } = fakeMember({
    answers: { 'GET user/auralisSummary': 'no connection' },
  });
  store.dispatch(FETCH_AURALIS_DETAILS.COMPLETED(summary));
  // The saga returns null rather than throwing, so a calling workflow has to check the result
  // before it goes on.
  expect(await run(fetchAuralisSummarySaga).toPromise()).toBeNull();
  expect(banners).toEqual([ERROR_NETWORK]);
  // This ID finds the request in the log collector's records and the back end's.
  expect(requests).toMatchObject([{ headers: { requestId: expect.any(String) } }]);
  expect(store.getState().profile.auralisDetails).toEqual(summary);
});

test('the account service', async () => {
  const { requests } = fakeMember();
  // The two booleans are easy to swap: the first is sent as `meal_notifications_enabled`, the
  // second as `is_imperial`. They differ in both calls, so a mix-up would show.
  await userAPI.editMealNotifications(true, false, '');
  await userAPI.editMealNotifications(false, true, 'k1');
  expect(requests.map(({ body }) => body)).toEqual([
    { meal_notifications_enabled: true, is_imperial: false },
    { meal_notifications_enabled: false, is_imperial: true, contact_key: 'k1' },
  ]);
});
