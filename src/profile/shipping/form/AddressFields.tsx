/*
 * Draws the inputs for name, street and place, and lets the market decide which place fields
 * exist: city and state only in the US, the district only in Hong Kong, a postal code everywhere
 * but in Hong Kong. Each input is tied to the shared form by its ref from `fields`, and `next`
 * names the input that follows it. When an address is edited, its values are the initial ones.
 */
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';
import { fieldKinds } from '@/profile/forms/fieldKinds';
import { ValidatedInput } from '@/profile/forms/ValidatedInput';
import { DistrictLoader } from '@/profile/shipping/districts/DistrictLoader';
import type { ListedAddress } from '@/profile/shipping/records';
import { FormLineContainer } from '@/ui/forms/formLayout';
import { normalizeSGPostalCode, normalizeUSPostalCode } from '@/ui/forms/normalizers';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { getCountryNameByMarket } from './getCountryNameByMarket';
import { DistrictDropdown, StateDropdown } from './regionDropdowns';
import type { useShippingFields } from './useShippingFields';

/** The fields that have the same name in the address, the form and the translations. */
type TextField = 'firstName' | 'lastName' | 'addressLine1' | 'addressLine2' | 'city';

/**
 * `fields` and `form` come from the same hook, so their types follow it. `fields` also has refs of
 * inputs that are drawn elsewhere, such as `number`, which lets `next` lead out of this group.
 */
interface AddressFieldsProps extends Pick<ReturnType<typeof useShippingFields>, 'fields' | 'form'> {
  market?: string;
  address?: ListedAddress;
  disabled: boolean;
  /**
   * Receives the label of the chosen state, which is the value that gets saved as `stateProvince`.
   */
  onStateChange: (code: string) => void;
}

/** The fields for the name and the address, as the market writes them. */
export function AddressFields({
  fields,
  form,
  market,
  address,
  disabled,
  onStateChange,
}: AddressFieldsProps) {
  const { t } = i18nService.useTranslation();
  // Null if the market has no country name. Only then can the country be typed; otherwise it is
  // filled in and locked.
  const countryName = getCountryNameByMarket(market);
  // The country input takes only `form` from these, because it can be locked while the others are
  // open.
  const shared = { form, disabled };

  // One name is the key to the field kind, the ref, the translation and the initial value. The
  // postal code can't use this: it is `postalCode` in the address but `zip` in the form and the
  // translations. Callers spread the result first, so props after it, such as
  // `isRequired={false}`, win.
  const textField = (name: TextField, testId: string) => ({
    ...shared,
    ...fieldKinds[name],
    ...unspokenTestProps(testId),
    ref: fields[name],
    title: t(`forms.fieldName.${name}`),
    initialValue: address?.[name],
  });

  return (
    <>
      <FormLineContainer>
        <ValidatedInput
          {...textField('firstName', testIDs.shippingClientName)}
          next={fields.lastName}
        />
      </FormLineContainer>
      <FormLineContainer>
        <ValidatedInput
          {...textField('lastName', testIDs.shippingClientSecondName)}
          next={fields.addressLine1}
        />
      </FormLineContainer>
      <FormLineContainer>
        <ValidatedInput
          {...textField('addressLine1', testIDs.shippingAddress1)}
          next={fields.addressLine2}
        />
      </FormLineContainer>
      <FormLineContainer>
        <ValidatedInput
          {...textField('addressLine2', testIDs.shippingAddress2)}
          isRequired={false}
          next={fields.city}
        />
      </FormLineContainer>
      {market === Market.US && (
        <FormLineContainer>
          <ValidatedInput
            {...textField('city', testIDs.shippingCity)}
            share={5}
            next={fields.zip}
          />
          <StateDropdown
            ref={fields.state}
            share={3}
            initialCode={address?.stateProvince}
            disabled={disabled}
            onFocus={() => form.onFocus(fields.state)}
            onSelectionChange={(state) => {
              // The new choice is handed to the check together with its ref; the parent hears of
              // the label afterwards.
              form.validateSingle(fields.state, state);
              onStateChange(state.label);
            }}
          />
        </FormLineContainer>
      )}
      {market === Market.HK && (
        <>
          <FormLineContainer>
            <DistrictDropdown
              ref={fields.district}
              initialDistrict={address?.districtCounty}
              disabled={disabled}
              onFocus={() => form.onFocus(fields.district)}
              onSelectionChange={(district) => form.validateSingle(fields.district, district)}
            />
          </FormLineContainer>
          <DistrictLoader />
        </>
      )}
      <FormLineContainer>
        {market !== Market.HK && (
          <ValidatedInput
            {...shared}
            {...fieldKinds.postalCode}
            {...unspokenTestProps(testIDs.shippingZip)}
            ref={fields.zip}
            share={6}
            title={t('forms.fieldName.zip')}
            initialValue={address?.postalCode}
            normalizer={market === Market.US ? normalizeUSPostalCode : normalizeSGPostalCode}
            next={fields.number}
          />
        )}
        <ValidatedInput
          form={form}
          {...fieldKinds.country}
          {...unspokenTestProps(testIDs.shippingCountry)}
          ref={fields.country}
          share={5}
          title={t('forms.fieldName.country')}
          initialValue={countryName}
          disabled={disabled || countryName !== null}
        />
      </FormLineContainer>
    </>
  );
}
