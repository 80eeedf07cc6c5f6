/*
 * Runs the last steps of a return, from the choice of method to the confirmation, against a fake
 * server and a fake clock. `open` fills the store through the same actions that the app
 * dispatches, renders the screens on that store and goes to one step; the tests then press
 * controls and check the text, the route and the requests sent. The main concerns are that a
 * return is sent once, that nobody gets back to its review after sending, and that an unclear
 * outcome is never reported as a refusal.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { FETCH_ORDER_DETAILS } from '@/app/member/profile/actions';
import { ERROR_REQUEST } from '@/core/http/errors';
import type { FakeResponse } from '@/core/http/fakeServer';
import { fakeOrders } from '@/orders/fakeOrders';
import {
  CALCULATE_ESTIMATION,
  INITIATE_RETURN,
  SELECT_ITEMS,
  SELECT_METHOD,
} from '@/orders/returns/flow/actions';
import { neverBackToReview } from '@/orders/returns/flow/frame/reviewGuard';
import type { ReturnEstimation, ReturnInitiation } from '@/orders/returns/flow/records';
import { getReturnWithQRCode } from '@/orders/returns/flow/selectors';
import { links } from '@/platform/links/links';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { navigationService } from '@/ui/navigation/navigationService';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { pageText } from '@/ui/renderedControls';
import { CreatedReturn } from './CreatedReturn';
import { ReturnSummary } from './ReturnSummary';
import { SelectMethod } from './SelectMethod';

/**
 * The order number has to match the one that `open` puts into the store.
 */
const SUBMIT = 'POST user/order/700/return/submit';

// Clears the reference to the navigators, as React does in the app when they unmount.
// A return may still be in flight then.
afterEach(() => navigationService.init());
fakeClock('2026-03-12T14:00:00Z');

interface Case {
  initiation?: Partial<ReturnInitiation>;
  estimation?: Partial<ReturnEstimation>;
  submitted?: FakeResponse;
  returnWithQRCode?: boolean;
  /**
   * Takes the place of the confirmation, for a test in which that screen breaks.
   */
  AfterReview?: ComponentType;
}

/** Three units of one line have been chosen and estimated. */
async function open(step: string, given: Case = {}) {
  // By default the submission stays unanswered and the printed label is chosen.
  const { initiation, estimation, submitted = 'no answer', returnWithQRCode = false } = given;
  const { AfterReview = CreatedReturn } = given;
  const app = fakeOrders({ [SUBMIT]: submitted });
  const { dispatch } = app.store;
  dispatch(FETCH_ORDER_DETAILS.COMPLETED({ orderNumber: '700' }));
  dispatch(
    INITIATE_RETURN.COMPLETED({
      orderNumber: '700',
      orderLines: [{ seqNumber: 1, returnableQty: 3, listPrice: 10, name: 'Bars' }],
      nonReturnableOrderLines: [],
      returnReasonCodes: [],
      showReturnShippingLabel: true,
      ...initiation,
    }),
  );
  // The key is the `seqNumber` of the order line.
  dispatch(SELECT_ITEMS.COMPLETED({ 1: { isSelected: true, qty: 3 } }));
  // The total is 3 units at a list price of 10. No label costs are set unless a test gives them,
  // so the cards then show none.
  dispatch(CALCULATE_ESTIMATION.COMPLETED({ total: 30, ...estimation }));
  dispatch(SELECT_METHOD.COMPLETED({ returnWithQRCode }));
  const navigation = renderScreens(
    {
      // Renders nothing, because the tests only ask whether this route is the current one.
      [screens.OrderDetails]: () => null,
      [screens.SelectMethod]: SelectMethod,
      [screens.ReturnSummary]: ReturnSummary,
      // Keeps the guard of the review around whichever screen follows it.
      [screens.CreatedReturn]: () => neverBackToReview({ children: <AfterReview /> }),
    },
    app.store,
  );
  act(() => navigation.navigate(step));
  // The review opens the next screen by its path through the app's nested navigators, which this test doesn't have.
  jest.spyOn(navigationService, 'open').mockImplementation(() => {
    navigation.navigate(screens.CreatedReturn);
  });
  await pass();
  // `shown` is a function, so that it reads the route at the time of the check and not at the time
  // of opening.
  return { ...app, shown: () => navigation.getCurrentRoute()?.name };
}

/**
 * Its return type `never` still lets it serve as a component, though it throws on each render.
 */
function Broken(): never {
  throw new Error('This return breaks the screen.');
}

/**
 * The button counts order lines, not units: three units of one line make 1 item.
 */
