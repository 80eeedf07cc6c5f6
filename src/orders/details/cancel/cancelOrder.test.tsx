/*
 * Runs the cancel sheet against a fake server and clock, and checks which step is shown, which
 * requests go out and whether a banner tells of a failure. openSheet sets the server's answer
 * before it renders, and askToCancel then chooses a reason, sends it and lets time pass. Answers
 * delayed by 20 seconds leave time to close the sheet or follow a link before they arrive.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import type { FakeResponse } from '@/core/http/fakeServer';
import { late } from '@/core/http/fakeServer';
import { RELOAD, renderOrderSheet, stepButton } from '@/orders/details/sheets/renderOrderSheet';
import { fakeOrders } from '@/orders/fakeOrders';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { CancelOrderScreen } from './CancelOrderScreen';
import { QACancelRequested } from './CancelRequested';
import { QASelectReason } from './SelectReason';

const { orderDetails, tabs } = structuredScreens.main;
/**
 * Serves both as the key of the fake answer and as the entry expected among the sent requests, so
 * the two must match exactly.
 */
const CASE = 'POST user/order/70/case/cancelOrder';
const accepted: FakeResponse = { data: { success: true } };

fakeClock();

/**
 * The QA screens are registered beside the sheet because the steps navigate to them in an
 * automation build.
 */
const sheet = {
  name: orderDetails.cancelOrder,
  component: CancelOrderScreen,
  qaScreens: {
    [tabs.qaAutomation.selectReason]: QASelectReason,
    [tabs.qaAutomation.cancelRequested]: QACancelRequested,
  },
};

/**
 * The store must exist before the sheet is rendered with it. The result joins the helpers of both,
 * so a test can read requests and navigate through one object.
 */
async function openSheet(answer: FakeResponse | Promise<FakeResponse>) {
  const app = fakeOrders({ [CASE]: answer });
  return { ...app, ...(await renderOrderSheet(sheet, app.store)) };
}

async function askToCancel() {
  await press(screen.getByRole('radio', { name: 'Other' }));
  await press(stepButton('Request order cancelation'));
  await pass();
}

test.each([
  { server: 'accepts it', answer: accepted, step: 'Cancelation Requested' },
  { server: 'accepts it without a word', answer: { data: '' }, step: 'Cancelation Requested' },
  { server: 'refuses it', answer: { status: 409 }, step: 'Cancel Order Error', isTold: true },
])('a request when the server $server', async ({ answer, step, isTold = false }) => {
  const app = await openSheet(answer);
  await askToCancel();
  expect(app.shown()).toBe(step);
  expect(app.banners.length > 0).toBe(isTold);
  expect(app.sent()).toEqual([CASE]);

  // Closing loads the order again after a refusal just as after an acceptance: the list grows from
  // the case alone to the case and one reload.
  await press(stepButton('Close'));
  expect(app.shown()).toBe(orderDetails.main);
  expect(app.sent()).toEqual([CASE, RELOAD]);
});

test('the reason pressed right before the request counts, although a busy phone has not drawn it', async () => {
  const app = await openSheet(accepted);
  // This choice is rendered completely, so it is the one that would be sent if the form used what
  // was last drawn.
  await press(screen.getByRole('radio', { name: 'Program is too expensive' }));
  // One shared act keeps React from rendering between the two clicks, which imitates the busy
  // phone.
  act(() => {
    fireEvent.click(screen.getByRole('radio', { name: 'Other' }));
    fireEvent.click(stepButton('Request order cancelation'));
  });
  await pass();
  expect(app.requests[0]?.body).toMatchObject({ cancelReason: 'Other' });
});

test.each([
  { answer: accepted, isTold: false },
  { answer: { status: 503 }, isTold: true },
])('the late answer $answer is not the outcome of a later sheet', async ({ answer, isTold }) => {
  const app = await openSheet(late(20_000, answer));
  await askToCancel();
  // With `pop`, navigation returns to the order screen already in the stack and thereby removes
  // the sheet, while the request is still open.
  act(() => app.navigation.navigate(orderDetails.main, undefined, { pop: true }));
  await pass();
  act(() => app.navigation.navigate(orderDetails.cancelOrder));
  await pass(20_000);

  // An unchecked reason shows that the new sheet is still at its first step with a fresh form. The
  // failure is nevertheless told by a banner, whichever sheet is open.
  expect(screen.getByRole('radio', { name: 'Other', checked: false })).toBeTruthy();
  expect(app.banners.length > 0).toBe(isTold);
});

// Only order 70 has changed through the request. If the member has moved on to 71, the answer
// causes no reload.
test.each([
  { link: { orderId: '70' }, reloads: [RELOAD] },
  { link: { orderId: '71' }, reloads: [] },
])(
  'a link to $link.orderId during the request for order 70 has it load $reloads.length times after the answer',
  async (example) => {
    const app = await openSheet(late(20_000, accepted));
    await askToCancel();
    act(() => app.navigation.navigate(orderDetails.main, example.link, { pop: true }));
    // The wait is split in two: after the first half the answer is still out and there must be no
    // reload yet, and after the second it has come.
    await pass(10_000);
    expect(app.sent()).toEqual([CASE]);
    await pass(10_000);
    expect(app.sent()).toEqual([CASE, ...example.reloads]);
  },
);

test('a link that covers the sheet stays in front when the answer comes, and leads back to the outcome', async () => {
  const app = await openSheet(late(20_000, accepted));
  await askToCancel();
  act(() => app.navigation.navigate('Link'));
  await pass(20_000);
  expect(app.shown()).toBe('Link');
  act(() => app.navigation.goBack());
  expect(app.shown()).toBe('Cancelation Requested');
});

describe('in a build for automation', () => {
  beforeEach(() => {
    // Has to be set before the sheet is rendered, since the steps read the switch in an effect
    // when they mount.
    fakeBuildSettings({ QA_AUTOMATION_BUILD: 'TRUE' });
  });

  test('closing the reasons leaves no sheet and sends nothing', async () => {
    const app = await openSheet(accepted);
    expect(app.shown()).toBe('QA Select Reason');
    await press(stepButton('Close'));
    expect(app.shown()).toBe(orderDetails.main);
    expect(app.sent()).toEqual([]);
  });

  test('a slow request goes out once, and Done returns to the reloaded order', async () => {
    const app = await openSheet(late(20_000, accepted));
    await askToCancel();
    // The second try meets a form that is already sent, so the list below still holds a single
    // case.
    await askToCancel();
    await pass(20_000);
    await pass();
    expect(app.shown()).toBe('QA Cancel Requested');

    await press(stepButton('Done'));
    expect(app.shown()).toBe(orderDetails.main);
    expect(app.sent()).toEqual([CASE, RELOAD]);
  });

  // There is no QA screen for the error step, so the member sees the one in the sheet. The last
  // check requires the link to lie outside the text element, not nested in it.
  test('a failure returns to the sheet', async () => {
    const app = await openSheet({ status: 503 });
    await askToCancel();
    expect(app.shown()).toBe('Cancel Order Error');
    expect(screen.getByText(/contact Client Support/).contains(screen.getByRole('link'))).toBe(
      false,
    );
  });
});
