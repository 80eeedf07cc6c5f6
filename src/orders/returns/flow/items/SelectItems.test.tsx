/*
 * Plays the step in which the member chooses lines, from the opened order to the next screen, with
 * a faked server, clock and navigator. `openStep` loads an order, opens the step and returns ways
 * to see the current route and the estimates asked for. The tests then press what a member would
 * press and let time pass. Most of them concern timing: presses during a running estimate, and
 * answers that arrive while a dialog is open.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { FETCH_ORDER_DETAILS } from '@/app/member/profile/actions';
import type { FakeResponse } from '@/core/http/fakeServer';
import { late } from '@/core/http/fakeServer';
import { fakeOrders } from '@/orders/fakeOrders';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button, pageText } from '@/ui/renderedControls';
import { SelectItems } from './SelectItems';

/**
 * Covers the awkward lines: numbers out of order, a price of 0, and a line with neither a price
 * nor a description, only a name.
 */
const initiation = {
  orderNumber: '61',
  showReturnShippingLabel: true,
  orderLines: [
    { seqNumber: 7, returnableQty: 3, listPrice: 18.5, description: 'Bars' },
    { seqNumber: 3, returnableQty: 2, listPrice: 0, description: 'Samples' },
    { seqNumber: 9, returnableQty: 1, name: 'Shaker' },
  ],
  nonReturnableOrderLines: [
    { reason: 'Not delivered' },
    { reason: 'Free Promotional item' },
    { reason: 'Recalled' },
  ],
};

const click = (name: string) => fireEvent.click(button(name));
const box = (name: string) => screen.getByRole('checkbox', { name });

/** The estimate takes a second. */
async function openStep(
  estimate: FakeResponse = { data: { total: 55.5 } },
  { initiationMs = 0 } = {},
) {
  const { store, requests } = fakeOrders({
    'GET user/order/61/return/initiate': () => late(initiationMs, { data: initiation }),
    'POST user/order/61/return/estimation': () => late(1000, estimate),
  });
  const navigation = renderScreens(
    { 'Order Details': () => null, 'Select Items': SelectItems, 'Select Reason': () => null },
    store,
  );
  // The step takes the order's number from the store, and asks for no lines without it.
  store.dispatch(FETCH_ORDER_DETAILS.COMPLETED({ orderNumber: '61' }));
  act(() => navigation.navigate('Select Items'));
  // Enough for lines that come at once, but not for a test that delays them by `initiationMs`.
  await pass(600);
  return {
    navigation,
    shown: () => navigation.getCurrentRoute()?.name,
    estimates: () => requests.filter(({ method }) => method === 'POST').map(({ body }) => body),
  };
}

fakeClock();

test('lines without a price go back too, but add nothing to the sheet', async () => {
  const { estimates } = await openStep();
  click('Select all');
  // Counts the three lines, not their six units. The refund is 3 × 18.50 for the bars plus 2 × 0
  // for the samples; the shaker has no price and must not turn the sum into NaN.
  expect(screen.getByText('3 items')).toBeTruthy();
  expect(pageText()).toContain('Total Estimated Refund$55.50');
  expect(pageText()).not.toContain('NaN');
  click('Continue');
  await pass(0);
  // Sorted by number, although the server listed 7 before 3, and each with its full returnable
  // quantity.
  expect(estimates()).toEqual([
    {
      returnEligibleForLabel: true,
      returnAuthLines: [
        { seqNumber: 3, qty: 2 },
        { seqNumber: 7, qty: 3 },
        { seqNumber: 9, qty: 1 },
      ],
    },
  ]);
});

test('the choice stands still while it is estimated, and the same estimate leads on a second time', async () => {
  const { navigation, shown, estimates } = await openStep();
  fireEvent.click(box('Bars'));
  click('Continue');
  // The second press and the tick after it fall into the second that the estimate takes, so
  // neither may have an effect: one request, and the shaker stays unticked.
  click('Continue');
  fireEvent.click(box('Shaker'));
  expect(box('Shaker').getAttribute('aria-checked')).toBe('false');
  await pass(1000);
  expect([shown(), estimates().length]).toEqual(['Select Reason', 1]);

  act(() => navigation.goBack());
  // The first estimate has already led on once; coming back must not make it do so again.
  await pass(1000);
  expect(shown()).toBe('Select Items');
  click('Continue');
  // This answer has the same content as the first, and must lead on nonetheless.
  await pass(1000);
  expect(shown()).toBe('Select Reason');
});

test.each([
  { pressed: 'Shaker', asked: [{ returnAuthLines: [{ seqNumber: 7 }, { seqNumber: 9 }] }] },
  // Unticks the only selected line, so there is nothing to estimate.
  { pressed: 'Bars', asked: [] },
])(
  'the tick of $pressed right before Continue counts, although a busy phone has not drawn it',
  async ({ pressed, asked }) => {
    const { estimates } = await openStep();
    fireEvent.click(box('Bars'));
    // Inside one `act`, React draws nothing between the two presses, so Continue still has the
    // handler from before the tick.
    act(() => {
      fireEvent.click(box(pressed));
      click('Continue');
    });
    await pass(0);
    expect(estimates()).toMatchObject(asked);
  },
);

test.each([
  { answer: 'Continue', route: 'Select Reason' },
  { answer: 'Cancel return', route: 'Order Details' },
])('without a label from the carrier, $answer leads to $route', async ({ answer, route }) => {
  const { shown } = await openStep({ data: { total: 1, returnLabelIntegrationCallFailed: true } });
  fireEvent.click(box('Bars'));
  click('Continue');
  await pass(1000);
  expect(shown()).toBe('Select Items');
  // Searched for within the dialog, because the sheet behind it has a Continue button as well.
  fireEvent.click(screen.getByText(answer, { selector: '[data-testid="auth-modal"] *' }));
  expect(shown()).toBe(route);
});

test.each([{ total: 55.5 }, { total: 55.5, returnLabelIntegrationCallFailed: true }])(
  'the late estimate %j opens nothing behind the question whether to cancel',
  async (estimate) => {
    const { shown, estimates } = await openStep({ data: estimate });
    fireEvent.click(box('Bars'));
    click('Continue');
    // Opens the question while the estimate is under way; the answer then arrives behind it.
    click('Cancel button');
    await pass(2000);
    expect(shown()).toBe('Select Items');
    expect(screen.queryByText('Uh oh!')).toBeNull();

    // Staying doesn't make up for the skipped estimate: the member has to press Continue again,
    // which sends the second request.
    click('Keep working on this return');
    await pass(2000);
    expect(shown()).toBe('Select Items');
    click('Continue');
    click('Cancel button');
    await pass(2000);
    expect(estimates()).toHaveLength(2);
    click('Yes, Cancel this return');
    expect(shown()).toBe('Order Details');
  },
);

test('the question whether to cancel stays when the lines arrive behind it', async () => {
  const { shown } = await openStep(undefined, { initiationMs: 5000 });
  click('Cancel button');
  await pass(5000);
  // Shows that the list has replaced the loading indicator, and so that the question outlived that
  // change.
  expect(box('Bars')).toBeTruthy();
  fireEvent.click(screen.getByText('Yes, Cancel this return'));
  expect(shown()).toBe('Order Details');
});

test('what cannot go back is listed by its reason, an unknown one first', async () => {
  await openStep();
  click('Other items');
  // The reverse of the order in which the server sent them.
  expect(pageText()).toContain('RecalledFree Promotional itemNot delivered');
});
