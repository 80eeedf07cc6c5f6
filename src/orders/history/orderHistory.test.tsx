/*
 * Tests the order history from the outside: a fake server answers the requests, a fake clock
 * drives the time, and the assertions read the rendered rows, the requests made, the tracked
 * events or the store. Most tests go through `open`, which renders a screen and waits for its
 * first load. Those that leave the list and return to it render their own screens, since they need
 * the navigation. Several replace an entry of `answers` halfway, which changes what the next
 * request gets.
 */
import { act, screen } from '@testing-library/react';
import { FETCH_AURALIS_DETAILS, NEW_FETCH_ORDERS } from '@/app/member/profile/actions';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeRequest, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { fakeOrders } from '@/orders/fakeOrders';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { navigationService } from '@/ui/navigation/navigationService';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { OrderHistory } from './OrderHistory';
import { OrderHistoryTabs } from './OrderHistoryTabs';
import { OrderReturns } from './OrderReturns';
import { getOrders, getPagination } from './selectors';

const PAGES = 'GET user/orderHistory/r1';
const RETURNS = 'GET user/returnHistory';

// The expectations depend on this moment: a delivery is recent if it was after 08:00 UTC on March
// 10.
fakeClock('2026-03-12T08:00:00Z');

const order = { orderNumber: '700', orderPlacedDate: '2026-03-02T10:00:00Z', orderTotal: 80 };
/**
 * A return is an order record with an authorization number and a refund type, so both lists can
 * share `order`.
 */
const giveBack = { ...order, returnAuthorizationNumber: 'RMA1', refundType: 'CreditCard' };

/**
 * Pages count from 0, so the defaults describe a history that fits on one page.
 */
const page = (orders: readonly object[] | null, currentPage = 0, totalPages = 1) => ({
  data: { orders, pagination: { currentPage, totalPages } },
});

/**
 * The paths that `answers` leaves out matter little to a test, but both tabs load, so requests for
 * the other list are made too.
 */
async function open(answers: Answers, Screen = OrderHistoryTabs) {
  const app = fakeOrders(answers);
  renderScreens({ Screen }, app.store);
  await pass();
  return app;
}

/** The texts of the first row, without its icons. */
function rowTexts() {
  // React Native Web puts `dir` on its text elements, which makes it a handle for texts alone;
  // icons are hidden from screen readers and drop out.
  const texts = screen
    .getAllByTestId('order-item')[0]
    ?.querySelectorAll('[dir]:not([aria-hidden])');
  return Array.from(texts ?? [], ({ textContent }) => textContent);
}

const delivered = (deliveredDate: string) => ({
  orderStatus: 'delivered',
  deliveryDetails: [{ deliveredDate }],
});

// The two deliveries with a date lie half an hour on either side of the 48-hour limit, and the
// first would be recent if its offset counted. The last two rows show that a status without a line
// of its own gets the progress bar, and that an empty shipping date reads like a missing one.
test.each([
  [{ orderStatus: 'CANCELED' }, ['Canceled']],
  [{ orderStatus: 'error' }, ['Canceled']],
  [{ orderStatus: 'Completed' }, ['Completed: Mar 2, 2026']],
  [{ orderStatus: 'delivered' }, ['Delivered']],
  [delivered('2026-03-10T07:30:00-0500'), ['Delivered: Mar 10, 2026']],
  [delivered('2026-03-10T08:30:00'), ['Ordered', 'Shipped', 'Delivered', 'Mar 10, 2026']],
  [
    { orderStatus: 'shipped', orderShippedDate: '2026-03-04T10:00:00Z' },
    ['Ordered', 'Shipped', 'Arrives', 'Mar 4, 2026'],
  ],
  [{ orderStatus: 'cancelling' }, ['Ordered', 'Shipped', 'Arrives', 'processing...']],
  [
    { orderStatus: 'lost at sea', orderShippedDate: '' },
    ['Ordered', 'Shipped', 'Arrives', 'processing...'],
  ],
])('the order %j says %j', async (status, said) => {
  await open({ [PAGES]: page([{ ...order, ...status }]) });

  expect(rowTexts()).toEqual(['March 2, 2026', '$80.00', 'Order #700', ...said]);
});

