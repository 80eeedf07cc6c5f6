/*
 * Walks a member through the missing-package report, from the choice of a problem to its result,
 * against a fake server and a fake clock. `openPhoneStep` fills the store, opens the sheet over
 * order 70 and presses on to the step that asks for a phone number. All but one of the tests go on
 * from there, and between them they check the open route, the banners and the requests sent. The
 * last group turns the QA switch on, so that the phone and refund steps open as screens above the
 * sheet.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import type { FakeResponse } from '@/core/http/fakeServer';
import { late } from '@/core/http/fakeServer';
import { RELOAD, renderOrderSheet, stepButton } from '@/orders/details/sheets/renderOrderSheet';
import { fakeOrders } from '@/orders/fakeOrders';
import { announcements } from '@/platform/announcements/announcements';
import { GET_SHIPPING_ADDRESSES } from '@/profile/shipping/actions';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { field, type } from '@/ui/renderedControls';
import { SET_MISSING_PACKAGE_DETAILS } from './actions';
import { QAPhoneNumber } from './PhoneNumber';
import { QARefundRequest } from './RefundRequest';
import { ReportProblemScreen } from './ReportProblemScreen';

const { orderDetails, tabs } = structuredScreens.main;
const CASE = 'POST user/order/70/case/missingOrder';
const CONFIRM = 'Confirm and Submit claim';
const NOT_VALID = 'Must be a valid phone number';
const accepted: FakeResponse = { data: { success: true } };
/**
 * Stands in the store before the sheet opens. The saga merges it into the claim, so the same
 * fields must turn up in the request body.
 */
const missing = { packageId: 'PK-2', numberOfPackages: 3, packageIndex: 2 };
const atHome = { phoneFormNumber: '(212) 555-0123', phoneFormCountry: 'US' };

// Holds for the whole file: a delayed answer, or the timer that uncovers the sheet, gets its turn
// when a test lets time pass.
fakeClock();

const sheet = {
  name: orderDetails.reportProblem,
  component: ReportProblemScreen,
  qaScreens: {
    [tabs.qaAutomation.phoneNumber]: QAPhoneNumber,
    [tabs.qaAutomation.refundRequest]: QARefundRequest,
  },
};

interface Setting {
  answer?: FakeResponse | Promise<FakeResponse>;
  phone?: { phoneFormNumber: string | null; phoneFormCountry: string | null };
}

/**
 * The member has two addresses, and only the second is the default one. A form that simply took
 * the first would offer (415) 555-0162 and fail the tests that look at the field.
 */
async function openPhoneStep({ answer = accepted, phone = atHome }: Setting = {}) {
  const app = fakeOrders({ [CASE]: answer });
  app.store.dispatch(SET_MISSING_PACKAGE_DETAILS.COMPLETED(missing));
  app.store.dispatch(
    GET_SHIPPING_ADDRESSES.COMPLETED([
      { addressId: 'a1', phoneFormNumber: '(415) 555-0162', phoneFormCountry: 'US' },
      { addressId: 'a2', default: true, ...phone },
    ]),
  );
  const { shown } = await renderOrderSheet(sheet, app.store);
  await press(screen.getByRole('radio', { name: 'I haven’t received my package' }));
  for (const name of ['Continue', 'Yes, that’s right', 'Still no package']) {
    await press(stepButton(name));
  }
  return { ...app, shown };
}

// The body of an accepted answer doesn't matter: `fileCase` looks only at `error`. The 409 leads
// to the error step, and it alone also raises a banner.
test.each([
  { server: 'accepts it', answer: accepted, step: 'Replacement State' },
  { server: 'accepts it without a word', answer: { data: '' }, step: 'Replacement State' },
  { server: 'refuses it', answer: { status: 409 }, step: 'Report Problem Error', isTold: true },
])('a claim when the server $server', async ({ answer, step, isTold = false }) => {
  const app = await openPhoneStep({ answer });
  await press(stepButton(CONFIRM));
  await pass();
  expect(app.shown()).toBe(step);
  expect(app.banners.length > 0).toBe(isTold);

  await press(stepButton('Close'));
  expect(app.shown()).toBe(orderDetails.main);
  // The reload is expected after the refusal too, because the error step marks the case as sent.
  // It comes second, since closing the sheet triggers it.
  expect(app.sent()).toEqual([CASE, RELOAD]);
});

test('who asks for a refund is promised no replacement', async () => {
  await openPhoneStep();
  await press(stepButton('Request a refund'));
  // The previous step stays rendered beneath.
  const requests = screen
    .getAllByText(/you want UPS to call/)
    .map(({ textContent }) => textContent);
  // The texts come in the order of the steps: first the phone step with its sentence about a
  // replacement claim, then the refund step, whose text must end before that sentence.
  expect(requests).toEqual([
    expect.stringMatching(/missing package\. In the meantime, .* replacement claim\.$/),
    expect.stringMatching(/missing package\.$/),
  ]);
});

