import type { RefObject } from 'react';
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';
import type { PhoneCountry } from '@/profile/countries';
import { unformatPhone } from '@/ui/format/texts';
import { form } from '@/ui/forms/form';
import { validatePhone } from '@/ui/forms/validators';

/** True, or the error to show under the field. */
type Verdict = true | string;
type Typed = string | null | undefined;
type Field<Value> = RefObject<{ value: Value } | null>;
type FieldName =
  'firstName' | 'lastName' | 'addressLine1' | 'city' | 'zip' | 'phoneNumber' | 'thisField';

const RESTRICTED = /[!@$%^*()<>{}]/;
const LINE_LENGTH = 40;
const PHONE_DIGITS = { [Market.US]: 10, [Market.SG]: 8, [Market.HK]: 8 };

const { t } = i18nService;

const isRequired = (field: FieldName) =>
  t('validationErrors.textIsRequired', { text: t(`validationErrors.fieldName.${field}`) });

const isTooLong = (number: number) => t('validationErrors.shouldBeLessThan', { number });

export function validateWithRestrictedSymbols(value: string): Verdict {
  return RESTRICTED.test(value) ? t('validationErrors.incorrectCharacters') : true;
}

export function validateEmailWithRestrictedSymbols(value: string): Verdict {
  // The keyboard's suggestions end in a space, which is trimmed before the save.
  return form.validateEmail(value.trim()) || t('validationErrors.incorrectEmail');
}

/** While a nine-digit US ZIP code is corrected, its hyphen may end up after another digit than the fifth. */
function validateZip(value: string): Verdict {
  return /^(\d{0,4}|\d{6})-/.test(value)
    ? t('validationErrors.shouldBeNumberSymbols', { number: 10 })
    : validateWithRestrictedSymbols(value);
}

function requiredText(field: FieldName, maxLength: number, check = validateWithRestrictedSymbols) {
  return (value: Typed): Verdict => {
    // Refuse a text of spaces alone: they are trimmed before the save, which would send an empty text.
    if (!value?.trim()) return isRequired(field);
    return value.length > maxLength ? isTooLong(maxLength) : check(value);
  };
}

export const validateName = requiredText('firstName', 40);
export const validateLastName = requiredText('lastName', 40);
export const validateEmail = requiredText('thisField', 40, validateEmailWithRestrictedSymbols);
export const validateAddressLine1 = requiredText('addressLine1', LINE_LENGTH);
export const validateCityAndCountry = requiredText('city', 30);
export const validatePostal = requiredText('zip', 24, validateZip);

/**
 * Refuses a second line while the first one has room, unless the address is stored with one: the address verification
 * also splits short addresses.
 */
export function createAddressLine2Validator(line1: Field<string>, stored?: string) {
  return (value: Typed): Verdict => {
    if (!value?.trim()) return true;
    if (!stored && line1.current && line1.current.value.length < LINE_LENGTH) {
      return t('validationErrors.useWhenLine1');
    }
    return value.length > LINE_LENGTH
      ? isTooLong(LINE_LENGTH)
      : validateWithRestrictedSymbols(value);
  };
}

/** Validates a phone number by the rules of the country that is selected beside it. */
export function phoneValidatorGenerator(prefix: Field<PhoneCountry | null>) {
  return (value: Typed): Verdict => {
    const number = unformatPhone(value ?? '');
    if (!number) return isRequired('phoneNumber');
    const market = prefix.current?.value?.associatedMarket;
    if (market && number.length !== PHONE_DIGITS[market]) {
      return t('validationErrors.shouldBeNumberSymbols', { number: PHONE_DIGITS[market] });
    }
    if (market && validatePhone(number, { phoneFormCountry: market })) {
      return t('validationErrors.invalidePhoneNumber');
    }
    return validateWithRestrictedSymbols(number);
  };
}

function requiredChoice(dropdown: 'state' | 'phonePrefix' | 'district') {
  return (choice: unknown): Verdict =>
    Boolean(choice) ||
    t('validationErrors.choose', { text: t(`validationErrors.dropdownName.${dropdown}`) });
}

export const validateState = requiredChoice('state');
export const validatePhonePrefix = requiredChoice('phonePrefix');
export const validateDistrict = requiredChoice('district');

/** For a checkbox, and for the fields that a market doesn't ask for. */
export const truthyValidator = (): Verdict => true;
