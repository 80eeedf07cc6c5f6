/*
 * Runs the membership's sagas, reducers and selectors against a fake server and a fake clock, then
 * checks what the store holds. The first half is about order and loss: answers that fail, come
 * late or contradict each other while a membership is cancelled, renewed or reloaded. The second
 * half checks the date rules behind it with tables of days. Time moves only through `pass` and
 * `jest.setSystemTime`, so the waits in a test decide which answer arrives first.
 */
import {
  FETCH_AURALIS_DETAILS,
  FETCH_AUTOSHIP_DETAILS,
  FETCH_REINSTATE_AUTOSHIP,
  UPDATE_AUTOSHIP_DATE,
} from '@/app/member/profile/actions';
import { fetchAuralisSummarySaga } from '@/app/member/profile/membershipSagas';
import { AutoShipStatus } from '@/app/member/profile/membershipStatus';
import { type FakeResponse, late, pendingAnswer } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { fakeOrders } from '@/orders/fakeOrders';
import { fakeClock, pass } from '@/ui/fakeClock';
import { CANCEL_AURALIS } from './actions';
import { countDays, isExpired } from './expiry';
import { daysLeft, percentLeft, processingDay } from './nextDate/processingDay';
import { getIsTemplateLoading, getPricedTemplate } from './selectors';

const { ACTIVE, CANCELLED } = AutoShipStatus;
const down: FakeResponse = { status: 500 };
const accepted: FakeResponse = { data: {} };
/**
 * A response that arrives without an error status but carries an error code in its data; it has to
 * count as a refusal.
 */
const refusal: FakeResponse = { data: { errorCode: 400 } };
const says = (autoshipStatus: string) => ({ data: { autoshipStatus, currency: 'SGD' } });

/**
 * Puts a status and a next order straight into the store, as if both had been loaded. The answers
 * therefore serve only the requests that a test makes afterwards.
 */
function member(autoshipStatus: AutoShipStatus, answers: Answers) {
  const app = fakeOrders(answers);
  app.store.dispatch(FETCH_AURALIS_DETAILS.COMPLETED({ autoshipStatus, currency: 'SGD' }));
  app.store.dispatch(FETCH_AUTOSHIP_DETAILS.COMPLETED({ nextAutoshipDate: '2026-03-24' }));
  return app;
}

fakeClock();
beforeEach(() => {
  // Silences `console.error`, since many cases make a request fail on purpose.
  jest.spyOn(console, 'error').mockImplementation();
});

describe.each([
  {
    change: 'cancelling',
    from: ACTIVE,
    to: CANCELLED,
    path: 'PUT /user/cancelAutoship',
    action: CANCEL_AURALIS.TRIGGER({ market: 'SG' }),
    body: { market: 'SG' },
  },
  {
    change: 'renewing',
    from: CANCELLED,
    to: ACTIVE,
    path: 'PUT /user/reinstateAutoship',
    action: FETCH_REINSTATE_AUTOSHIP.TRIGGER({ market: 'SG', autoshipDate: '2026-04-02' }),
    body: { market: 'SG', autoshipDate: '2026-04-02' },
  },
])('$change', ({ from, to, path, action, body }) => {
  // An accepted change wins over whatever the summary says or fails to say. Without acceptance the
  // summary decides, and if that fails too, the old status stays.
  test.each([
    { when: 'it is accepted', answer: accepted, summary: says(to), status: to },
    { when: 'it is refused', answer: down, summary: says(from), status: from },
    { when: 'its answer is lost', answer: down, summary: says(to), status: to },
    { when: 'only the summary fails', answer: accepted, summary: down, status: to },
    { when: 'the summary is empty', answer: accepted, summary: { data: {} }, status: to },
    { when: 'the summary lags behind', answer: accepted, summary: says(from), status: to },
    { when: 'an accepted answer refuses it', answer: refusal, summary: says(from), status: from },
    { when: 'everything fails', answer: down, summary: down, status: from },
  ])('leaves $status when $when', async ({ answer, summary, status }) => {
    const { store } = member(from, { [path]: answer, 'GET user/auralisSummary': summary });
    store.dispatch(action);
    await pass(0);
    // The loading flag has to be down after failures as well, or the renewal button would stay
    // busy.
    expect(store.getState().profile).toMatchObject({
      auralisDetails: { autoshipStatus: status, currency: 'SGD' },
      reinstateLoading: false,
    });
  });

  test('is sent once when a member presses again before the answer', async () => {
    const { store, requests, banners } = member(from, {
      [path]: () => late(5000, accepted),
      'GET user/auralisSummary': says(to),
    });
    store.dispatch(action);
    await pass(3000);
    // Comes at 3 s, while the first answer is due at 5 s. By the time this one gets its turn, the
    // status is reached and the saga returns without a request.
    store.dispatch(action);
    await pass(10_000);
    // Leaves out the GET requests for the summary, which follow a change.
    const changes = requests.filter(({ method }) => method === 'PUT');
    expect(changes.map((request) => request.body)).toEqual([body]);
    expect(banners).toEqual([]);
  });
});