// `pages` lists the page numbers that are requested, in order. On the way back page 0 alone is
// loaded again, even if page 1 is held.
test.each([
  { totalPages: 1, pages: ['0', '0'], rows: 1 },
  // The later page stays, and with it the scroll position.
  { totalPages: 2, pages: ['0', '1', '0'], rows: 2 },
])('after its details an order is up to date in a list of $totalPages pages', async (row) => {
  const answers: Answers = {
    [PAGES]: page([{ ...order, orderStatus: 'open' }], 0, row.totalPages),
  };
  const { store, requests } = fakeOrders(answers);
  const navigation = renderScreens({ List: OrderHistoryTabs, Details: () => null }, store);
  await pass();
  if (row.totalPages > 1) {
    answers[PAGES] = page([{ ...order, orderNumber: '699' }], 1, row.totalPages);
    // Stands in for scrolling to the end of the list.
    act(() => void store.dispatch(NEW_FETCH_ORDERS.TRIGGER({ page: 1, pageSize: 10 })));
    await pass();
  }

  act(() => navigation.navigate('Details'));
  const canceled = page([{ ...order, orderStatus: 'canceled' }], 0, row.totalPages);
  // The answer takes 500 ms, so that the check after 300 ms falls within the reload: no spinner
  // may show then, as the member didn't ask for it.
  answers[PAGES] = () => late(500, canceled);
  act(() => navigation.goBack());
  await pass(300);
  expect(screen.queryByRole('progressbar')).toBeNull();
  await pass();
  expect(rowTexts().at(-1)).toBe('Canceled');
  expect(screen.getAllByTestId('order-item')).toHaveLength(row.rows);
  const asked = requests.filter(({ path }) => path.includes('orderHistory'));
  expect(asked.map(({ query }) => query.page)).toEqual(row.pages);
});

// An unknown status is spoken as "Ordered", the step that the bar falls back to.
test.each([
  ['open', 'first of 3 steps. Current order status is In Process'],
  ['shipped', 'second of 3 steps. Current order status is Shipped'],
  ['lost at sea', 'first of 3 steps. Current order status is Ordered'],
])('a screen reader hears how far an order "%s" has come', async (orderStatus, said) => {
  await open({ [PAGES]: page([{ ...order, orderStatus }]) });
  expect(screen.getByRole('button', { name: new RegExp(said) }).textContent).toMatch('Order #700');
});

// A refund of 0 gives way to the order's total, hence $80.00, while 12.5 is shown in its own
// currency. 'Gift' isn't a known order type and is left out of the line. The number follows "# "
// with a space here, unlike in the list of orders.
test.each([
  [{ returnOrderStatus: 'APPROVAL_PENDING' }, ['$80.00', 'Order # 700', 'Initiated']],
  [{ returnOrderStatus: 'initiated' }, ['$80.00', 'Order # 700', 'Initiated']],
  [{ returnOrderStatus: 'weighed', orderStatus: 'open' }, ['$80.00', 'Order # 700', 'In Process']],
  [{ refundCreditCardAmount: 0, orderType: 'Gift' }, ['$80.00', 'Order # 700']],
  [
    { refundCreditCardAmount: 12.5, currencyCode: 'SGD', orderType: 'Auralis', itemCount: '1' },
    ['S$12.50', 'Order # 700  ·  Auralis', '1 item'],
  ],
])('the return %j says %j', async (fields, said) => {
  await open({ [RETURNS]: { data: [{ ...giveBack, ...fields }] } });

  expect(rowTexts()).toEqual(['RMA1', ...said]);
});

