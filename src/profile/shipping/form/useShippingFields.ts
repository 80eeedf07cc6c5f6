/*
 * Ties the address inputs to the validation in `useFormHelpers`. The market picks the validators,
 * and the refs give access to the current values without a render per keystroke. `readValues`
 * validates first and then gathers the refs into one record, so its caller never gets values that
 * failed a check.
 */
import { useRef } from 'react';
import { Market } from '@/core/configuration/Market';
import type { State } from '@/core/configuration/states';
import type { PhoneCountry } from '@/profile/countries';
import {
  createAddressLine2Validator,
  phoneValidatorGenerator,
  truthyValidator,
  validateAddressLine1,
  validateCityAndCountry,
  validateDistrict,
  validateLastName,
  validateName,
  validatePhonePrefix,
  validatePostal,
  validateState,
} from '@/profile/forms/validators';
import type { DistrictEntry } from '@/profile/shipping/districts/api';
import type { ShippingFormValues } from '@/profile/shipping/records';
import type { FormCheckboxHandle } from '@/ui/forms/FormCheckbox';
import type { FormDropdownHandle } from '@/ui/forms/FormDropdown';
import type { FormFieldHandle } from '@/ui/forms/FormTextInput';
import { useFormHelpers } from '@/ui/forms/useFormHelpers';

/** Returns the refs of an address form's fields, and validates them by the rules of the market. */
export function useShippingFields(market: string | undefined, storedLine2?: string) {
  // Every ref is created whatever the market, since hooks must run in the same order on each
  // render. The ref of a field that isn't mounted stays null.
  const fields = {
    firstName: useRef<FormFieldHandle>(null),
    lastName: useRef<FormFieldHandle>(null),
    addressLine1: useRef<FormFieldHandle>(null),
    addressLine2: useRef<FormFieldHandle>(null),
    city: useRef<FormFieldHandle>(null),
    zip: useRef<FormFieldHandle>(null),
    country: useRef<FormFieldHandle>(null),
    number: useRef<FormFieldHandle>(null),
    state: useRef<FormDropdownHandle<State>>(null),
    prefix: useRef<FormDropdownHandle<PhoneCountry>>(null),
    district: useRef<FormDropdownHandle<DistrictEntry>>(null),
    isDefault: useRef<FormCheckboxHandle>(null),
  };
  // For another market, or none, both flags are false: the postal code is still checked by
  // `validatePostal`, but city, state and district get `truthyValidator`.
  const isUS = market === Market.US;
  const isHK = market === Market.HK;
  const validateAddressLine2 = createAddressLine2Validator(fields.addressLine1, storedLine2);

  const form = useFormHelpers([
    [fields.firstName, validateName, false, true],
    [fields.lastName, validateLastName, false, true],
    [fields.addressLine1, validateAddressLine1, false, true],
    [fields.addressLine2, validateAddressLine2, true, true],
    [fields.city, isUS ? validateCityAndCountry : truthyValidator, !isUS, isUS],
    [fields.zip, isHK ? truthyValidator : validatePostal, isHK, !isHK],
    [fields.country, validateCityAndCountry, true, true],
    [fields.number, phoneValidatorGenerator(fields.prefix), false, true],
    [fields.state, isUS ? validateState : truthyValidator, !isUS, isUS],
    [fields.prefix, validatePhonePrefix, true, false],
    [fields.district, isHK ? validateDistrict : truthyValidator, !isHK, isHK],
    [fields.isDefault, truthyValidator, true, false],
  ]);

  /** Returns undefined if a field is invalid, which then shows its error. */
  const readValues = (): ShippingFormValues | undefined => {
    // A missing prefix stops the save even if the form is valid. `validate` stands first in the
    // condition, so it runs in that case too.
    const phonePrefix = fields.prefix.current?.value;
    if (!form.validate() || !phonePrefix) return undefined;
    // Text that the record requires falls back to an empty string, and a null from a dropdown
    // becomes undefined. `default` is undefined when the checkbox isn't mounted, as for an address
    // that is the default already.
    return {
      firstName: fields.firstName.current?.value ?? '',
      lastName: fields.lastName.current?.value ?? '',
      addressLine1: fields.addressLine1.current?.value ?? '',
      addressLine2: fields.addressLine2.current?.value ?? '',
      city: fields.city.current?.value,
      state: fields.state.current?.value ?? undefined,
      district: fields.district.current?.value ?? undefined,
      zip: fields.zip.current?.value,
      country: fields.country.current?.value ?? '',
      phonePrefix,
      phoneNumber: fields.number.current?.value ?? '',
      default: fields.isDefault.current?.value,
    };
  };

  return { fields, form, readValues };
}
