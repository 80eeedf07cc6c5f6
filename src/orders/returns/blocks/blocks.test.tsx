import { act, fireEvent, screen } from '@testing-library/react';
import { calculateDeadline } from '@/orders/returns/blocks/instructions/calculateDeadline';
import { returnAddress } from '@/orders/returns/blocks/instructions/returnAddress';
import {
  estimatedRefund,
  type Refund,
  recordedRefund,
  submittedRefund,
} from '@/orders/returns/blocks/refund/refunds';
import type { ReturnInitiation } from '@/orders/returns/flow/records';
import { printing } from '@/platform/printing/printing';
import { pageText } from '@/ui/renderedControls';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { FinanceBlock } from './FinanceBlock';
import { InformationBlock } from './InformationBlock';
import { OrderList } from './OrderList';
import { returnReasonPrint } from './returnReasonPrint';

const initiation: ReturnInitiation = {
  orderNumber: '700',
  orderLines: [],
  nonReturnableOrderLines: [],
  returnReasonCodes: [],
  showReturnShippingLabel: true,
  currency: 'USD',
};
const estimation = { subtotal: 50, total: 50, boxLessReturnLabelCost: 7, returnLabelCost: 9 };
const choices = { initiation, estimation, returnWithQRCode: true };

/** The rows of the block, each as one text. */
function rowsOf(refund: Refund) {
  renderWithProviders(<FinanceBlock refund={refund} />);
  return screen.getAllByTestId(/-amount$/).map((amount) => amount.parentElement?.textContent);
}

test.each([
  ['a QR code', {}, ['-$7.00'], '$43.00'],
  ['a printed label', { returnWithQRCode: false }, ['-$9.00'], '$41.00'],
  [
    'no label on offer',
    { initiation: { ...initiation, showReturnShippingLabel: false } },
    [],
    '$50.00',
  ],
  [
    'a label that the carrier did not give',
    { estimation: { ...estimation, returnLabelIntegrationCallFailed: true } },
    [],
    '$50.00',
  ],
  ['a label without a price', { estimation: { subtotal: 50, total: 50 } }, [], '$50.00'],
])('the estimate with %s', (_, change, label, total) => {
  expect(rowsOf(estimatedRefund({ ...choices, ...change }, 1))).toEqual([
    'Subtotal (1 item)$50.00',
    ...label.map((cost) => `Return Shipping Label${cost}`),
    `Total Estimated Refund${total}`,
  ]);
});

const placed = {
  returnAuthorizationNumber: 'RMA1',
  returnEntries: [{ qty: 2 }, { qty: 3 }],
  subtotal: 60,
  discount: -6,
  tax: 4.5,
  creditsAmount: 0,
  creditCardAmount: 51.5,
};

test('a submitted return counts its lines, and its total has the label taken off already', () => {
  expect(rowsOf(submittedRefund(placed, choices))).toEqual([
    'Subtotal (2 items)$60.00',
    'Rewards & Promotions-$6.00',
    'Tax$4.50',
    'Return Shipping Label-$7.00',
    'Total Estimated Refund$51.50',
  ]);
});

test('a return that is looked up counts its units, and can have every row', () => {
  const refund = recordedRefund({
    ...placed,
    currency: 'SG',
    currencyIso: 'SGD',
    deliveryCost: 10,
    creditsAmount: -5,
    rewards: 3,
    returnPrepaidLabel: { trackingNumber: 'KV1', customerPaidTotal: 7 },
  });
  expect(rowsOf(refund)).toEqual([
    'Subtotal (5 items)S$60.00',
    'Rewards & Promotions-S$6.00',
    'GSTS$4.50',
    'Return Shipping LabelS$7.00',
    'Delivery ChargeS$10.00',
    'Applied Bonapoints(sent back to your Coach)-S$5.00',
    'Total Estimated RefundS$51.50',
    'From these itemsS$3.00',
  ]);
});