test('a summary that Today asked for before the cancellation does not take it back', async () => {
  const answers: Answers = {
    'PUT /user/cancelAutoship': accepted,
    'GET user/auralisSummary': late(5000, says(ACTIVE)),
  };
  const { store, run } = member(ACTIVE, answers);
  run(fetchAuralisSummarySaga);
  // Sends the first summary request, whose answer ACTIVE is still on its way when the cancellation
  // starts.
  await pass(0);

  // Changes the answer for later requests only; the one already sent keeps its late ACTIVE.
  answers['GET user/auralisSummary'] = says(CANCELLED);
  store.dispatch(CANCEL_AURALIS.TRIGGER({ market: 'SG' }));
  await pass(5000);

  expect(store.getState().profile.auralisDetails?.autoshipStatus).toBe(CANCELLED);
});

test('a renewal outlasts the late answer to the cancellation before it', async () => {
  // Plays the status in the back end. It changes when a request arrives, up to 5 s before the app
  // gets the answer.
  let held = ACTIVE;
  const { store, run } = member(ACTIVE, {
    'PUT /user/cancelAutoship': () => {
      held = CANCELLED;
      return late(5000, accepted);
    },
    'PUT /user/reinstateAutoship': () => {
      held = ACTIVE;
      return accepted;
    },
    'GET user/auralisSummary': () => says(held),
  });
  store.dispatch(CANCEL_AURALIS.TRIGGER({ market: 'SG' }));
  await pass(0);
  // A pull to refresh on Today shows the cancellation before its response arrives.
  run(fetchAuralisSummarySaga);
  // Lets the summary put CANCELLED into the store. Otherwise the renewal would find the membership
  // still ACTIVE and end at once.
  await pass(1000);
  store.dispatch(FETCH_REINSTATE_AUTOSHIP.TRIGGER({ market: 'SG', autoshipDate: '2026-04-02' }));
  // Reaches 6 s in total, past the cancellation's answer at 5 s, after which the waiting renewal
  // runs. Without the shared queue, that late answer would store CANCELLED over the renewal.
  await pass(5000);

  expect([held, store.getState().profile.auralisDetails?.autoshipStatus]).toEqual([ACTIVE, ACTIVE]);
});

test('a slow answer does not bring back an order that a newer one has replaced', async () => {
  const slow = pendingAnswer();
  const answers: Answers = { 'GET user/autoshipTemplate': slow.answer };
  const { store } = member(ACTIVE, answers);
  const onSettled = jest.fn();
  store.dispatch(FETCH_AUTOSHIP_DETAILS.TRIGGER({ onSettled }));
  await pass(0);

  answers['GET user/autoshipTemplate'] = { data: { nextAutoshipDate: '2026-04-02' } };
  store.dispatch(FETCH_AUTOSHIP_DETAILS.TRIGGER());
  await pass(0);
  // The older request is answered last, with the older date.
  slow.give({ data: { nextAutoshipDate: '2026-03-24' } });
  await pass(0);

  expect(store.getState().profile.autoshipDetails?.nextAutoshipDate).toBe('2026-04-02');
  // `onSettled` is called in the saga's `finally` block, so the request that was overtaken reports
  // its end too.
  expect(onSettled).toHaveBeenCalledTimes(1);
});

const moved = { nextAutoshipDate: '2026-04-02' };

