/*
 * Drives the form through its rendered controls, with a fake member store behind it, and checks
 * what is shown and what reaches `onDone`. `open` builds a new store and form for each case and
 * returns the mock; `type` and `save` then act on the fields. The cases cover required fields and
 * normalising by market, districts that arrive late or not at all, changes to a stored address,
 * and the locked state during a save.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { fakeMember } from '@/app/member/fakeMember';
import type { FakeResponse } from '@/core/http/fakeServer';
import { districtReducer } from '@/profile/shipping/districts/reducer';
import type { ListedAddress } from '@/profile/shipping/records';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { ShippingForm } from './ShippingForm';

/**
 * Fits more than one market: it has a district and a phone number of Hong Kong, and a postal code
 * of six digits. In a Singapore form, its number is therefore one from abroad.
 */
const stored: ListedAddress = {
  addressId: 'a2',
  firstName: 'Yan',
  lastName: 'Wong',
  addressLine1: '88 Hennessy Road',
  districtCounty: 'Wan Chai',
  postalCode: '163012',
  phoneNumber: '852 6123 4567',
  phoneFormNumber: '6123 4567',
  phoneFormCountry: 'HK',
};

const districts = { data: [{ code: 'WC', name: 'Wan Chai' }] };

/**
 * `props` is spread last and can override the defaults. `answer` only matters in Hong Kong, the
 * one market whose form asks for districts.
 */
function open(
  props: Partial<ComponentProps<typeof ShippingForm>>,
  answer: FakeResponse = districts,
) {
  const { store } = fakeMember({
    slices: { district: districtReducer },
    answers: { 'GET districts': answer },
  });
  const onDone = jest.fn();
  renderWithProviders(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ShippingForm isLoading={false} onDone={onDone} {...props} />
    </SafeAreaInsetsContext>,
    store,
  );
  return onDone;
}

const field = (id: string) => screen.getByTestId<HTMLInputElement>(`shipping-${id}`);
/**
 * Replaces the whole value in one change; it doesn't add to what is there.
 */
const type = (id: string, value: string) => fireEvent.change(field(id), { target: { value } });
/**
 * Null while saving isn't offered. `save` finds the text instead of the role, so it doesn't depend
 * on this.
 */
const saveButton = () => screen.queryByRole('button', { name: 'Save changes' });
const save = () => fireEvent.click(screen.getByText('Save changes'));

test('a new address can be saved only while something is typed, and an incomplete one is not', () => {
  const onDone = open({ market: 'US' });
  // Ticking the box alone isn't enough to make a new address savable.
  fireEvent.click(screen.getByRole('checkbox'));
  expect(saveButton()).toBeNull();

  type('client-name', 'A');
  save();
  expect(screen.getAllByText('Choose State')).not.toHaveLength(0);
  // The first name is filled in, so the focus goes to the next required field that is empty.
  expect(document.activeElement).toBe(field('client-second-name'));
  expect(onDone).not.toHaveBeenCalled();

  type('client-name', '');
  expect(saveButton()).toBeNull();
});

// The messages are compared in the order of the fields. City is asked for only in the US, and the
// second address line nowhere, as it is optional. In Hong Kong, a district is required even though
// the list hasn't arrived.
test.each([
  { market: 'US', place: ['City is required', 'Choose State', 'ZIP Code is required'] },
  { market: 'SG', place: ['ZIP Code is required'] },
  { market: 'HK', place: ['Choose district'] },
])('a new address in $market also says "$place"', ({ market, place }) => {
  const onDone = open({ market }, 'no answer');
  type('client-name', 'A');
  save();
  const said = screen.getAllByText(/ is required$|^Choose /);
  // Leaves out texts inside live regions, so that only the messages in the form itself are
  // compared.
  const shown = said.filter((text) => !text.closest('[aria-live]'));
  expect(shown.map(({ textContent }) => textContent)).toEqual([
    'Last name is required',
    'Address line 1 is required',
    ...place,
    'Phone number is required',
  ]);
  expect(onDone).not.toHaveBeenCalled();
});

// A US code gets a hyphen after five digits, so `7870112` becomes `78701-12`. A Singapore code
// loses the letter and the space and stops at six digits. A US number loses its country code and
// punctuation.
test.each([
  { market: 'US', id: 'zip', typed: '7870112', kept: '78701-12' },
  { market: 'SG', id: 'zip', typed: 'S 2380012', kept: '238001' },
  { market: 'US', id: 'phone', typed: '+1 (212) 555-0123', kept: '2125550123' },
  { market: 'SG', id: 'phone', typed: '6512 3456', kept: '65123456' },
])('in $market "$typed" is kept as $kept', ({ market, id, typed, kept }) => {
  open({ market });
  type(id, typed);
  expect(field(id).value).toBe(kept);
});