// The server sends the order and return numbers as numbers, yet the event and the route must carry
// them as strings.
test('a row reports its press and opens its details', async () => {
  const { store } = await open({
    [PAGES]: page([{ ...order, orderNumber: 700, orderStatus: 'open' }]),
    [RETURNS]: {
      data: [{ ...giveBack, returnAuthorizationNumber: 4711, returnOrderStatus: 'received' }],
    },
  });
  // Gives the store a membership, which `withMembership` reports as 'auralis'.
  act(() => {
    store.dispatch(FETCH_AURALIS_DETAILS.COMPLETED({ autoshipStatus: 'ACTIVE_AUTOSHIP' }));
  });
  // Replaces the real navigation: the targets aren't among the screens rendered here, and the
  // calls can be compared.
  const opened = jest.spyOn(navigationService, 'open').mockImplementation();

  await press(screen.getByText('March 2, 2026'));
  await press(screen.getByText('Returns'));
  await press(screen.getByText('4711'));

  const click = (transaction_type: string, transaction_no: string, transaction_status: string) => [
    'orders_click',
    {
      screen_name: 'Orders',
      auralis_status: 'auralis',
      transaction_type,
      transaction_no,
      transaction_status,
    },
  ];
  expect(trackedEvents()).toEqual([
    click('Order', '700', 'In Process'),
    click('Return', '4711', 'Received'),
  ]);
  const details = { screen: 'Order Details', params: { orderId: '700' } };
  expect(opened.mock.calls).toEqual([
    ['Main', { screen: 'Order Details Root', params: details }],
    ['Order Return', { returnAuthorizationNumber: '4711', refundType: 'CreditCard' }],
  ]);
});

// `none` is what an empty list looks like in the later, good answer: both an empty array and null
// have to end in the same note.
test.each([
  { failure: 'were refused', answer: { status: 503 }, none: [] },
  { failure: 'were refused in a good answer', answer: { data: { errorCode: 500 } }, none: [] },
  { failure: 'got no answer', answer: 'no answer', none: null },
] as const)(
  "lists that $failure aren't called empty until they have loaded",
  async ({ answer, none }) => {
    const answers: Answers = { [PAGES]: answer, [RETURNS]: answer };
    const { banners } = await open(answers);
    // Long enough that even the request without an answer has to count as failed.
    await pass(30_000);
    expect(banners).toContain(ERROR_NETWORK);
    expect(screen.queryByText(/You have no/)).toBeNull();

    answers[PAGES] = page(none, 0, 0);
    // Both tabs may show this button, and the orders' one comes first. Once the orders have
    // loaded, a single button is left, so the later query can be strict.
    await press(screen.getAllByText('Try again')[0] as HTMLElement);
    await press(screen.getByText('Returns'));
    // A load that the visit starts still gets the failing answer. It has to end before the answer
    // changes, so that the button is there to press.
    await pass(30_000);
    answers[RETURNS] = { data: none };
    await press(screen.getByText('Try again'));

    expect(screen.getAllByText(/You have no/).map(({ textContent }) => textContent)).toEqual([
      'You have no orders at this time.',
      'You have no returns at this time.',
    ]);
    expect(screen.queryByText('Try again')).toBeNull();
  },
);

test('pages are joined without a row twice, and a refresh overtakes a slow one', async () => {
  // Pages 0 and 1 overlap in order 8, as happens when a new order pushes the others down between
  // two requests.
  const pages = [['9', '8'], ['8', '7'], ['6']];
  const { store } = await open({
    [PAGES]: async ({ query }: FakeRequest) => {
      const index = Number(query.page);
      // Holds back the last page, so that the refresh started after it is answered first.
      if (index === 2) await new Promise((resolve) => setTimeout(resolve, 5000));
      const orders = pages[index]?.map((orderNumber) => ({ orderNumber })) ?? [];
      return page(orders, index, pages.length);
    },
  });
  const load = (page: number) => {
    act(() => void store.dispatch(NEW_FETCH_ORDERS.TRIGGER({ page, pageSize: 10 })));
    return pass();
  };
  const held = () => getOrders(store.getState())?.map(({ orderNumber }) => orderNumber);

  await load(1);
  expect(held()).toEqual(['9', '8', '7']);
  expect(getPagination(store.getState())).toEqual({ currentPage: 1, totalPages: 3 });

  await load(2);
  await load(0);
  // Lets the slow page 2 arrive: order 6 must not be added to the refreshed list, which holds page
  // 0 alone.
  await pass(5000);
  expect(held()).toEqual(['9', '8']);
});