test.each([
  ['visa', '4242', 'Visa **** **** **** 4242'],
  ['VISA', '****-****-**** 4242x', 'VISA **** **** **** 4242'],
  ['diners', undefined, 'Diners'],
])('the card %s %s', (cardTypeName, cardNumber, shown) => {
  renderWithProviders(
    <FinanceBlock refund={submittedRefund({ ...placed, cardTypeName, cardNumber }, choices)} />,
  );
  expect(screen.getByLabelText(/^Payment method last digits/).textContent).toBe(shown);
});

test('a line shows its total, or no price where that can not be told', () => {
  const items = [
    { seqNumber: 1, name: 'Bars', description: '<b>Lemon</b> bars', listPrice: 12.5, qty: 2 },
    { seqNumber: 2, name: 'Shaker', qty: 1 },
  ];
  renderWithProviders(
    <OrderList items={items} currencyIso="HKD" returnReason="Taste" returnMethod="BOX_LESS" />,
  );
  expect(pageText()).toBe(
    'Return ItemsLemon barsQty: 2HK$25.00ShakerQty: 1' +
      'Reason for returnTasteUPS return methodBoxless return with QR code',
  );
});

test.each([
  ['leavingProgram', 'Ending the KELVORA Program'],
  ['BUYERSREMORSE', "Didn't want this Auralis order"],
  ['OTHER', 'As displayed'],
  [undefined, 'As displayed'],
])('the reason %s', (code, reason) => {
  expect(returnReasonPrint(code, 'As displayed')).toBe(reason);
});

test.each([
  ['2024-01-31T10:00:00Z', 'March 1, 2024'],
  ['2023-03-01T10:00:00+0000', 'March 31, 2023'],
  ['2023-03-01T10:00:00', 'March 31, 2023'],
  ['soon', ''],
  [undefined, ''],
])('the deadline of a return placed %s', (placementDate, deadline) => {
  expect(calculateDeadline(placementDate)).toBe(deadline);
});

const shipTo = { address1: '100 Main St', city: 'Reno', stateProvince: 'NV', postalCode: '89501' };

test.each([
  [{ shipTo }, '100 Main St\nReno NV 89501'],
  [
    {
      warehouseName: 'Returns',
      shipTo: { ...shipTo, address2: 'Dock 4', districtCounty: 'Washoe' },
    },
    'Returns\nDock 4 100 Main St\nWashoe Reno NV 89501',
  ],
  [
    { warehouseName: 'Returns', shipTo: { ...shipTo, formattedAddress: 'Box 9\nReno' } },
    'Box 9\nReno',
  ],
  [{}, ''],
])('the address of %j', (record, address) => {
  expect(returnAddress(record)).toBe(address);
});

test.each([
  [{ qrCode: '/1.png', downloadUrl: '/1.pdf' }, 'Return QR Code'],
  [{ downloadUrl: '/1.pdf' }, 'Print return label'],
  [{}, 'RMA # RMA1'],
])('with %j the member is told "%s"', (returnPrepaidLabel, told) => {
  const record = { ...placed, returnPrepaidLabel };
  renderWithProviders(<InformationBlock status="APPROVAL_PENDING" qr label record={record} />);
  expect(pageText()?.match(/Return QR Code|Print return label|RMA # RMA1/)?.[0]).toBe(told);
});

test('a return label is asked for once, until the phone offers it for printing or fails', async () => {
  let fail = () => {};
  const outcome = new Promise<void>((_, reject) => {
    fail = () => reject(new Error('No connection'));
  });
  const print = jest.spyOn(printing, 'print').mockReturnValue(outcome);
  renderWithProviders(
    <InformationBlock
      status="APPROVAL_PENDING"
      label
      qr={false}
      record={{ ...placed, returnPrepaidLabel: { downloadUrl: '/1.pdf' } }}
    />,
  );
  const button = screen.getByRole('button', { name: 'Print return label' });
  fireEvent.click(button);
  expect(button.getAttribute('aria-disabled')).toBe('true');

  await act(async () => fail());
  expect(button.getAttribute('aria-disabled')).toBeNull();
  expect(print).toHaveBeenCalledTimes(1);
});
