import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';
import { countryIndexOf } from '@/profile/countries';
import { fieldKinds } from '@/profile/forms/fieldKinds';
import { PhoneLine } from '@/profile/forms/PhoneLine';
import { ValidatedInput } from '@/profile/forms/ValidatedInput';
import { ALABAMA, AlabamaTaxNotice } from '@/profile/shipping/AlabamaTaxNotice';
import { DefaultMethod } from '@/profile/shipping/DefaultMethod';
import { DistrictLoader } from '@/profile/shipping/districts/DistrictLoader';
import type { ListedAddress, ShippingFormValues } from '@/profile/shipping/records';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { FormCheckbox } from '@/ui/forms/FormCheckbox';
import { AbsoluteButtonWrapper, FormContainer, FormLineContainer } from '@/ui/forms/formLayout';
import { normalizeSGPostalCode, normalizeUSPostalCode } from '@/ui/forms/normalizers';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { styledTheme } from '@/ui/theme/styledTheme';
import { getCountryNameByMarket } from './getCountryNameByMarket';
import { DistrictDropdown, StateDropdown } from './regionDropdowns';
import { useShippingFields } from './useShippingFields';

const TEXTS = 'profile.tiles.shippingAddresses';

/** Those that have one name in the address, the form and the texts. */
type TextField = 'firstName' | 'lastName' | 'addressLine1' | 'addressLine2' | 'city';

export interface ShippingFormHandle {
  /** Stays true when the old values are typed back. */
  wasChanged: boolean;
}

interface ShippingFormProps {
  ref?: Ref<ShippingFormHandle>;
  /** An unknown one gets the fields of Singapore. */
  market?: string;
  /** The address to edit, read once as the form opens. */
  address?: ListedAddress;
  /** Locks the form. */
  isLoading: boolean;
  onDone: (values: ShippingFormValues) => void;
  onDelete?: () => void;
}

export function ShippingForm({
  ref,
  market,
  address,
  isLoading,
  onDone,
  onDelete,
}: ShippingFormProps) {
  const { t } = i18nService.useTranslation();
  const { fields, form, readValues } = useShippingFields(market);
  const [stateCode, setStateCode] = useState(address?.stateProvince);
  useBaseViewSetup();

  const wasChanged = form.isButtonShown;
  useImperativeHandle(ref, () => ({ wasChanged }));

  const save = () => {
    form.onFocus();
    const values = readValues();
    if (values) onDone(values);
    else form.focusOnFirstError();
  };

  const countryName = getCountryNameByMarket(market);
  const phoneMarket = address ? phoneFormatters.getPrefixCountry(address.phoneNumber) : market;
  const shared = { form, disabled: isLoading };

  const textField = (name: TextField, testId: string) => ({
    ...shared,
    ...fieldKinds[name],
    ...unspokenTestProps(testId),
    ref: fields[name],
    title: t(`forms.fieldName.${name}`),
    initialValue: address?.[name],
  });

  return (
    <FormContainer>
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
            disabled={isLoading}
            onFocus={() => form.onFocus(fields.state)}
            onSelectionChange={(state) => {
              form.validateSingle(fields.state, state);
              setStateCode(state.label);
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
              disabled={isLoading}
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
          disabled={isLoading || countryName !== null}
        />
      </FormLineContainer>
      <PhoneLine
        {...shared}
        prefix={fields.prefix}
        number={fields.number}
        countryIndex={countryIndexOf(phoneMarket)}
        initialNumber={address?.phoneFormNumber}
        ids={{ prefix: testIDs.shippingPhonePrefix, number: testIDs.shippingPhone }}
      />
      {stateCode === ALABAMA && <AlabamaTaxNotice />}
      {address?.default ? (
        <DefaultMethod editMode {...unspokenTestProps(testIDs.defaultShippingAddress)} />
      ) : (
        <FormLineContainer marginMultiplier={2}>
          <FormCheckbox
            ref={fields.isDefault}
            title={t(`${TEXTS}.setDefaultShippingAddress`)}
            disabled={isLoading}
            onFocus={() => {
              form.onCheckboxPress();
              form.onFocus(fields.isDefault);
            }}
            {...unspokenTestProps(testIDs.defaultShippingAddress)}
          />
        </FormLineContainer>
      )}
      {address && !address.default && (
        <AbsoluteButtonWrapper $marginMultiplier={3}>
          <GenericButton
            title={t(`${TEXTS}.deleteAddress`)}
            isLoading={isLoading}
            height={37}
            spinnerColor={colors.milanoRed}
            containerStyle={styles.delete}
            textStyle={styles.deleteText}
            onPress={onDelete}
          />
        </AbsoluteButtonWrapper>
      )}
      {(address ? wasChanged : !form.isEmpty) && (
        <GenericButton
          title={t(`${TEXTS}.saveChanges`)}
          height={53}
          isLoading={isLoading}
          containerStyle={[styles.save, address?.default && styles.saveDefault]}
          onPress={save}
        />
      )}
    </FormContainer>
  );
}

const styles = StyleSheet.create({
  delete: { borderWidth: 1, borderColor: colors.geraldine, backgroundColor: colors.white },
  deleteText: { marginVertical: 0, color: colors.milanoRed },
  save: { margin: styledTheme.spacer },
  saveDefault: { marginTop: styledTheme.spacer * 4 },
});
