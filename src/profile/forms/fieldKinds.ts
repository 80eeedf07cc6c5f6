import type { TextInputProps } from 'react-native';
import { isAndroid } from '@/core/configuration/operatingSystem';

/** On Android, React Native maps the web's `address-line1` to the state, and `address-line2` to the city. */
const addressLines = isAndroid()
  ? (['street-address', 'postal-address-extended'] as const)
  : (['address-line1', 'address-line2'] as const);

/** The keyboard and the autofill for each kind of field. */
export const fieldKinds = {
  firstName: { textContentType: 'givenName', autoComplete: 'given-name', autoCapitalize: 'words' },
  lastName: { textContentType: 'familyName', autoComplete: 'family-name', autoCapitalize: 'words' },
  email: {
    textContentType: 'emailAddress',
    autoComplete: 'email',
    autoCapitalize: 'none',
    keyboardType: 'email-address',
  },
  phone: { textContentType: 'telephoneNumber', autoComplete: 'tel', keyboardType: 'numeric' },
  addressLine1: {
    textContentType: 'streetAddressLine1',
    autoComplete: addressLines[0],
    autoCapitalize: 'words',
  },
  addressLine2: {
    textContentType: 'streetAddressLine2',
    autoComplete: addressLines[1],
    autoCapitalize: 'words',
  },
  city: {
    textContentType: 'addressCity',
    autoComplete: 'postal-address-locality',
    autoCapitalize: 'words',
  },
  postalCode: {
    textContentType: 'postalCode',
    autoComplete: 'postal-code',
    keyboardType: 'number-pad',
  },
  country: { textContentType: 'countryName', autoCapitalize: 'words' },
} satisfies Record<string, TextInputProps>;
