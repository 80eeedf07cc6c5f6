/*
 * Tests the order details screen in a rendered navigator with a fake member, server and clock. The
 * open function loads order 7 with the fields a test needs, after which the tests read the drawn
 * texts, the requests and the dispatched actions. They check when an order is loaded, kept or
 * dropped, how statuses and dates read, which entries the header and packages offer, and where
 * links lead. Loading depends on both screen parameters and time, so the order of show and pass
 * calls matters.
 */
import { act, screen } from '@testing-library/react';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { FETCH_ORDER_DETAILS } from '@/app/member/profile/actions';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import type { RemoteConfigRecord } from '@/app/member/remoteConfig/record';
import type { Market } from '@/core/configuration/Market';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { SET_MISSING_PACKAGE_DETAILS } from '@/orders/details/report/actions';
import { links } from '@/platform/links/links';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { navigationService } from '@/ui/navigation/navigationService';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { OrderDetails } from './OrderDetails';

// A fixed start makes the time left until midnight the same in every run.
fakeClock('2026-03-12T14:00:00Z');
beforeEach(() => {
  // Invalid dates are reported there.
  jest.spyOn(console, 'error').mockImplementation();
});

const line = { name: 'Oats', qty: 1, total: 5 };
/**
 * A package with tracking and one item, but without dates, a case or the report flag. Tests spread
 * it and add just what they examine.
 */
const parcel = {
  packageId: 'p1',
  trackingNumber: 'KV1',
  trackingUrl: 'https://carrier.example/track/KV1',
  items: [line],
};
/**
 * Works for 1 to 9 only, as the zero before the digit is fixed: 3 gives "03", but 10 would give
 * "010".
 */
const day = (date: number) => `2026-03-0${date}T10:00:00`;

/** Opens order 7 while order 6 is in the store. Order 8 gets no response, and order 9 gets one after five seconds. */
async function open(fields: object, { marketCode = 'US', areCasesOn = true } = {}) {
  // The object is returned to the test, which can replace an answer later on. Order 9 has a
  // function, so each request for it gets a delay of its own.
  const answers: Answers = {
    'GET user/order/7': { data: { orderNumber: 7, orderStatus: 'Shipped', ...fields } },
    'GET user/order/9': () => late(5000, { data: { orderNumber: 9 } }),
  };
  const app = fakeMember({ user: { ...ana, marketCode: marketCode as Market }, answers });
  // One option switches both features, so a test with `areCasesOn: false` loses the cancel entries
  // and the package reports together.
  const flags = { allowCancelOrder: areCasesOn, allowMissingPackage: areCasesOn };
  app.store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(flags as RemoteConfigRecord));
  app.store.dispatch(FETCH_ORDER_DETAILS.COMPLETED({ orderNumber: '6' }));
  // The spy starts after the setup, so the actions dispatched above are not recorded.
  const dispatched = jest.spyOn(app.store, 'dispatch');
  const navigation = renderScreens({ List: () => null, 'Order Details': OrderDetails }, app.store);
  const show = (params?: object) => act(() => navigation.navigate('Order Details', params));
  show({ orderId: '7' });
  // While order 7 loads, the screen must stay empty and not show order 6, which the store still
  // holds.
  expect(screen.queryByTestId('content')).toBeNull();
  await pass();
  return { answers, dispatched, show, requests: app.requests };
}

/**
 * Gives undefined when the element is missing, which is how tests state that no order or status is
 * shown.
 */
const textOf = (id: string) => screen.queryByTestId(id)?.textContent;
const shown = (pattern: RegExp) =>
  screen.queryAllByText(pattern).map(({ textContent }) => textContent);

test('the order stays when a flow comes back, and goes when another is asked for', async () => {
  const { show } = await open({ orderType: 'Auralis' });
  // Navigating without parameters stands for a flow that comes back: it names no order, so the
  // open one stays.
  show();
  expect(textOf('order-number')).toBe('Order #7  •  Auralis');

  show({ orderId: '8' });
  await pass();
  expect(textOf('order-number')).toBeUndefined();
});

test('a link to the open order loads it again, and a flow that comes back does not', async () => {
  const { show, requests } = await open({});
  show();
  await pass();
  expect(requests).toHaveLength(1);

  // The same ID given explicitly counts as a new link, and the number of requests rises from 1 to
  // 2.
  show({ orderId: '7' });
  await pass();
  expect(requests).toHaveLength(2);
});

