import { act, screen } from '@testing-library/react';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { FETCH_CURRENT_USER, FETCH_PAYMENT_METHODS } from '@/app/member/profile/actions';
import { getPaymentMethods } from '@/app/member/profile/selectors';
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { USER_LOGOUT } from '@/core/store/listeners';
import { leaveApp } from '@/platform/appState/memberAway';
import { profileFeature } from '@/profile/feature';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { PaymentMethods } from './PaymentMethods';

fakeClock();

const card = (paymentId: string, creditCardType: string, isDefault = false) => ({
  paymentId,
  default: isDefault,
  creditCardType,
  lastfourDigits: '4242',
});
const [visa, master, amex] = [card('p1', 'Visa', true), card('p2', 'Master'), card('p3', 'Amex')];

const LIST = 'GET user/payments';
const DELETE_MASTER = 'DELETE /user/payments/p2';
const down = { status: 503 };

async function open(list: Answers[string] = { data: [visa, master, amex] }) {
  const answers: Answers = { [LIST]: list };
  const app = fakeMember({ sagas: profileFeature.listeners, answers });
  let view = renderWithProviders(<PaymentMethods />, app.store);
  await pass();
  return {
    ...app,
    answers,
    async leaveAndReturn() {
      view.unmount();
      view = renderWithProviders(<PaymentMethods />, app.store);
      await pass(100);
    },
  };
}

const shown = () => screen.queryAllByText(/ \*{4} /).map((line) => line.textContent.split(' ')[0]);
const pressFirst = (text: string) => press(screen.getAllByText(text)[0] as Element);

test.each([
  {
    given: { accountHolderName: 'A. Lee', expirationMonth: 8, expirationYear: '2027' },
    address: { addressLine2: 'Apt 4', stateProvince: 'TX', phoneNumber: '(212) 555-0123' },
    lines: [
      'A. Lee',
      'Exp 8/27',
      '1 Elm',
      'Apt 4',
      'Austin, TX, 787',
      'Phone number: +12125550123',
    ],
  },
  {
    given: { accountHolderName: null },
    address: { addressLine2: '', phoneNumber: '555-0123', country: 'CA' },
    lines: ['Ana Lee', '1 Elm', 'Austin, 787', 'Phone number: 5550123'],
  },
])('an only card reads $lines and offers nothing', async ({ given, address, lines }) => {
  const home = { addressLine1: '1 Elm', city: 'Austin', postalCode: '787', country: 'US' };
  const billingAddress = { firstName: 'Ana', lastName: 'Lee', ...home, ...address };
  await open({ data: [{ ...visa, ...given, billingAddress }] });

  const cardLine = screen.getByLabelText('Card info: Visa **** 4,2,4,2');
  expect(cardLine.parentElement?.parentElement?.textContent).toBe(
    `Visa **** 4242${lines.join('')}`,
  );
  expect(screen.queryByText('Default payment method')).toBeNull();
});

test('the store keeps of a card only what is shown, also through a reload of the account', async () => {
  const billingAddress = { city: 'Austin', email: 'ana@kelvora.example' };
  const { store } = await open({ data: [{ ...visa, number: '4242424242424242', billingAddress }] });
  act(() => void store.dispatch(FETCH_CURRENT_USER.COMPLETED(ana)));
  expect(getPaymentMethods(store.getState())).toEqual([
    { ...visa, billingAddress: { city: 'Austin' } },
  ]);
});

