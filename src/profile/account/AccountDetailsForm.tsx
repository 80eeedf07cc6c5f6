import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import styled from 'styled-components/native';
import type { AccountDetails } from '@/app/member/accountDetails/actions';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';
import { countryIndexOf, type PhoneCountry } from '@/profile/countries';
import { fieldKinds } from '@/profile/forms/fieldKinds';
import { PhoneLine } from '@/profile/forms/PhoneLine';
import { ValidatedInput } from '@/profile/forms/ValidatedInput';
import {
  phoneValidatorGenerator,
  validateEmail,
  validateLastName,
  validateName,
  validatePhonePrefix,
} from '@/profile/forms/validators';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import type { FormDropdownHandle } from '@/ui/forms/FormDropdown';
import type { FormFieldHandle } from '@/ui/forms/FormTextInput';
import { FormContainer, FormLineContainer } from '@/ui/forms/formLayout';
import { useFormHelpers } from '@/ui/forms/useFormHelpers';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { changedAccountDetailsNavigationOptions } from './editAccountDetailsNavigationOptions';

const TEXTS = 'profile.tiles.accountDetails';

const SaveHolder = styled.View`
  margin: ${({ theme }) => `${theme.spacer * 2}px ${theme.spacer}px ${theme.spacer}px`};
`;

interface AccountDetailsFormProps {
  /** Read once, as the form opens. */
  user: CurrentUser;
  /** Locks the form. */
  isLoading: boolean;
  onDone: (values: AccountDetails) => void;
}

export function AccountDetailsForm({ user, isLoading, onDone }: AccountDetailsFormProps) {
  const { t } = i18nService.useTranslation();
  const navigation = useNavigation();
  useBaseViewSetup();

  const firstName = useRef<FormFieldHandle>(null);
  const lastName = useRef<FormFieldHandle>(null);
  const email = useRef<FormFieldHandle>(null);
  const number = useRef<FormFieldHandle>(null);
  const prefix = useRef<FormDropdownHandle<PhoneCountry>>(null);
  const form = useFormHelpers([
    [firstName, validateName, true, true],
    [lastName, validateLastName, true, true],
    [email, validateEmail, true, true],
    [number, phoneValidatorGenerator(prefix), true, true],
    [prefix, validatePhonePrefix, true, false],
  ]);

  const hasTypedText = form.isButtonShown && !form.isEmpty;
  useEffect(() => {
    if (hasTypedText) navigation.setOptions(changedAccountDetailsNavigationOptions());
  }, [navigation, hasTypedText]);

  const save = () => {
    form.onFocus();
    const phonePrefix = prefix.current?.value;
    if (!form.validate() || !phonePrefix) return;
    const isPhoneTouched = form.isTouched(prefix) || form.isTouched(number);
    // Also send a text that was typed back. If the response to an earlier save was lost, the back end may have stored
    // the changed text.
    onDone({
      ...(form.isTouched(firstName) && { firstName: firstName.current?.value }),
      ...(form.isTouched(lastName) && { lastName: lastName.current?.value }),
      ...(form.isTouched(email) && { emailAddress: email.current?.value }),
      ...(isPhoneTouched && { phonePrefix, phoneNumber: number.current?.value }),
    });
  };

  const isUS = user.marketCode === Market.US;
  const shared = { form, disabled: isLoading };

  return (
    <FormContainer>
      <FormLineContainer>
        <ValidatedInput
          {...shared}
          {...fieldKinds.firstName}
          ref={firstName}
          title={t(`${TEXTS}.firstName`)}
          spokenName={isUS ? undefined : t(`${TEXTS}.accessibility.givenName`)}
          initialValue={user.firstName}
          next={lastName}
        />
      </FormLineContainer>
      <FormLineContainer>
        <ValidatedInput
          {...shared}
          {...fieldKinds.lastName}
          ref={lastName}
          title={t(`${TEXTS}.lastName`)}
          spokenName={isUS ? undefined : t(`${TEXTS}.accessibility.familyName`)}
          initialValue={user.lastName}
          next={email}
        />
      </FormLineContainer>
      <FormLineContainer>
        <ValidatedInput
          {...shared}
          {...fieldKinds.email}
          ref={email}
          title={t(`${TEXTS}.email`)}
          spokenName={t(`${TEXTS}.accessibility.emailAddress`)}
          initialValue={user.emailAddress}
          next={number}
        />
      </FormLineContainer>
      <PhoneLine
        {...shared}
        prefix={prefix}
        number={number}
        countryIndex={countryIndexOf(phoneFormatters.getPrefixCountry(user.phoneNumber))}
        initialNumber={phoneFormatters.getPhoneNationalNumber(user.phoneNumber)}
      />
      {form.isButtonShown && (
        <SaveHolder>
          <GenericButton
            title={t(`${TEXTS}.save`)}
            height={53}
            isLoading={isLoading}
            onPress={save}
            {...accessibilityProps(testIDs.clientFormSaveButton)}
          />
        </SaveHolder>
      )}
    </FormContainer>
  );
}