test('a link followed twice while its order loads does not bring the last order back', async () => {
  const { show } = await open({});
  show({ orderId: '9' });
  // The link is followed at 0 and at 3 seconds. At 5 seconds, when the first answer is due, no
  // order number may show yet; at 8 seconds the second answer has come and order 9 appears.
  await pass(3000);
  show({ orderId: '9' });
  await pass(2000);
  expect(textOf('order-number')).toBeUndefined();

  await pass(3000);
  expect(textOf('order-number')).toContain('#9');
});

test('an order that is left open overnight shows in the morning that it has come', async () => {
  const { answers } = await open({});
  // The server's answer changes while the screen stays open. Nobody navigates, so the new status
  // can appear only if the screen loads the order again by itself.
  answers['GET user/order/7'] = { data: { orderNumber: 7, orderStatus: 'completed' } };
  await pass(24 * 60 * 60 * 1000);
  expect(textOf('order-status')).toBe('Delivered');
});

test('an order that still loads at midnight does not show the last one in its place', async () => {
  const { show } = await open({});
  // Order 9 is asked for 2 seconds before midnight, so its answer is due 3 seconds after. At 4
  // seconds past midnight there is still no number, and at 6 there is, which fits a second load
  // that begins at midnight and takes five seconds.
  await pass(timeProcessing.getMidnightTime() - 2000);
  show({ orderId: '9' });
  await pass(6000);
  expect(textOf('order-number')).toBeUndefined();

  await pass(2000);
  expect(textOf('order-number')).toContain('#9');
});

// Statuses match in different spellings, and an unknown one leaves the element out instead of
// showing the raw word. None of these orders has a date, hence the "processing" text in each.
test.each([
  ['open', 'In Process'],
  ['Partially Shipped', 'Partially\nShipped'],
  ['completed', 'Delivered'],
  ['error', 'Canceled'],
  ['cancelling', undefined],
  ['lost at sea', undefined],
])('the status "%s" reads %j', async (orderStatus, text) => {
  await open({ orderStatus });

  expect(textOf('order-status')).toBe(text);
  expect(textOf('order-date')).toBe('Order date: processing...');
});

const requested = { orderCancelationRequested: '2026-03-09T10:00:00Z' };
/**
 * The number 1 instead of true checks that the flag is only tested for truthiness.
 */
const returnable = { returnInitiable: 1, returnEligible: true };

// An eligibility flag wins over an earlier request: the request date alone reads as requested, but
// together with either flag the text of that flag appears. In the last two rows, being eligible is
// not enough without returnInitiable, and a market other than the US gets no return entry.
test.each([
  [{ ...requested, orderCancelationEligibility: true }, {}, /^Cancel order request/],
  [{ ...requested, orderCancelationInEligibility: true }, {}, /^This order is no longer able/],
  [requested, {}, /^Cancelation requested/],
  [requested, { areCasesOn: false }, undefined],
  [returnable, {}, /^Start a return/],
  [{ returnInitiable: true }, {}, /^Items in this order can not be/],
  [{ returnEligible: true }, {}, undefined],
  [returnable, { marketCode: 'SG' }, undefined],
])('the header of %j with %j offers %s', async (flags, member, entry) => {
  await open(flags, member);

  // The pattern covers the texts of all the entries, so comparing the whole list also proves that
  // no second entry is shown.
  const entries = shown(/Cancel order|no longer able|Cancelation requested|a return|can not be/);
  expect(entries).toEqual(entry ? [expect.stringMatching(entry)] : []);
});

test.each([
  ['2026-04-08T10:00:00Z', 'Apr\u00a08,\u00a02026'],
  [undefined, 'processing...'],
  ['soon', 'processing...'],
])('with the last day for returns %s, they are taken until %s', async (returnEligibleDate, day) => {
  await open({ ...returnable, returnEligibleDate });

  expect(textOf('eligible-date')).toBe(day);
});

// A rescheduled date replaces the scheduled one, and a delivery date leads to the third step even
// without a shipping date. Unreadable dates count as missing: "today" as the shipping date leaves
// the package at the first step.
test.each([
  [{}, 'first', 'Arrives', 'processing...'],
  [{ shippedDate: day(1), scheduledDate: day(3) }, 'second', 'Arrives', 'Mar 3, 2026'],
  [
    { shippedDate: day(1), scheduledDate: day(3), rescheduledDate: day(4), deliveredDate: '' },
    'second',
    'Rescheduled',
    'Mar 4, 2026',
  ],
  [{ rescheduledDate: day(4), deliveredDate: day(5) }, 'third', 'Delivered', 'Mar 5, 2026'],
  [{ shippedDate: 'today', scheduledDate: 'soon' }, 'first', 'Arrives', 'processing...'],
])('a package with %j is at the %s step', async (dates, step, label, date) => {
  await open({ orderStatus: 'Partially Shipped', packages: [{ ...parcel, ...dates }] });

  const bar = screen.getByLabelText(
    `Progress bar. ${step} of 3 steps. Current order status is Partially Shipped`,
  );
  expect(bar.textContent).toBe(`OrderedShipped${label}`);
  expect(textOf('report-tracking-date')).toBe(date);
});