test('a failed first load can be tried again; a failed reload leaves the cards', async () => {
  const { answers, leaveAndReturn } = await open(down);
  answers[LIST] = { data: [visa, master] };
  await press(screen.getByText('Try again'));
  answers[LIST] = down;
  await leaveAndReturn();
  expect(shown()).toEqual(['Visa', 'Master']);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

const changed = { data: [card('p1', 'Visa'), card('p2', 'Master', true)] };

test.each([
  { server: 'accepts', answer: { data: {} }, list: changed, isConfirmed: true },
  { server: 'accepts and is gone', answer: { data: {} }, list: down, isConfirmed: true },
  { server: 'obeys and no answer arrives', answer: down, list: changed, isConfirmed: false },
])('a new default card shows when the server $server', async ({ answer, list, isConfirmed }) => {
  const { answers, requests } = await open({ data: [visa, master] });
  answers['PUT user/payments/p2/default'] = answer;
  answers[LIST] = list;
  await pressFirst('Set as default');

  expect(requests[1]).toMatchObject({ method: 'PUT', body: { market: 'US' } });
  expect(screen.getByTestId('payment-methods-list').textContent).toMatch(/Delete.*Master.*Default/);
  expect(screen.queryByRole('button', { name: 'Close' }) !== null).toBe(isConfirmed);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a card is made the default while the list is still loading, once for two presses', async () => {
  const { answers, sent, leaveAndReturn } = await open({ data: [visa, master] });
  const never = () => new Promise<never>(() => {});
  Object.assign(answers, { [LIST]: never, 'PUT user/payments/p2/default': never });
  await leaveAndReturn();
  await pressFirst('Set as default');
  await pressFirst('Set as default');
  expect(sent()).toEqual([LIST, LIST, 'PUT user/payments/p2/default']);
});

test('of two new defaults the last one holds, also when the first is slow', async () => {
  let chosen = 'p1';
  const choose = (id: string, ms: number) => async () => {
    await late(ms, {});
    chosen = id;
    return {};
  };
  const { answers, leaveAndReturn } = await open();
  Object.assign(answers, {
    [LIST]: () => ({
      data: [visa, master, amex].map((each) => ({ ...each, default: each?.paymentId === chosen })),
    }),
    'PUT user/payments/p2/default': choose('p2', 3000),
    'PUT user/payments/p3/default': choose('p3', 0),
  });
  await pressFirst('Set as default');
  await leaveAndReturn();
  await press(screen.getAllByText('Set as default')[1] as Element);
  await pass(3000);
  expect(chosen).toBe('p3');
});

test('undo brings the card back to its place, keeps a newer default, and sends nothing', async () => {
  const { answers, sent, store } = await open();
  await pressFirst('Delete');
  answers[LIST] = { data: [card('p1', 'Visa'), master, card('p3', 'Amex', true)] };
  await pressFirst('Set as default');
  expect(shown()).toEqual(['Visa', 'Amex']);

  await press(screen.getByText('Undo'));
  await pass(5000);
  expect(shown()).toEqual(['Visa', 'Master', 'Amex']);
  expect(getPaymentMethods(store.getState())?.[2]?.default).toBe(true);
  expect(sent()).not.toContain(DELETE_MASTER);
});

test('a deletion goes ahead, alone, when the member leaves and returns', async () => {
  const { sent, leaveAndReturn } = await open();
  await pressFirst('Delete');
  await leaveAndReturn();
  await pressFirst('Delete');
  expect(shown()).toEqual(['Visa', 'Amex']);
  expect(sent()).toEqual([LIST, LIST]);

  await pass(10_000);
  expect(shown()).toEqual(['Visa', 'Amex']);
  expect(sent()).toEqual([LIST, LIST, DELETE_MASTER]);
});

test('a deletion is sent at once when the member leaves the app, which the phone may then end', async () => {
  const { sent } = await open();
  await pressFirst('Delete');
  leaveApp();
  await pass(600);
  expect(sent()).toEqual([LIST, DELETE_MASTER]);
  expect(screen.queryByText('Undo')).toBeNull();
});

test.each([
  { answer: down, reload: { data: [visa, master, amex] }, left: ['Visa', 'Master', 'Amex'] },
  { answer: down, reload: { data: [visa, amex] }, left: ['Visa', 'Amex'] },
  { answer: down, reload: down, left: ['Visa', 'Master', 'Amex'] },
  { answer: { status: 404 }, reload: down, left: ['Visa', 'Amex'] },
  { answer: { status: 204 }, reload: { data: [visa] }, left: ['Visa'] },
])('a deletion answered $answer and its reload leave $left', async ({ answer, reload, left }) => {
  const { answers } = await open();
  Object.assign(answers, { [DELETE_MASTER]: answer, [LIST]: reload });
  await pressFirst('Delete');
  await pass(5000);
  expect(shown()).toEqual(left);
});

test('a load that began before the deletion and ends after it does not bring the card back', async () => {
  const { answers, leaveAndReturn } = await open();
  await pressFirst('Delete');
  answers[LIST] = late(8000, { data: [visa, master, amex] });
  await leaveAndReturn();
  answers[LIST] = { data: [visa, amex] };
  await pass(10_000);
  expect(shown()).toEqual(['Visa', 'Amex']);
});

test('a load that overtakes the deletion is not the last word', async () => {
  const { answers, store } = await open();
  answers[DELETE_MASTER] = async () => {
    store.dispatch(FETCH_PAYMENT_METHODS.COMPLETED([visa, master, amex]));
    answers[LIST] = { data: [visa, amex] };
    return { data: { success: true } };
  };
  await pressFirst('Delete');
  await pass(5000);
  expect(shown()).toEqual(['Visa', 'Amex']);
});

test("a deletion that waits as a session ends never takes the next member's token", async () => {
  const { store, sent } = await open();
  await pressFirst('Delete');
  act(() => void store.dispatch({ type: USER_LOGOUT }));
  await pass(5000);
  expect(sent()).toEqual([LIST]);
});
