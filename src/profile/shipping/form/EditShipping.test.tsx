/*
 * Leaves the edit form during a save, opens it again before the answer arrives, and checks the
 * street it starts with. A saved address has to show the new street, and a refused one the old
 * street, so the form must wait for the outcome.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { late } from '@/core/http/fakeServer';
import { GET_SHIPPING_ADDRESSES } from '@/profile/shipping/actions';
import { fakeShipping } from '@/profile/shipping/fakeShipping';
import type { ListedAddress } from '@/profile/shipping/records';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button } from '@/ui/renderedControls';
import { EditShipping } from './EditShipping';

fakeClock();

const address: ListedAddress = {
  addressId: 'a1',
  firstName: 'Ana',
  lastName: 'Lee',
  addressLine1: '1 Bay Rd',
  postalCode: '163012',
  phoneNumber: '65 6123 4567',
  phoneFormNumber: '6123 4567',
  phoneFormCountry: 'SG',
};
/**
 * Has the street that the test types, so the look-up agrees with the entered address.
 */
const confirmed = { AddressLine1: '9 Oak Rd', PostalCode: '163012', Locality: 'Singapore' };

test.each([
  { outcome: 'saved', answer: { data: {} }, street: '9 Oak Rd' },
  { outcome: 'refused', answer: { status: 400 }, street: '1 Bay Rd' },
])('a form left during a save that is $outcome begins anew with $street', async (row) => {
  jest.spyOn(console, 'error').mockImplementation();
  const { store } = fakeShipping({
    market: 'SG',
    answers: { 'PUT user/shippingAddress/a1': late(3000, row.answer) },
    lookUp: { data: { Records: [confirmed] } },
  });
  // Puts the address into the store, where the form looks for it by its identifier.
  store.dispatch(GET_SHIPPING_ADDRESSES.COMPLETED([address]));
  const navigation = renderScreens({ List: () => null, 'Edit Shipping': EditShipping }, store);
  // Passes the old address on each visit, so the new street can only come from the store.
  const open = () => act(() => navigation.navigate('Edit Shipping', { addressId: 'a1', address }));
  const street = () => screen.getByTestId<HTMLInputElement>('shipping-address1');

  open();
  fireEvent.change(street(), { target: { value: '9 Oak Rd' } });
  await press(button('Save changes'));
  act(() => navigation.goBack());
  // The answer takes three seconds and none have passed, so this visit begins while the save is
  // still running.
  open();
  await pass(3000);
  expect(street().value).toBe(row.street);
});
