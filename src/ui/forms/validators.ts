import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js';
import { phoneFormatters } from '@/ui/format/phoneFormatters';

type FieldValues = Record<string, unknown>;

/** What is on file already: a form that changes a stored card may leave these fields untouched. */
interface StoredCard {
  accountHolderName?: unknown;
  creditCardCvv?: unknown;
  creditCardNumber?: unknown;
}

const REQUIRED = 'Required';

export function required(
  value: unknown,
  _values?: FieldValues,
  stored: StoredCard = {},
  fieldName?: string,
): string | undefined {
  const content = typeof value === 'string' ? value.trim() : value;
  if (content || typeof content === 'number') return undefined;
  const canBeOnFile = fieldName === 'accountHolderName' || fieldName === 'creditCardCvv';
  const isOnFile = Boolean(stored.accountHolderName || stored.creditCardCvv);
  return value === undefined && canBeOnFile && isOnFile ? undefined : REQUIRED;
}

export function validateExpiryDate(
  value: string | undefined,
  _values?: FieldValues,
  stored: StoredCard = {},
  fieldName?: string,
): string | undefined {
  const isCardsOwn = fieldName === 'expiryDate';
  if (!value && !isCardsOwn) return REQUIRED;
  if (value === undefined && stored.creditCardCvv) return undefined;
  return /(0[1-9]|1[0-2])\/\d{2}$/.test(value ?? '') ? undefined : 'MM/YY';
}

export function validatePhone(
  value: string | null | undefined,
  values: { phoneFormCountry?: CountryCode },
): string | null {
  if (!value) return null;
  // "(212) 555-0123" is how a US number looks once it has been typed.
  const isFormatted = value.includes('-') && /[()]/.test(value);
  const text = isFormatted ? phoneFormatters.getValidNumber(`1${value}`) : value;
  const number = parsePhoneNumberFromString(text, values.phoneFormCountry);
  return number?.isValid() ? null : 'Invalid phone number';
}

export const TEST_CARD_MESSAGE = 'Use test card number please';

export const PAYMENTECH_NUMBERS: readonly string[] = [
  '4111-1111-1111-1111',
  '4012-8888-8888-1881',
  '4222-2222-2222-2',
  '5555-5555-5555-4444',
  '5105-1051-0510-5100',
  '3782-8224-6310-005',
  '3714-4963-5398-431',
  '3787-3449-3671-000',
  '6011-1111-1111-1117',
  '6011-0009-9013-9424',
  '3056-9309-0259-04',
  '3852-0000-0232-37',
  '3530-1113-3330-0000',
  '3566-0020-2036-0505',
];

export const ADYEN_NUMBERS: readonly string[] = [
  '4111-1111-1111-1111',
  '5555-5555-5555-4444',
  '3700-0000-0000-002',
  '6011-6011-6011-6611',
  '3600-6666-3333-44',
];

export function paymentechTest(
  value: string | undefined,
  _values?: FieldValues,
  stored: StoredCard = {},
  fieldName?: string,
): string | undefined {
  const passes =
    value === undefined
      ? fieldName !== 'creditCardNumber' || Boolean(stored.creditCardNumber)
      : PAYMENTECH_NUMBERS.includes(value);
  return passes ? undefined : TEST_CARD_MESSAGE;
}

export function adyenTest(value: string): string | undefined {
  return ADYEN_NUMBERS.includes(value) ? undefined : TEST_CARD_MESSAGE;
}

export function length6(value?: string): string | undefined {
  return value && value.length < 6 ? 'Postal code should be 6 digits' : undefined;
}

/** Five digits, or nine with a hyphen: ten characters. */
export function USPostalCodeLength(value = ''): string | undefined {
  if (value.length === 0 || value.length === 5 || value.length >= 10) return undefined;
  return `Postal code should be ${value.length < 5 ? 5 : 9} digits`;
}