const submitButton = () => screen.getByRole('button', { name: 'Return 1 item' });

// The last two rows expect no cost at all, since one cost is 0 or absent there and the cards show
// both or neither.
test.each([
  ['USD', { boxLessReturnLabelCost: 4.5, returnLabelCost: 7 }, ['$4.50', '$7.00']],
  ['SG', { boxLessReturnLabelCost: 4.5, returnLabelCost: 7 }, ['S$4.50', 'S$7.00']],
  ['USD', { boxLessReturnLabelCost: 0, returnLabelCost: 7 }, []],
  ['USD', { boxLessReturnLabelCost: 4.5 }, []],
])('in %s the methods of the estimate %j cost %j', async (currency, estimation, costs) => {
  await open(screens.SelectMethod, { initiation: { currency }, estimation });

  // `queryAllByText` returns an empty list where `getAllByText` would throw, which the rows
  // without costs need.
  expect(screen.queryAllByText(/^Return cost/).map(({ textContent }) => textContent)).toEqual(
    costs.map((cost) => `Return cost: ${cost}`),
  );
});

test('a press anywhere on a method chooses it, and a screen reader finds the link beside it', async () => {
  const openPage = jest.spyOn(links, 'open').mockResolvedValue();
  await open(screens.SelectMethod);
  const link = screen.getByRole('link', { name: 'UPS drop-off point link' });
  // A link nested in the radio button could be hidden from a screen reader as part of that button.
  expect(link.closest('[role="radio"]')).toBeNull();
  await press(link);
  expect(openPage.mock.calls).toEqual([[expect.stringMatching(/\/dropoff\/\?loc=en_US$/)]]);

  // Presses the description rather than the title, to show that the whole card reacts.
  await press(screen.getByText(/^Print a prepaid label, package/));
  // The radio button holds just the title here: the description lies outside it, and this estimate
  // has no costs.
  expect(screen.getByRole('radio', { checked: true }).textContent).toBe(
    'Print a UPS prepaid label',
  );
});

test('the method pressed right before Continue counts, although a busy phone has not drawn it', async () => {
  const { store } = await open(screens.SelectMethod);
  await press(screen.getByRole('radio', { name: /^Print/ }));
  // Both clicks share one `act`, so React doesn't render between them. Continue is enabled
  // already, because the label was chosen before; its handler still has to see the newer choice.
  act(() => {
    fireEvent.click(screen.getByRole('radio', { name: /^Boxless/ }));
    fireEvent.click(screen.getByText('Continue'));
  });
  await pass();
  // `open` has stored false, so true can only come from the last press.
  expect(getReturnWithQRCode(store.getState())).toBe(true);
});

test('a screen reader goes on from the title of the review, and of the return that it has made', async () => {
  await open(screens.ReturnSummary, { submitted: { data: { returnAuthorizationNumber: 'RMA1' } } });
  expect(document.activeElement?.textContent).toBe('4. Return summary');

  await press(submitButton());
  expect(document.activeElement?.textContent).toBe('Return successfully created!');
});

// The label cost is taken off the estimated total of 30: 30 - 4.50 = 25.50 for the QR code, and 30
// - 7.00 = 23.00 for the printed label.
test.each([
  {
    method: 'Boxless return with QR code',
    returnWithQRCode: true,
    sums: 'Return Shipping Label-S$4.50Total Estimated RefundS$25.50',
  },
  {
    method: 'Print prepaid label',
    returnWithQRCode: false,
    sums: 'Return Shipping Label-S$7.00Total Estimated RefundS$23.00',
  },
])('"$method" is reviewed, sent and confirmed', async ({ method, returnWithQRCode, sums }) => {
  const { requests } = await open(screens.ReturnSummary, {
    initiation: { currency: 'SGD' },
    estimation: { boxLessReturnLabelCost: 4.5, returnLabelCost: 7 },
    submitted: { data: { returnAuthorizationNumber: 'RMA1', creditCardAmount: 12.5 } },
    returnWithQRCode,
  });
  expect(pageText()).toContain(`${method}Estimated refundSubtotal (1 item)${sums}`);

  await press(submitButton());
  expect(requests[0]?.body).toMatchObject({
    boxlessReturn: returnWithQRCode,
    returnEligibleForLabel: true,
    returnAuthLines: [{ seqNumber: 1, qty: 3 }],
  });
  // Keeps only the text after the title, so that nothing before it can satisfy the checks below.
  const confirmation = pageText().split('Return successfully created!')[1];
  expect(confirmation).toContain(`${method}Estimated refund`);
  // The confirmation shows the amount from the server's answer, 12.5, and no longer the estimate
  // of 25.50 or 23.00.
  expect(confirmation).toContain('Total Estimated RefundS$12.50');
});