test('only a number that can be called may be confirmed', async () => {
  const spoken = jest.spyOn(announcements, 'announceAlert');
  await openPhoneStep();
  // Nine digits are too few. An eleventh digit is dropped, so the number stays valid. 0465550188
  // has ten digits and still fails, in the validator. An emptied field is an error, unlike one
  // that was never touched.
  for (const [typed, shown, isValid] of [
    ['646555018', '646555018', false],
    ['6465550188', '(646) 555-0188', true],
    ['(646) 555-01889', '(646) 555-0188', true],
    ['0465550188', '0465550188', false],
    ['', '', false],
  ] as const) {
    type(typed);
    expect({
      shown: field().value,
      hasError: screen.queryByText(NOT_VALID) !== null,
      isDisabled: stepButton(CONFIRM).getAttribute('aria-disabled') === 'true',
    }).toEqual({ shown, hasError: !isValid, isDisabled: !isValid });
  }
  // Announced once each time that the error appears, not at each key press.
  expect(spoken.mock.calls).toEqual([[NOT_VALID], [NOT_VALID]]);
});

test('a number in Puerto Rico is one of the United States, and is offered too', async () => {
  const phone = { phoneFormNumber: '(787) 555-0123', phoneFormCountry: 'PR' };
  const app = await openPhoneStep({ phone });
  expect(field().value).toBe(phone.phoneFormNumber);
  await press(stepButton(CONFIRM));
  // The initial number goes out as the address book has it, with the calling code in front: +1
  // (787) 555-0123.
  expect(app.requests[0]?.body).toMatchObject({ phoneNumber: `+1 ${phone.phoneFormNumber}` });
});

// A missing country counts as the United States, but there is no number to offer. The numbers from
// CA and SG are left out because of their country.
test.each([
  { phoneFormNumber: null, phoneFormCountry: null },
  { phoneFormNumber: '(416) 555-0123', phoneFormCountry: 'CA' },
  { phoneFormNumber: '8123 4567', phoneFormCountry: 'SG' },
])('with the phone $phoneFormNumber no claim leaves before a number is typed', async (phone) => {
  const app = await openPhoneStep({ phone });
  expect(field().value).toBe('');
  expect(screen.queryByText(NOT_VALID)).toBeNull();
  await press(stepButton(CONFIRM));
  await press(stepButton('Request a refund'));
  await press(stepButton('Submit refund request'));
  // Neither the phone step nor the refund step may send without a number. Both presses lead back
  // to the empty field instead.
  expect(app.sent()).toEqual([]);
  expect(document.activeElement).toBe(field());

  type('6465550188');
  await press(stepButton('Get a replacement'));
  expect(app.shown()).toBe('Replacement State');
  // The order number is not part of the body: the saga splits it off and hands it to the service
  // separately.
  expect(app.requests[0]?.body).toEqual({
    phoneNumber: '+1 (646) 555-0188',
    refundRequested: false,
    ...missing,
    source: 'KELVORA_APP',
  });
});

test('the problem pressed right before Continue counts, although a busy phone has not drawn it', async () => {
  const { store } = fakeOrders();
  const { shown } = await renderOrderSheet(sheet, store);
  await press(screen.getByRole('radio', { name: 'I haven’t received my package' }));
  // The shared `act` holds back rendering until both clicks are over, so Continue runs with the
  // handlers from before the choice was drawn.
  act(() => {
    fireEvent.click(screen.getByRole('radio', { name: 'Other' }));
    fireEvent.click(stepButton('Continue'));
  });
  await pass();
  expect(shown()).toBe('Other Problem');
});

describe('in a build for automation', () => {
  beforeEach(() => {
    fakeBuildSettings({ QA_AUTOMATION_BUILD: 'TRUE' });
  });

  test('closing the phone screen leaves no sheet and sends nothing', async () => {
    const app = await openPhoneStep();
    expect(app.shown()).toBe('QA Phone Number');
    // `\s` also matches a no-break space between the # and the number.
    expect(screen.getByRole('heading', { name: /^Report problem for order #\s70$/ })).toBeTruthy();
    await press(stepButton('Close'));
    expect(app.shown()).toBe(orderDetails.main);
    expect(app.sent()).toEqual([]);
  });

  test('a slow claim goes out once, and ends in the sheet', async () => {
    const app = await openPhoneStep({ answer: late(20_000, accepted) });
    await press(stepButton('Request a refund'));
    expect(app.shown()).toBe('QA Refund Request');
    await press(stepButton('Submit refund request'));
    // The first claim is still waiting for its answer. This press must neither send another one
    // nor turn the refund into a replacement.
    await press(stepButton('Get a replacement'));
    await pass(20_000);
    expect(app.shown()).toBe('Refund State');

    await press(stepButton('Done'));
    expect(app.shown()).toBe(orderDetails.main);
    expect(app.sent()).toEqual([CASE, RELOAD]);
  });
});
