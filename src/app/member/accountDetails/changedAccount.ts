import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import type { AccountDetails } from './actions';

function isEmpty(value: unknown): boolean {
  return value === '' || value === false || value === 0 || (Array.isArray(value) && !value.length);
}

/** The member's account as it is sent after a change. Empty fields are left out and keep their value there. */
export function changedAccount(
  // The app holds only a part of each card, and the back end might keep that in place of the whole.
  { paymentMethods, ...user }: CurrentUser,
  details: AccountDetails,
): Partial<CurrentUser> {
  const { firstName, lastName, emailAddress, phoneNumber: typedNumber } = details;
  const { phonePrefix } = details.phonePrefix;
  const phoneFormNumber = phonePrefix + typedNumber;
  // A number that can't be read is kept as it was typed.
  const nationalNumber = phoneFormatters.getPhoneNationalNumber(phoneFormNumber) ?? typedNumber;
  const phoneNumber = `${phonePrefix.slice(1)} ${nationalNumber}`;
  const account = {
    ...user,
    // The app's own note that the balance didn't come.
    bonapoints: user.bonapoints ?? undefined,
    firstName,
    lastName,
    emailAddress,
    phoneNumber,
    phoneFormNumber,
    phoneFormCountry: phoneFormatters.getPhoneCountryCode(phoneNumber),
  };
  return Object.fromEntries(Object.entries(account).filter(([, value]) => !isEmpty(value)));
}
