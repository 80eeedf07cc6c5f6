import type { Market } from '@/core/configuration/Market';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { trimFormValues } from '@/ui/format/texts';
import type { Address, ShippingFormValues } from './records';

/** Markets that are one city, whose forms don't ask for it. */
const CITIES: Partial<Record<Market, string>> = { HK: 'Hong Kong', SG: 'Singapore' };

/** Converts the form's values to the address that the back end expects. Its country is the member's market. */
export function enteredAddress(formValues: ShippingFormValues, market?: `${Market}`): Address {
  const values = trimFormValues(formValues);
  const { phonePrefix } = values.phonePrefix;
  const phoneFormNumber = `${phonePrefix}${values.phoneNumber}`;
  const phoneNumber = `${phonePrefix.slice(1)} ${phoneFormatters.getPhoneNationalNumber(phoneFormNumber)}`;
  return {
    addressLine1: values.addressLine1,
    addressLine2: values.addressLine2,
    city: (market && CITIES[market]) ?? values.city,
    country: market,
    default: values.default,
    districtCounty: values.district?.name ?? '',
    firstName: values.firstName,
    lastName: values.lastName,
    postalCode: values.zip,
    providence: values.state?.value,
    stateProvince: values.state?.label,
    phoneNumber,
    phoneFormNumber,
    phoneFormCountry: phoneFormatters.getPhoneCountryCode(phoneNumber),
  };
}