test('orders that come without their paging are shown, and no page is expected after them', async () => {
  const { store } = await open({ [PAGES]: { data: { orders: [order], pagination: null } } });

  expect(screen.getByText('Order #700')).toBeTruthy();
  // Page 0 of 1 counts as the last page, so the list doesn't ask for more.
  expect(getPagination(store.getState())).toEqual({ currentPage: 0, totalPages: 1 });
});

// Each list stays open while the clock passes midnight. By morning the delivery is 12 hours old
// and so recent, which is why its row ends in a bare date instead of "Delivered: ...".
test.each([
  {
    list: 'orders',
    List: OrderHistoryTabs,
    path: PAGES,
    evening: page([order]),
    morning: page([{ ...order, ...delivered('2026-03-12T20:00:00Z') }]),
    shown: 'Mar 12, 2026',
  },
  {
    list: 'returns',
    List: OrderReturns,
    path: RETURNS,
    evening: { data: [giveBack] },
    morning: { data: [{ ...giveBack, returnOrderStatus: 'received' }] },
    shown: 'Received',
  },
])('the $list that are left open overnight show "$shown" in the morning', async (night) => {
  const answers: Answers = { [night.path]: night.evening };
  await open(answers, night.List);
  answers[night.path] = night.morning;
  await pass(24 * 60 * 60 * 1000);
  expect(rowTexts().at(-1)).toBe(night.shown);
});

test('the single list shows the whole history, and stops loading', async () => {
  // This path has no `r1`, and its `data` is the array itself, without paging around it.
  await open({ 'GET user/orderHistory': { data: [order] } }, OrderHistory);

  expect(screen.getByLabelText('History list. 1 elements')).toBeTruthy();
  expect(screen.getByText('Order #700')).toBeTruthy();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test.each([
  { place: 'beside the orders', List: OrderHistoryTabs },
  { place: 'as a screen of their own', List: OrderReturns },
])('the returns $place load once, and anew after a look at one', async ({ List }) => {
  const answers: Answers = {
    [RETURNS]: { data: [{ ...giveBack, returnOrderStatus: 'initiated' }] },
  };
  const { store, requests } = fakeOrders(answers);
  const navigation = renderScreens({ List, Details: () => null }, store);
  await pass();
  // Beside the orders, this row is found before the member turns to the returns: their tab is
  // rendered in the background, and must not load a second time.
  expect(rowTexts().at(-1)).toBe('Initiated');
  expect(requests.filter(({ path }) => path.includes('returnHistory'))).toHaveLength(1);

  // Brings the returns to the front, so that they are what the member leaves and comes back to.
  if (List === OrderHistoryTabs) await press(screen.getByText('Returns'));
  act(() => navigation.navigate('Details'));
  answers[RETURNS] = { data: [{ ...giveBack, returnOrderStatus: 'received' }] };
  act(() => navigation.goBack());
  await pass();
  expect(rowTexts().at(-1)).toBe('Received');
});

test('returns that the member first turns to hours later show where they are by then', async () => {
  const answers: Answers = { [RETURNS]: { data: [giveBack] } };
  await open(answers);
  answers[RETURNS] = { data: [{ ...giveBack, returnOrderStatus: 'received' }] };
  // The returns loaded along with the orders are four hours old by now, so the visit itself has to
  // fetch the new status.
  await pass(4 * 60 * 60 * 1000);
  await press(screen.getByText('Returns'));
  expect(rowTexts().at(-1)).toBe('Received');
});
