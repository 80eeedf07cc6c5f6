/*
 * Runs the list screen against a fake server and a fake clock, and checks the streets on screen
 * and the requests sent. `openList` renders the screen with a store of its own and returns the
 * `answers` object, which the tests change later to decide what the next request gets. Time moves
 * through `pass` and `press`, which is how the tests get at slow answers and at the five seconds
 * before a deletion is sent.
 */
import { act, screen } from '@testing-library/react';
import { type FakeResponse, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { USER_LOGOUT } from '@/core/store/listeners';
import { Logger } from '@/core/telemetry/Logger';
import { announcements } from '@/platform/announcements/announcements';
import { DELETE_SHIPPING_ADDRESS } from '@/profile/shipping/actions';
import { fakeShipping } from '@/profile/shipping/fakeShipping';
import { getShippingAddresses } from '@/profile/shipping/selectors';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button } from '@/ui/renderedControls';
import { ShippingAddresses } from './ShippingAddresses';

fakeClock();
beforeEach(() => {
  // Keeps the log calls of the failing requests out of the test output.
  jest.spyOn(Logger, 'log').mockImplementation(() => {});
});

/**
 * Method and path form the key of an answer, and `sent` lists requests in the same form.
 */
const LIST = 'GET user/shippingAddress';
const DELETION = 'DELETE user/shippingAddress/elm';

/**
 * The default comes second here, so a test can tell that the list was sorted. Elm St is the one in
 * Alabama, and Oak St has a number as its id, which the store must turn into text.
 */
const elm = { addressId: 'elm', addressLine1: 'Elm St', stateProvince: 'AL' };
const main = { addressId: 'main', addressLine1: 'Main St', default: true };
const oak = { addressId: 7, addressLine1: 'Oak St', phoneNumber: '201-555-0123' };

/**
 * Matches texts that end in " St", in the order on screen, so it checks content and order at once.
 */
const streets = () => screen.queryAllByText(/ St$/).map(({ textContent }) => textContent);
const defaultLinks = () => screen.queryAllByRole('button', { name: 'Set as default' });

/**
 * Waits for the first load to settle, so a test begins with either the cards or the failure page.
 */
async function openList(first: FakeResponse = { data: [elm, main, oak] }) {
  const answers: Answers = { [LIST]: first };
  const app = fakeShipping({ answers });
  const navigation = renderScreens({ Shipping: ShippingAddresses, Form: () => null }, app.store);
  await pass();
  const openForm = () => act(() => navigation.navigate('Form'));
  return {
    ...app,
    answers,
    navigation,
    openForm,
    // Leaves out the GET requests, so reloads of the list don't count as changes.
    writes: () => app.sent().filter((request) => !request.startsWith('GET')),
    // Opens the other screen first, as a deletion starts from the form. Two presses stand for a
    // double tap on the delete button.
    async deleteElm({ presses = 1 } = {}) {
      openForm();
      for (let count = 0; count < presses; count += 1) {
        act(() => void app.store.dispatch(DELETE_SHIPPING_ADDRESS.TRIGGER('elm')));
      }
      await pass(100);
    },
  };
}

describe('the list', () => {
  test('begins with the default, and holds each phone number in the forms that others need', async () => {
    const { store } = await openList();
    expect(streets()).toEqual(['Main St', 'Elm St', 'Oak St']);
    // Three addresses, one of them the default, leave two buttons.
    expect(defaultLinks()).toHaveLength(2);
    // Elm St is in Alabama but listed second, so there is no tax notice.
    expect(screen.queryByText(/Alabama/)).toBeNull();
    // Index 2 is Oak St: 7 became '7', and the phone number is kept both with and without its
    // prefix 1.
    expect(getShippingAddresses(store.getState())?.[2]).toMatchObject({
      addressId: '7',
      phoneNumber: '1 (201) 555-0123',
      phoneFormNumber: '(201) 555-0123',
      phoneFormCountry: 'US',
    });
  });

  test('of one address in Alabama has the tax notice, and no word of a default', async () => {
    await openList({ data: [{ ...elm, default: true }] });
    expect(screen.queryByText(/Alabama taxable/)).not.toBeNull();
    expect(screen.queryByText('Default shipping address')).toBeNull();
  });

  test('that did not load says so without a banner, and can be tried again', async () => {
    const { answers, banners } = await openList({ status: 503 });
    // Set after the failed load, so it is the retry that receives it.
    answers[LIST] = { data: [main] };
    await press(button('Try again'));
    expect([streets(), banners]).toEqual([['Main St'], []]);
  });
});

test('a new default is confirmed, listed first and announced', async () => {
  const announce = jest.spyOn(announcements, 'announce');
  const { answers, requests } = await openList({ data: [main, elm] });
  answers[LIST] = {
    data: [
      { ...main, default: false },
      { ...elm, default: true },
    ],
  };
  await press(button('Set as default'));
  // Request 0 was the first load, so request 1 is the change of the default.
  expect(requests[1]).toMatchObject({
    path: 'user/shippingAddress/elm/default',
    body: { market: 'US' },
  });
  expect(streets()).toEqual(['Elm St', 'Main St']);
  expect(announce).toHaveBeenCalledWith('Success! Your default address is updated');
});

test('a new default shows although the list fails to load again', async () => {
  const { answers } = await openList({ data: [main, elm] });
  // The reload can't help here, so the new order must come from the change itself.
  answers[LIST] = 'no connection';
  await press(button('Set as default'));
  expect(streets()).toEqual(['Elm St', 'Main St']);
});

