import { render, screen } from '@testing-library/react-native';
import { fieldKinds } from '@/profile/forms/fieldKinds';

/** React Native's real `TextInput`, not its mock: it translates autofill hints for Android, some of them wrongly. */
const { default: TextInput } = jest.requireActual(
  'react-native/Libraries/Components/TextInput/TextInput',
);

test.each([
  ['addressLine1', 'street-address'],
  ['addressLine2', 'postal-address-extended'],
  ['city', 'postal-address-locality'],
] as const)('Android fills the field %s with the %s', (kind, hint) => {
  render(<TextInput testID="field" {...fieldKinds[kind]} />);
  expect(screen.getByTestId('field')).toHaveProp('autoComplete', hint);
});