test('an address in Hong Kong has its district once the list arrives, and keeps what was typed', async () => {
  const onDone = open({ market: 'HK', address: stored });
  // Nothing has been changed yet, so there is nothing to save.
  expect(saveButton()).toBeNull();
  type('client-name', 'Yan Ting');
  // The name was typed before the list came, so its arrival must not reset the form.
  await screen.findByText('WC');

  // The closed dropdown shows the code and the open one the names. The placeholder is in the
  // store's list but isn't offered as a choice.
  fireEvent.click(screen.getByRole('button', { name: 'District, WC' }));
  expect(screen.getByText('Wan Chai')).toBeTruthy();
  expect(screen.queryByText('Select Your District')).toBeNull();

  save();
  // The stored postal code is absent from the values, because the Hong Kong form has no field for
  // it.
  expect(onDone).toHaveBeenCalledWith({
    firstName: 'Yan Ting',
    lastName: 'Wong',
    addressLine1: '88 Hennessy Road',
    addressLine2: '',
    district: { code: 'WC', name: 'Wan Chai' },
    country: 'Hong Kong',
    phonePrefix: expect.objectContaining({ phonePrefix: '+852' }),
    phoneNumber: '6123 4567',
    default: false,
  });
});

// Both rows type the same `Flat B` under the same first line. It is saved only where the address
// had a second line before, so what counts is adding one, not changing it.
test.each([
  { addressLine2: '', saves: 0 },
  { addressLine2: 'Flat A', saves: 1 },
])('a second line under a short first one in place of "$addressLine2"', ({ saves, ...line }) => {
  const onDone = open({ market: 'SG', address: { ...stored, ...line } });
  type('address2', 'Flat B');
  save();
  expect(onDone).toHaveBeenCalledTimes(saves);
});

describe('on a line that has gone dead', () => {
  fakeClock();

  test('the districts can be asked for again', async () => {
    open({ market: 'HK' }, 'no answer');
    // The request for the districts times out after 30 seconds, which turns the silence into a
    // failure with a way to retry.
    await pass(30_000);
    expect(screen.queryByText('Try again')).not.toBeNull();
  });
});

test('the default address stays the default, and a number from abroad keeps its country', () => {
  const onDone = open({ market: 'SG', address: { ...stored, default: true } });
  // The default address can't be deleted from its form.
  expect(screen.queryByText('Delete address')).toBeNull();
  // The name ends as it began, and the save goes through all the same.
  type('client-name', 'Ya');
  type('client-name', 'Yan');
  save();
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(onDone.mock.calls[0][0]).toMatchObject({
    default: undefined,
    phonePrefix: { phonePrefix: '+852' },
  });
});

// Choosing another prefix is enough of a change to save, without typing anything. Matching the
// whole list of calls also proves that there was just one.
test('an address can be saved once another country is chosen for its phone number', () => {
  const onDone = open({ market: 'SG', address: stored });
  fireEvent.click(screen.getByTestId('shipping-phone-prefix'));
  fireEvent.click(screen.getByText('+65'));
  save();
  expect(onDone.mock.calls).toMatchObject([[{ phonePrefix: { phonePrefix: '+65' } }]]);
});

test('what is chosen right before the save counts, although a busy phone has not drawn it', () => {
  const onDone = open({ market: 'SG', address: stored });
  // Makes the address savable first, so that the save button already works when the next clicks
  // come.
  type('client-name', 'Ya');
  fireEvent.click(screen.getByTestId('shipping-phone-prefix'));
  // Inside one `act`, React holds back its rendering until the end. The click on save therefore
  // meets the form as it was drawn before both choices, and passes only if the values aren't taken
  // from that last drawing.
  act(() => {
    fireEvent.click(screen.getByText('+65'));
    fireEvent.click(screen.getByRole('checkbox'));
    save();
  });
  expect(onDone.mock.calls).toMatchObject([
    [{ phonePrefix: { phonePrefix: '+65' }, default: true }],
  ]);
});

test('nothing can be changed or pressed during a save', () => {
  open({ market: 'US', address: stored, isLoading: true });
  // Locked inputs are read-only, while buttons and the checkbox are marked with `aria-disabled`,
  // so the two groups are checked differently.
  const isOpen = (input: HTMLInputElement) => !input.readOnly;
  expect(screen.getAllByRole<HTMLInputElement>('textbox').filter(isOpen)).toEqual([]);
  for (const control of [...screen.getAllByRole('button'), screen.getByRole('checkbox')]) {
    expect(control.getAttribute('aria-disabled')).toBe('true');
  }
});
