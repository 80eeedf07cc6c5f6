/*
 * Drives the return's actions through a store with a faked server, and checks the resulting state,
 * the banners and the requests sent. Every test starts from `afterReturn`, which has already
 * initiated, estimated and submitted a return of order 61. A test then changes an entry of
 * `answers` and dispatches again, so that it sees how a new answer treats what the earlier one
 * left. Time is faked too: answers arrive only while `pass` is awaited.
 */
import { act } from '@testing-library/react';
import { ERROR_REQUEST } from '@/core/http/errors';
import type { FakeResponse } from '@/core/http/fakeServer';
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { fakeOrders } from '@/orders/fakeOrders';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import {
  CALCULATE_ESTIMATION,
  INITIATE_RETURN,
  SELECT_ITEMS,
  SELECT_METHOD,
  SELECT_REASON,
  SUBMIT_RETURN,
} from './actions';
import { initiateReturnReducer } from './reducer';

const INITIATE = 'GET user/order/61/return/initiate';
const ESTIMATE = 'POST user/order/61/return/estimation';
const SUBMIT = 'POST user/order/61/return/submit';

const body = { returnEligibleForLabel: true, boxlessReturn: false, returnAuthLines: [] };
const initiate = INITIATE_RETURN.TRIGGER('61');
const estimate = CALCULATE_ESTIMATION.TRIGGER({ orderId: '61', body });
const submit = SUBMIT_RETURN.TRIGGER({ orderId: '61', body });

const Empty = () => null;

/** A member who has just submitted a return. */
async function afterReturn() {
  // Handed to the tests as well, which overwrite an entry to change what the next request of that
  // kind gets.
  const answers: Answers = {
    [INITIATE]: { data: { orderNumber: '61' } },
    [ESTIMATE]: { data: { total: '46.20' } },
    [SUBMIT]: { data: { returnAuthorizationNumber: 'RMA1' } },
  };
  const { store, banners, sent } = fakeOrders(answers);
  const send = (action: Parameters<typeof store.dispatch>[0]) => {
    store.dispatch(action);
    return pass(0);
  };
  // One after the other, each with its answer awaited, so that the state holds all three results
  // before a test goes on.
  for (const action of [initiate, estimate, submit]) await send(action);
  return { send, answers, banners, sent, state: () => store.getState().initiateReturn };
}

fakeClock();
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

/**
 * These carry no error status, but their data lacks what an initiation or an estimate must have,
 * so they have to count as failures too.
 */
const unreadable: FakeResponse[] = [{ data: '' }, { data: {} }];

// `after` is the state expected once the request has failed. A failed estimate or submission
// clears its loading flag and its earlier result, whereas a failed initiation leaves its loading
// flag set.
describe.each([
  {
    request: INITIATE,
    action: initiate,
    failures: unreadable,
    after: { isInitiateReturnLoading: true },
  },
  {
    request: ESTIMATE,
    action: estimate,
    failures: unreadable,
    after: { isCalculateEstimationLoading: false, returnEstimationCalculations: undefined },
  },
  {
    request: SUBMIT,
    action: submit,
    failures: [{ data: { errorCode: 12 } }],
    after: { isSubmitReturnLoading: false, submitReturn: undefined },
  },
])('$request', ({ request, action, failures, after }) => {
  test.each<FakeResponse>([{ status: 400 }, ...failures])(
    'answered with %j is told as a failure, and the earlier answer does not pass for its own',
    async (answer) => {
      const { send, answers, banners, state } = await afterReturn();
      // Makes sure that there is an earlier answer which could wrongly be kept. The total was sent
      // as the text "46.20" and is held as the number 46.2.
      expect(state()).toMatchObject({
        isInitiateReturnLoading: false,
        returnEstimationCalculations: { total: 46.2 },
        submitReturn: { returnAuthorizationNumber: 'RMA1' },
      });
      answers[request] = answer;
      await send(action);
      expect(state()).toMatchObject(after);
      expect(banners.at(-1)).toContain(ERROR_REQUEST);
    },
  );
});

test('the chosen lines are in order and share the reason, and a new choice forgets the QR code', async () => {
  const { send, state } = await afterReturn();
  // Set before the lines are chosen, so that the `false` expected at the end can only come from
  // the new choice.
  await send(SELECT_METHOD.COMPLETED({ returnWithQRCode: true }));
  await send(
    SELECT_ITEMS.COMPLETED({
      12: { isSelected: true, qty: 1 },
      7: { isSelected: false, qty: 4 },
      3: { isSelected: true, qty: 2 },
    }),
  );
  await send(SELECT_REASON.COMPLETED({ code: 'TASTE', description: 'The taste' }));
  expect(state()).toMatchObject({
    returnAuthLines: [
      { seqNumber: 3, qty: 2, reasonCode: 'TASTE' },
      { seqNumber: 12, qty: 1, reasonCode: 'TASTE' },
    ],
    returnReason: 'The taste',
    returnWithQRCode: false,
  });
});

test('a return begun anew holds nothing of the last one, not even its late estimate', async () => {
  const { send, answers, state } = await afterReturn();
  // The estimate takes five seconds and the new initiation is sent meanwhile, so its total of 1
  // arrives when the return it belongs to is gone.
  answers[ESTIMATE] = late(5000, { data: { total: 1 } });
  await send(SELECT_ITEMS.COMPLETED({ 3: { isSelected: true, qty: 2 } }));
  await send(estimate);
  await send(initiate);
  await pass(5000);
  // Compared with the whole initial state, so that any field left over from the last return fails
  // the test, not just the estimate.
  expect(state()).toEqual({
    ...initiateReturnReducer(undefined, { type: 'start' }),
    isInitiateReturnLoading: false,
    returnDetails: expect.objectContaining({ orderNumber: '61' }),
  });
});

test('a line is not offered unless it says how many units can go back', async () => {
  const { send, answers, state } = await afterReturn();
  const orderLines = [2, 0, -1, 1.5, null, 1e9].map((returnableQty, seqNumber) => ({
    seqNumber,
    returnableQty,
  }));
  answers[INITIATE] = { data: { orderNumber: '61', orderLines } };
  await send(initiate);
  expect(state().returnDetails?.orderLines).toEqual([{ seqNumber: 0, returnableQty: 2 }]);
});

test.each([
  { open: 'Created Return', reloads: 0 },
  { open: 'Order Details', reloads: 1 },
])('an answer that comes over "$open" reloads the order $reloads times', async (example) => {
  const navigation = renderScreens({ 'Order Details': Empty, 'Created Return': Empty });
  act(() => navigation.setParams({ orderId: '61' }));
  act(() => navigation.navigate(example.open, { orderId: '61' }));
  const { sent } = await afterReturn();
  // Matches the whole text of the request, so that the initiation, whose path begins the same way,
  // isn't counted as a reload.
  expect(sent().filter((request) => request === 'GET user/order/61')).toHaveLength(example.reloads);
});

test('a member whom a link has led away is told that the return got no answer', async () => {
  const { send, answers, banners } = await afterReturn();
  answers[SUBMIT] = 'no connection';
  await send(submit);
  // Compares the whole list: the three successful requests before it must not have shown a banner.
  expect(banners).toEqual([expect.stringMatching(/^We got no answer/)]);
});