test('a new default shows although its answer was lost', async () => {
  const { answers } = await openList({ data: [main, elm] });
  // The reverse case: the change seems to fail, but the server did make it, and the reload brings
  // it in.
  answers['PUT user/shippingAddress/elm/default'] = 'no connection';
  answers[LIST] = {
    data: [
      { ...main, default: false },
      { ...elm, default: true },
    ],
  };
  await press(button('Set as default'));
  expect(streets()).toEqual(['Elm St', 'Main St']);
});

test('of two new defaults the last one holds, also when the first is slow', async () => {
  let chosen = 'main';
  // Records the id only once the delay is over. If both changes ran side by side, '7' would be
  // recorded first and 'elm' would replace it after 3000 ms, so the test passes only if the last
  // choice is also the last to take effect.
  const choose = (id: string, ms: number) => async () => {
    await late(ms, {});
    chosen = id;
    return {};
  };
  const { answers, navigation, openForm } = await openList();
  answers['PUT user/shippingAddress/elm/default'] = choose('elm', 3000);
  answers['PUT user/shippingAddress/7/default'] = choose('7', 0);
  // The first button belongs to Elm St, whose answer takes three seconds. Leaving and returning
  // reloads the list in the meantime.
  await press(defaultLinks()[0] as Element);
  openForm();
  act(() => navigation.goBack());
  await pass();
  await press(defaultLinks()[1] as Element);
  await pass(3000);
  expect(chosen).toBe('7');
});

test('a slow reload after a new default gives way to a newer one', async () => {
  const { answers, navigation, openForm } = await openList({ data: [main, elm] });
  // This slow answer has the old street name. It is due after the newer one with Elm Hill St, and
  // must not overwrite it.
  answers[LIST] = late(3000, { data: [main, elm] });
  await press(button('Set as default'));
  openForm();
  answers[LIST] = { data: [main, { ...elm, addressLine1: 'Elm Hill St' }] };
  act(() => navigation.goBack());
  await pass(3000);
  expect(streets()).toEqual(['Main St', 'Elm Hill St']);
});

describe('a deleted address', () => {
  test.each([
    { server: 'deletes it', answer: { data: {} }, left: ['Main St', 'Oak St'] },
    { server: 'has lost it already', answer: { status: 404 }, left: ['Main St', 'Oak St'] },
    { server: 'is down', answer: { status: 503 }, left: ['Main St', 'Elm St', 'Oak St'] },
  ])('goes at once, and is sent five seconds later to a server that $server', async (row) => {
    const { answers, deleteElm, writes } = await openList();
    // The reload fails in each row, so what is left depends on the answer to the deletion alone: a
    // 404 counts as deleted, a 503 brings the card back.
    Object.assign(answers, { [DELETION]: row.answer, [LIST]: { status: 503 } });
    await deleteElm();
    // One millisecond short of five seconds the card is gone but nothing has been sent; the next
    // ten milliseconds bring the request.
    await pass(4999);
    expect([streets(), writes()]).toEqual([['Main St', 'Oak St'], []]);
    await pass(10);
    expect([streets(), writes()]).toEqual([row.left, [DELETION]]);
  });

  test('comes back to its place with Undo, also after a double press, and stays', async () => {
    const { deleteElm, writes, openForm, navigation } = await openList();
    await deleteElm({ presses: 2 });
    await press(button('Undo Address deleted'));
    // Goes past the five seconds, to show that Undo has cancelled the request and not just
    // restored the card.
    await pass(6000);
    openForm();
    act(() => navigation.goBack());
    await pass();
    expect([streets(), writes()]).toEqual([['Main St', 'Elm St', 'Oak St'], []]);
  });

  test('stays away after a return to the list, and in the end even if the reload fails', async () => {
    const { answers, deleteElm, openForm, navigation } = await openList();
    await deleteElm();
    openForm();
    // The server still lists Elm St at this point, so the reload on return must not bring it back.
    act(() => navigation.goBack());
    await pass();
    expect(screen.queryByRole('button', { name: /Undo/ })).toBeNull();
    expect(streets()).toEqual(['Main St', 'Oak St']);
    // The deletion goes through but the list can't be loaded again, so the card has to stay away
    // without a fresh list.
    answers[LIST] = { status: 503 };
    await pass(5000);
    expect(streets()).toEqual(['Main St', 'Oak St']);
  });

  test.each([
    { isUndone: true, isAnswered: true },
    { isUndone: true, isAnswered: false },
    { isUndone: false, isAnswered: true },
  ])('holds up a new default only until it is settled: %o', async ({ isUndone, isAnswered }) => {
    const { answers, deleteElm } = await openList();
    if (!isAnswered) answers['PUT user/shippingAddress/7/default'] = 'no connection';
    await deleteElm();
    // Elm St is missing from this answer in every row, also after Undo, so the same two streets
    // are expected each time.
    answers[LIST] = {
      data: [
        { ...main, default: false },
        { ...oak, default: true },
      ],
    };
    await press(button('Set as default'));
    if (isUndone) await press(button(/Undo/));
    await pass(5000);
    expect(streets()).toEqual(['Oak St', 'Main St']);
    // The remaining button is the one of Main St, and it must be enabled again once all is
    // settled.
    expect(button('Set as default').getAttribute('aria-disabled')).toBeNull();
  });

  test('leaves nothing to the next member', async () => {
    const { answers, deleteElm, store, writes } = await openList();
    // A deletion sent after the logout would show up in `writes`, whatever its answer.
    answers[DELETION] = { status: 401 };
    await deleteElm();
    // Comes before the five seconds are over, so the waiting deletion must be dropped along with
    // the list.
    act(() => void store.dispatch({ type: USER_LOGOUT }));
    await pass(6000);
    expect([getShippingAddresses(store.getState()), writes()]).toEqual([undefined, []]);
  });
});
