import { screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ana } from '@/app/member/fakeMember';
import { FETCH_AUTOSHIP_DETAILS } from '@/app/member/profile/actions';
import type { AutoshipTemplate, OrderLine } from '@/app/member/profile/orderRecords';
import { ERROR_NETWORK } from '@/core/http/errors';
import type { FakeResponse } from '@/core/http/fakeServer';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { fakeOrders } from '@/orders/fakeOrders';
import { listenForShippingAddresses } from '@/profile/shipping/sagas';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { navigationService } from '@/ui/navigation/navigationService';
import { renderInFocus } from '@/ui/navigation/renderInFocus';
import { button, pageText } from '@/ui/renderedControls';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { OrderDetailsComponent } from './OrderDetailsComponent';
import { OrderItems } from './OrderItems';
import { auralisDetailsToOrderDetails } from './orderBody';
import { getPromotionCode } from './promotionCodes';
import { summaryRows } from './summaryRows';

fakeClock('2026-03-12T10:00');

const template: AutoshipTemplate = {
  orderNumber: '700',
  currency: 'USD',
  subtotal: 400,
  tax: 22.5,
  total: 387.5,
  shippingCharges: 0,
  shippingAddress: { addressLine1: '1 Oak Ave', city: 'Mobile', stateProvince: 'AL' },
  paymentInfo: { creditCardNumber: '**** 4242', expirationMonth: '4', expirationYear: '2027' },
  credits: { amount: 5 },
  rewardsBreakdown: { discount: { total: 20 }, rewardsApplied: { total: 10 }, rewardsEarned: 18.5 },
  orderPromotions: [{ code: 'KEL_Flat_Shipping' }, { code: 'KEL_Free_Shipping' }],
};
const order = auralisDetailsToOrderDetails(template);

async function open(
  inputs: ComponentProps<typeof OrderDetailsComponent>,
  addresses: FakeResponse = { data: [] },
) {
  const app = fakeOrders({ 'GET user/shippingAddress': addresses });
  const { store, run } = app;
  run(listenForShippingAddresses);
  store.dispatch(FETCH_AUTOSHIP_DETAILS.COMPLETED(template));
  renderInFocus(<OrderDetailsComponent currentUser={ana} {...inputs} />, store);
  await pass();
  return app;
}

test.each([
  ['US', false, { tax: 22.5, appliedBonapoints: -5 }],
  ['US', true, { estimatedTax: 22.5, appliedBonapoints: -5 }],
  ['SG', false, { gst: 22.5 }],
  ['SG', true, { gst: 22.5 }],
  ['HK', false, {}],
  ['HK', true, { estimatedTax: 22.5 }],
])('the sums in %s, of the next order: %s', (market, auralis, rows) => {
  expect(summaryRows(order, { market, auralis, isExpire: false })).toEqual([
    ['subtotal', 400],
    ['discount', -20],
    ['appliedRewards', -10],
    ['deliveryCharge', 'free'],
    ...Object.entries(rows),
    ['total', 387.5],
  ]);
});

test('an order without deductions has no rows for them', () => {
  const plain = { subtotal: 80, shippingCharges: 9, tax: 4, total: 93, credits: [{ amount: 0 }] };
  expect(summaryRows(plain, { market: 'US', auralis: false, isExpire: false })).toEqual([
    ['subtotal', 80],
    ['deliveryCharge', 9],
    ['tax', 4],
    ['total', 93],
  ]);
});

test('the next order shows its card, the tax notice of its state and the benefits', async () => {
  await open({ orderDetails: order, auralis: true });
  expect(pageText()).toMatch(/4242expires 4\/2027.As of 8\/1\/21/);
  expect(pageText()).toContain('Discount-$20.00Applied Rewards-$10.00Delivery ChargeFREE');
  expect(pageText()).toContain('Earning This Order+$18.50');
  expect(pageText()).toContain('Shipping is FREE due to your status as an KELVORA Auralis Client!');
});

test('an order that comes too late keeps its discount and loses the benefits', async () => {
  await open({ orderDetails: order, auralis: true, isExpire: true });
  expect(pageText()).toContain('Discount-$20.00Delivery Charge$0.00');
  expect(pageText()).not.toMatch(/Rewards|Shipping is/);
});

test('an order on demand earns nothing, and its address is no longer to be edited', async () => {
  const orderPromotions = [{ code: 'KEL_Flat_80HKD_Shipping' }];
  const placed = { orderNumber: '600', orderType: 'On-Demand', currency: 'HKD', orderPromotions };
  await open({ orderDetails: { ...order, ...placed } });
  expect(pageText()).not.toMatch(/Rewards Summary|Edit shipping address/);
  expect(pageText()).toContain('You qualify for flat rate HK$100.00 shipping');
});

test.each([
  { addresses: [{ addressId: 'a' }, { addressId: 'b', default: true }], opens: '"addressId":"b"' },
  { addresses: [], opens: 'AddShippingAddress' },
])('editing the address opens $opens', async ({ addresses, opens }) => {
  const openScreen = jest.spyOn(navigationService, 'open').mockImplementation();
  await open({ orderDetails: order, auralis: true }, { data: addresses });
  await press(button('Edit shipping address'));
  expect(JSON.stringify(openScreen.mock.lastCall)).toContain(opens);
});

test('editing the address loads unknown addresses again, and tells of a failure', async () => {
  const openScreen = jest.spyOn(navigationService, 'open').mockImplementation();
  const { sent, banners } = await open({ orderDetails: order, auralis: true }, { status: 503 });
  expect(banners).toEqual([]);
  await press(button('Edit shipping address'));
  expect(sent()).toEqual(['GET user/shippingAddress', 'GET user/shippingAddress']);
  expect(banners).toEqual([ERROR_NETWORK]);
  expect(openScreen).not.toHaveBeenCalled();
});

test('a promotion counts only as it is written', () => {
  expect(getPromotionCode([{ code: 'kel_free_shipping' }, {}])).toBeUndefined();
});

test('lines stand by their price, and tell a screen reader all of themselves', () => {
  const lines: OrderLine[] = [
    { description: '<b>Booklet</b>', unitPrice: 0, listPrice: 12, qty: 1, total: 0 },
    { name: 'Bars', skuCode: 'A_B_SG', listPrice: 2.5, qty: 2, total: 5 },
    { name: 'Kit', skuCode: 'ABC', unitPrice: 20, listPrice: 25, qty: 1, total: 20 },
  ];
  renderWithProviders(<OrderItems lines={lines} currency="SGD" />, fakeOrders().store);
  const spoken = screen
    .getAllByLabelText(/order item/)
    .map((line) => line.getAttribute('aria-label'));
  expect(spoken).toEqual([
    'Auralis order item. Kit. SKU number: ABC. Unit price: S$20.00. Quantity: 1. Price: S$20.00',
    'Auralis order item. Bars. SKU number: A_B. Unit price: S$2.50. Quantity: 2. Price: S$5.00',
    'Auralis order item. Booklet. Unit price: S$0.00. Quantity: 1. Price: FREE',
  ]);
});

test('a kit shows what it holds on request, and only opening it is reported', async () => {
  const kit = { name: 'Kit', components: [{ name: 'Shake', qty: 7 }] };
  renderWithProviders(<OrderItems lines={[kit]} />, fakeOrders().store);
  await press(button('Show all Kit items'));
  expect(pageText()).toContain('ShakeQty: 7');
  await press(button('Hide all Kit items'));
  expect(pageText()).not.toContain('Shake');
  expect(trackedEvents()).toHaveLength(1);
});