// The empty answer lacks every field that `isTemplate` looks for. The others have a date and pass
// that check, but hold text where an amount belongs.
test.each([
  {},
  { ...moved, total: 'n/a' },
  { ...moved, shippingCharges: 'n/a' },
  { ...moved, orderLines: [{ total: 37 }, { total: 'n/a' }] },
])('the answer %j is a failure, and no order that costs nothing', async (data) => {
  const { store } = member(ACTIVE, { 'GET user/autoshipTemplate': { data } });
  store.dispatch(FETCH_AUTOSHIP_DETAILS.TRIGGER());
  await pass(0);

  expect(store.getState().templateRequest.hasFailed).toBe(true);
  // The order that `member` stored is still there, untouched by the failed answer.
  expect(getPricedTemplate(store.getState())).toEqual({ nextAutoshipDate: '2026-03-24' });
});

// Counted from 22 February, 22 April is 59 days away and 23 April is 60, where the benefits end. A
// total survives a move only if both dates lie on the same side of that limit.
test.each([
  { from: '2026-03-24', to: '2026-04-22', total: 336.44 },
  { from: '2026-03-24', to: '2026-04-23', total: undefined },
  { from: '2026-04-23', to: '2026-03-24', total: undefined },
])('moved from $from to $to, the total is $total until it is reloaded', ({ from, to, total }) => {
  const { store } = member(ACTIVE, {});
  const held = { lastAutoshipDate: '2026-02-22', nextAutoshipDate: from, total: 336.44 };
  store.dispatch(FETCH_AUTOSHIP_DETAILS.COMPLETED(held));
  store.dispatch(UPDATE_AUTOSHIP_DATE.COMPLETED(to));

  expect(getPricedTemplate(store.getState())?.total).toBe(total);
  expect(getIsTemplateLoading(store.getState())).toBe(true);
});

// 2024 is a leap year: 31 days of January and 29 of February make 60. The first pair is only 59
// days and 2 hours apart by the clock, but the times are cut off. A missing or unreadable date
// counts as 0 days, so nothing expires.
test.each([
  ['2024-01-01T23:00:00Z', '2024-03-01T01:00:00Z', 60, true],
  ['2024-01-01T01:00:00Z', '2024-02-29', 59, false],
  [undefined, '2024-03-01', 0, false],
  ['unknown', '2024-03-01', 0, false],
])('from %s to %s are %i days', (lastAutoshipDate, nextAutoshipDate, days, isOver) => {
  expect(countDays(lastAutoshipDate, nextAutoshipDate)).toBe(days);
  expect(isExpired({ lastAutoshipDate, nextAutoshipDate })).toBe(isOver);
});

// The fourth and fifth stamps have the right pattern but name no real day, so the pattern alone
// would let them through.
test.each([
  { stamp: '2026-03-24T00:00:00Z', day: '2026-03-24' },
  { stamp: '2026-03-24T23:30:00Z', day: '2026-03-24' },
  { stamp: '2026-03-24', day: '2026-03-24' },
  { stamp: '2026-13-45', day: undefined },
  { stamp: '2026-02-31T10:00:00Z', day: undefined },
  { stamp: 'soon', day: undefined },
])('$stamp is processed on $day', ({ stamp, day }) => {
  expect(processingDay(stamp)).toBe(day);
});

// At 20:00 on the 10th, 28 hours remain, which round up to 2 days. One minute before midnight
// still counts as 1.
test.each([
  { now: '2026-02-10T20:00:00Z', left: 2 },
  { now: '2026-02-11T23:59:00Z', left: 1 },
  { now: '2026-02-12T00:00:00Z', left: 0 },
  { now: '2026-03-01T00:00:00Z', left: 0 },
])('at $now, $left days are left until 12 February', ({ now, left }) => {
  jest.setSystemTime(new Date(now));
  expect(daysLeft('2026-02-12')).toBe(left);
});

// For 16 March, 15 of 31 days are left, about 48 %, so 52 % is filled. From 31 days on, the part
// left is capped at 97 %, and past days count as filled.
test.each([
  { day: '2026-02-27', filled: 100 },
  { day: '2026-03-01', filled: 100 },
  { day: '2026-03-16', filled: 52 },
  { day: '2026-04-01', filled: 3 },
  { day: '2026-04-10', filled: 3 },
])('late on 1 March the bar for $day is $filled % filled', ({ day, filled }) => {
  // Has no zone, so it is local time: the bar has to count from the member's own calendar day,
  // even late in the evening.
  jest.setSystemTime(new Date('2026-03-01T23:30'));
  expect(Math.round(100 - percentLeft(day))).toBe(filled);
});
