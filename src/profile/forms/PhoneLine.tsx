import { type RefObject, useState } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { countries, type PhoneCountry } from '@/profile/countries';
import type { FormDropdownHandle } from '@/ui/forms/FormDropdown';
import type { FormFieldHandle } from '@/ui/forms/FormTextInput';
import { FormLineContainer } from '@/ui/forms/formLayout';
import { phoneNormalizer } from '@/ui/forms/normalizers';
import type { FormHelpers } from '@/ui/forms/useFormHelpers';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { fieldKinds } from './fieldKinds';
import { PhonePrefixDropdown } from './PhonePrefixDropdown';
import { ValidatedInput } from './ValidatedInput';

interface PhoneLineProps {
  form: FormHelpers;
  prefix: RefObject<FormDropdownHandle<PhoneCountry> | null>;
  number: RefObject<FormFieldHandle | null>;
  /** An index in `countries`, or -1 to select none. */
  countryIndex: number;
  initialNumber?: string | null;
  disabled: boolean;
  ids?: { prefix: string; number: string };
}

/** A form's phone number, with its country beside it. */
export function PhoneLine({
  form,
  prefix,
  number,
  countryIndex,
  initialNumber,
  disabled,
  ids,
}: PhoneLineProps) {
  const { t } = i18nService.useTranslation();
  const [callingCode, setCallingCode] = useState(countries[countryIndex]?.phonePrefix ?? '');
  const title = t('forms.fieldName.phoneNumber');

  const choose = (country: PhoneCountry) => {
    form.validateSingle(prefix, country);
    // Clear the number's error: the number may be valid in the new country.
    if (country.phonePrefix !== callingCode) number.current?.clearError();
    setCallingCode(country.phonePrefix);
  };

  const normalize = (text: string) => {
    // The stored number has brackets and hyphens. Keep them while a digit is corrected: removing them would move the
    // cursor to the end, and the next digit would land there.
    const isCorrection = /\D/.test(number.current?.value ?? '') && /^[\d ()-]*$/.test(text);
    // A number from autofill includes the calling code.
    return isCorrection ? text : phoneNormalizer(text.replace(callingCode, ''));
  };

  return (
    <FormLineContainer>
      <PhonePrefixDropdown
        ref={prefix}
        share={3}
        title={title}
        initialIndex={countryIndex}
        disabled={disabled}
        aria-valuetext={callingCode}
        onFocus={() => form.onFocus(prefix)}
        onSelectionChange={choose}
        {...(ids && unspokenTestProps(ids.prefix))}
      />
      <ValidatedInput
        form={form}
        ref={number}
        share={4}
        title=" "
        spokenName={title}
        initialValue={initialNumber}
        disabled={disabled}
        normalizer={normalize}
        returnKeyType="done"
        {...fieldKinds.phone}
        {...(ids && unspokenTestProps(ids.number))}
      />
    </FormLineContainer>
  );
}
