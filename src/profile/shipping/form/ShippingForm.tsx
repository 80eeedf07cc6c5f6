/*
 * Renders one form for both adding and editing a shipping address: a given `address` turns it into
 * an edit form. The inputs keep their own values, which are read through the refs of
 * `useShippingFields`; React state holds just the state code, because the tax notice depends on
 * it. Saving goes through `readValues`, and the result either reaches `onDone` or moves the focus
 * to the first error. The parent can read `wasChanged` through `ref`.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { countryIndexOf } from '@/profile/countries';
import { PhoneLine } from '@/profile/forms/PhoneLine';
import { ALABAMA, AlabamaTaxNotice } from '@/profile/shipping/AlabamaTaxNotice';
import { DefaultMethod } from '@/profile/shipping/DefaultMethod';
import type { ListedAddress, ShippingFormValues } from '@/profile/shipping/records';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { FormCheckbox } from '@/ui/forms/FormCheckbox';
import { AbsoluteButtonWrapper, FormContainer, FormLineContainer } from '@/ui/forms/formLayout';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { styledTheme } from '@/ui/theme/styledTheme';
import { AddressFields } from './AddressFields';
import { useShippingFields } from './useShippingFields';

const TEXTS = 'profile.tiles.shippingAddresses';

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
  /**
   * Called with validated values; storing them is up to the caller.
   */
  onDone: (values: ShippingFormValues) => void;
  /**
   * Needed when editing an address that isn't the default: in the other cases no delete button is
   * rendered.
   */
  onDelete?: () => void;
}

/**
 * When editing, the save button appears once something was changed; when adding, once the form
 * isn't empty. The default address has neither checkbox nor delete button, so here it can't lose
 * its default mark or be deleted.
 */
export function ShippingForm({
  ref,
  market,
  address,
  isLoading,
  onDone,
  onDelete,
}: ShippingFormProps) {
  const { t } = i18nService.useTranslation();
  const { fields, form, readValues } = useShippingFields(market, address?.addressLine2);
  // Starts from the stored state, so the notice shows at once for an address in Alabama, and then
  // follows the dropdown.
  const [stateCode, setStateCode] = useState(address?.stateProvince);
  useBaseViewSetup();

  const wasChanged = form.isButtonShown;
  // Without a dependency list the handle is rebuilt after every render, so the parent reads the
  // latest value.
  useImperativeHandle(ref, () => ({ wasChanged }));

  const save = () => {
    form.onFocus();
    const values = readValues();
    if (values) onDone(values);
    else form.focusOnFirstError();
  };

  // When editing, the country comes from the stored number and not from the market, because a
  // phone can belong to another country than the address.
  const phoneMarket = address ? phoneFormatters.getPrefixCountry(address.phoneNumber) : market;

  return (
    <FormContainer>
      <AddressFields
        fields={fields}
        form={form}
        market={market}
        address={address}
        disabled={isLoading}
        onStateChange={setStateCode}
      />
      <PhoneLine
        form={form}
        disabled={isLoading}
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

/**
 * `saveDefault` changes just the top margin of `save`, from one spacer to four.
 */
const styles = StyleSheet.create({
  delete: { borderWidth: 1, borderColor: colors.geraldine, backgroundColor: colors.white },
  deleteText: { marginVertical: 0, color: colors.milanoRed },
  save: { margin: styledTheme.spacer },
  saveDefault: { marginTop: styledTheme.spacer * 4 },
});
