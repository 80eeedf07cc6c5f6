/*
 * Renders the same address with different props, changed fields and lists of states, and compares
 * the text of the printed lines with the expected ones. The whole array is compared, so an extra,
 * missing or misplaced line fails a case too.
 */
import { mockStates, setRemoteConfigStates } from '@/core/configuration/states';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { AddressDetails } from './AddressDetails';

const address = {
  firstName: 'Ana',
  lastName: 'Lee',
  addressLine1: '1 Bay Rd',
  city: 'Town',
  districtCounty: 'Wan Chai',
  postalCode: '12345',
  providence: 'texas',
  stateProvince: 'TN',
  phoneNumber: '2015550123',
};
const top = ['Ana Lee', '1 Bay Rd'];

// The address holds both `texas` and `TN`, so the printed code tells its source: TX comes from the
// list of states, TN only appears when that list is empty, and an unknown name prints neither.
test.each([
  { inputs: { showPhone: true }, lines: [...top, 'Town, TX, 12345', '1 (201) 555-0123'] },
  { inputs: { country: '', market: 'hk' }, lines: [...top, 'Wan Chai, Town'] },
  { inputs: { country: 'SG', market: 'HK' }, lines: [...top, '12345, SINGAPORE'] },
  { inputs: { market: 'SG' }, changes: { postalCode: '' }, lines: [...top, 'SINGAPORE'] },
  { changes: { providence: 'Atlantis' }, lines: [...top, 'Town, 12345'] },
  { states: [], lines: [...top, 'Town, TN, 12345'] },
  {
    changes: { firstName: '', lastName: '', address1: '9 Order St', address2: 'Apt 4' },
    lines: ['9 Order St', 'Apt 4', 'Town, TX, 12345'],
  },
])('an address is printed as $lines', ({ inputs, changes, states = mockStates, lines }) => {
  // Set in every case, so that the empty list of one case doesn't carry over to the next.
  setRemoteConfigStates(states);
  const { container } = renderWithProviders(
    <AddressDetails address={{ ...address, ...changes }} {...inputs} />,
  );
  const printed = Array.from(container.firstChild?.childNodes ?? [], (line) => line.textContent);
  expect(printed).toEqual(lines);
});
