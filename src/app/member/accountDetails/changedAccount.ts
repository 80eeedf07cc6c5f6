import { phoneFormatters } from '@/ui/format/phoneFormatters';
import type { AccountDetails } from './actions';

/** The fields of the account that these details change. */
export function changedAccount({
  phonePrefix: country,
  phoneNumber: typedNumber,
  ...texts
}: AccountDetails) {
  if (!country || !typedNumber) return texts;
  const phoneFormNumber = country.phonePrefix + typedNumber;
  // A number that can't be read is kept as it was typed.
  const nationalNumber = phoneFormatters.getPhoneNationalNumber(phoneFormNumber) ?? typedNumber;
  const phoneNumber = `${country.phonePrefix.slice(1)} ${nationalNumber}`;
  const phoneFormCountry = phoneFormatters.getPhoneCountryCode(phoneNumber);
  return { ...texts, phoneNumber, phoneFormNumber, phoneFormCountry };
}