// The items appear in every row, while the tracking part varies. An order in process has a notice
// in place of the number, a completed one shows neither number nor button, and the HK member gets
// no button although the flags are on.
test.each([
  ['Shipped', {}, ['KV1', 'Report problem']],
  ['Shipped', { areCasesOn: false }, ['KV1']],
  ['Shipped', { marketCode: 'HK' }, ['KV1']],
  ['In Process', {}, ['Tracking information will update when available', 'Report problem']],
  ['Completed', {}, []],
])('a package of a "%s" order with %j shows %j', async (orderStatus, member, texts) => {
  await open({ orderStatus, packages: [{ ...parcel, displayReportProblem: true }] }, member);

  expect(shown(/KV1|will update|Report problem|Oats/)).toEqual([...texts, 'Oats']);
});

// The second package has no items and is not drawn, yet it counts: the titles read 1 of 3 and 3 of
// 3, and the report of the last one carries 3 as both its index and the number of packages.
test('a package without items or name keeps its number, and a report names the one pressed', async () => {
  const { dispatched } = await open({
    subtotal: 40,
    shippingCharges: 9,
    packages: [
      { ...parcel, packageId: null },
      { packageId: 'p2', items: [] },
      { ...parcel, packageId: 'p3', trackingNumber: 'KV3', displayReportProblem: true },
    ],
  });
  // Navigation is replaced because the report screen is not among the screens rendered here; the
  // dispatched action is what counts.
  jest.spyOn(navigationService, 'open').mockImplementation();
  expect(shown(/^Package/)).toEqual(['Package 1 of 3', 'Package 3 of 3']);

  await press(screen.getByText('Report problem'));
  expect(dispatched).toHaveBeenCalledWith(
    SET_MISSING_PACKAGE_DETAILS.COMPLETED({
      packageId: 'p3',
      trackingNumber: 'KV3',
      shippingInvoiceSubtotal: 40,
      shippingCharges: 9,
      numberOfPackages: 3,
      packageIndex: 3,
    }),
  );
});

// A status that isn't known falls back to the replacement text and step. The report flag is set in
// both rows to show that an existing case hides the button.
test.each([
  ['REFUNDREQUESTED', 'Refund requested', 'Refund State'],
  ['INVESTIGATING', 'Replacement requested', 'Replacement State'],
])('a package reported as %s leads to its case', async (missingPackageStatus, text, step) => {
  await open({ packages: [{ ...parcel, missingPackageStatus, displayReportProblem: true }] });
  const opened = jest.spyOn(navigationService, 'open').mockImplementation();
  expect(screen.queryByText('Report problem')).toBeNull();

  await press(screen.getByText(text));
  // Comparing the calls as JSON finds the screen and its parameters however deeply the navigation
  // arguments are nested.
  expect(JSON.stringify(opened.mock.calls)).toContain(
    JSON.stringify({ screen: 'Report Problem', params: { initialRouteName: step } }),
  );
});

// Without packages, only an order in process lists anything. The canceled order has a line too,
// but it stays hidden.
test.each([
  [{ orderStatus: 'In Process', orderLines: [line] }, ['Items in Order', 'Oats']],
  [{ orderStatus: 'In Process', orderLines: [] }, ['Items in Order', 'shop.kelvora.example']],
  [{ orderStatus: 'Cancelled', orderLines: [line] }, []],
])('without packages, %j lists %j', async (fields, texts) => {
  await open(fields);

  expect(shown(/Items in Order|Oats|shop\./)).toEqual(texts);
});

test.each([
  [{ orderCancelationInEligibility: true }, 'https://help.kelvora.example/us/cancel-order'],
  [{ returnInitiable: true }, 'http://localhost:8090/shop/return-policy'],
])('"Learn more" of %j opens %s', async (flags, address) => {
  const opened = jest.spyOn(links, 'open').mockResolvedValue();
  await open(flags);

  await press(screen.getByRole('link', { name: 'Learn more' }));
  // Comparing all calls proves that one press opens exactly one page, with the address as the sole
  // argument.
  expect(opened.mock.calls).toEqual([[address]]);
});