test('a return without a label names no way to travel', async () => {
  await open(screens.ReturnSummary, { initiation: { showReturnShippingLabel: false } });
  expect(pageText()).toMatch(/Reason for return.*Estimated refund/);
  expect(pageText()).not.toMatch(/return method|Label/);
});

test.each([
  { second: 'quick', afterMs: 100 },
  { second: 'late, as on a busy phone the next screen slides in for longer,', afterMs: 700 },
])('a second tap that is $second sends no second return', async ({ afterMs }) => {
  const { sent } = await open(screens.ReturnSummary);
  // Held from before the first tap, so that the second tap hits the same button even if the next
  // screen has opened.
  const button = submitButton();

  fireEvent.click(button);
  await pass(afterMs);
  await press(button);

  // The submission is still unanswered at the second tap, so the block can't depend on an answer.
  expect(sent()).toEqual([SUBMIT]);
});

// While the submission is under way, going back does nothing. Once it has an outcome, good or bad,
// going back leads to the order and loads the order and the return history again.
test.each<{ outcome: string; submitted: FakeResponse; ends: string; reloads: boolean }>([
  { outcome: 'is under way', submitted: 'no answer', ends: screens.CreatedReturn, reloads: false },
  { outcome: 'has failed', submitted: { status: 503 }, ends: screens.OrderDetails, reloads: true },
  {
    outcome: 'was accepted',
    submitted: { data: { returnAuthorizationNumber: 'RMA1' } },
    ends: screens.OrderDetails,
    reloads: true,
  },
])(
  'the back button never leads to the review of a return that $outcome',
  async ({ submitted, ends, reloads }) => {
    const { sent, shown } = await open(screens.ReturnSummary, { submitted });
    await press(submitButton());

    // Escape acts as the back button here.
    fireEvent.keyUp(document, { key: 'Escape' });
    await pass();

    expect(shown()).toBe(ends);
    const loads = reloads ? ['GET user/order/700', 'GET user/returnHistory'] : [];
    // The first request is the submission itself.
    expect(sent().slice(1)).toEqual(loads);
  },
);

const IMPOSSIBLE = /unable to process your return/;
const UNKNOWN = /^We got no answer, .* look under “Returns” before you send it again\.$/;

// Only an answer with an error code counts as a refusal, and only that one raises a banner. A lost
// connection, silence, an empty answer and the statuses 408, 502 and 504 leave open whether the
// return was made, so the member is told to look before sending again. A pending return counts as
// created even without an authorization number.
test.each<{ submitted: FakeResponse; text: string | RegExp; told: string[] }>([
  {
    submitted: { data: { returnOrderStatus: 'APPROVAL_PENDING', returnEntries: [{ qty: 3 }] } },
    text: 'Return successfully created!',
    told: [],
  },
  { submitted: { data: { errorCode: 12 } }, text: IMPOSSIBLE, told: [ERROR_REQUEST] },
  { submitted: 'no connection', text: UNKNOWN, told: [] },
  { submitted: 'no answer', text: UNKNOWN, told: [] },
  { submitted: { data: '' }, text: UNKNOWN, told: [] },
  ...[408, 502, 504].map((status) => ({ submitted: { status }, text: UNKNOWN, told: [] })),
])('$submitted to a return reads $text', async ({ submitted, text, told }) => {
  const { banners, sent } = await open(screens.ReturnSummary, { submitted });
  await press(submitButton());
  // Long enough for the app to stop waiting in the row without an answer.
  await pass(62_000);
  expect(screen.getByText(text)).toBeTruthy();
  // Checks in each row that the refusal appears only where it is expected.
  expect(screen.queryByText(IMPOSSIBLE) !== null).toBe(text === IMPOSSIBLE);
  expect(banners).toEqual(told);

  // The confirmation ends with Done and the support page with its close button; either way the
  // order and the history are loaded again.
  await press(screen.getByRole('button', { name: /^(Done|Close button)$/ }));
  expect(sent().slice(1)).toEqual(['GET user/order/700', 'GET user/returnHistory']);
});

test('a return that cannot be shown is left to the order, not to its review', async () => {
  // React reports the error thrown by `Broken` to the console, which would clutter the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  const { shown } = await open(screens.ReturnSummary, {
    submitted: { status: 503 },
    AfterReview: lazyScreen(async () => ({ Broken }), 'Broken'),
  });
  await press(submitButton());
  await press(screen.getByRole('button', { name: 'Go back' }));
  expect(shown()).toBe(screens.OrderDetails);
});
