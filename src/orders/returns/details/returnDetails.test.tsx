import type { Store } from '@reduxjs/toolkit';
import { act } from '@testing-library/react';
import { FETCH_RETURN_DETAILS } from '@/app/member/profile/actions';
import { fakeOrders } from '@/orders/fakeOrders';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button, pageText } from '@/ui/renderedControls';
import { OrderReturn } from './OrderReturn';

fakeClock('2026-03-12T14:00:00Z');

const record = {
  returnOrderStatus: 'APPROVAL_PENDING',
  originalOrderNumber: 700,
  returnPrepaidLabel: { trackingNumber: 'KV1', downloadUrl: '/1.pdf' },
  returnEntries: [{ code: 'a', name: 'Bars', description: 'Long', qty: '2', listPrice: '12.5' }],
};

async function open(returnAuthorizationNumber: string, { store }: { store: Store }) {
  const navigation = renderScreens({ Start: () => null, OrderReturn }, store);
  act(() => navigation.navigate('OrderReturn', { returnAuthorizationNumber }));
  await pass();
}

test.each([
  ['APPROVAL_PENDING', ['Initiated', 'Return Tracking #', 'Prepare', 'Note:', 'Reason for']],
  ['received', ['Received', 'Return Tracking #', 'Note:', 'Reason for']],
  ['COMPLETED', ['Completed', 'Return Tracking #', 'Reason for']],
  ['CANCELLED', ['Canceled']],
  ['canceled', ['Canceled']],
  ['payment_reversed', ['Return Tracking #', 'Note:', 'Reason for']],
])('what a return shows in the status %s', async (returnOrderStatus, shown) => {
  await open(
    'RMA1',
    fakeOrders({ 'GET user/return/RMA1': { data: { ...record, returnOrderStatus } } }),
  );
  const parts = /Initiated|Received|Completed|Canceled|Return Tracking #|Prepare|Note:|Reason for/g;
  expect(pageText()?.match(parts)).toEqual(shown);
  expect(pageText()).toContain('BarsQty: 2$25.00');
});

test('the return that was looked at before is not shown while this one loads', async () => {
  const app = fakeOrders();
  app.store.dispatch(FETCH_RETURN_DETAILS.COMPLETED({ originalOrderNumber: '600' }));
  await open('RMA2', app);
  expect(pageText()).toBe('');
});

test.each([{ status: 503 }, { data: '' }])(
  'after the answer %j no refund is made up',
  async (answer) => {
    await open('RMA1', fakeOrders({ 'GET user/return/RMA1': answer }));
    expect(pageText()).toContain('RMA # RMA1');
    expect(pageText()).not.toContain('refund');
    expect(button('Try again')).toBeTruthy();
  },
);

test('opened without a number, the page is empty and asks for nothing', async () => {
  const { store, requests } = fakeOrders();
  renderScreens({ OrderReturn }, store);
  await pass();
  expect([pageText(), requests]).toEqual(['', []]);
});

test('a number can not change the path of the request', async () => {
  await open('../1', fakeOrders({ 'GET user/return/..%2F1': { data: record } }));
  expect(pageText()).toContain('Initiated');
});
