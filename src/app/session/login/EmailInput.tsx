/*
 * Wraps the general text field with the settings for an e-mail address and checks the address when
 * the field loses focus.
 */
import type { ComponentProps, RefObject } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { announcements } from '@/platform/announcements/announcements';
import { type FormFieldHandle, FormTextInput } from '@/ui/forms/FormTextInput';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { FIELD_PLACE_HEIGHT } from './loginLayout';
import { validateEmailWithRestrictedSymbols } from './validators';

/**
 * A minimum, so the place can still grow. The password row of `LoginForm` uses the same height.
 */
const Place = styled.View`
  min-height: ${FIELD_PLACE_HEIGHT}px;
`;

/**
 * The caller's props are spread last and win over the defaults here. Passing `onBlur` would
 * therefore replace the address check.
 */
interface EmailInputProps extends ComponentProps<typeof FormTextInput> {
  /**
   * Required, because the check reads the field's value and shows its error through this handle.
   */
  ref: RefObject<FormFieldHandle | null>;
}

/** The e-mail field of the login form and of the password reset. */
export function EmailInput({ ref, ...rest }: EmailInputProps) {
  const { t } = i18nService.useTranslation();

  const checkAddress = () => {
    if (validateEmailWithRestrictedSymbols(ref.current?.value)) return;
    const error = t('validationErrors.incorrectEmail');
    ref.current?.showError(error);
    // The focus has just left the field, so the error is announced as well as shown.
    announcements.announce(error);
  };

  return (
    <Place>
      <FormTextInput
        ref={ref}
        title={t('auth.email')}
        placeholder={t('auth.emailPlaceholder')}
        // Password managers look for a username, which here is the e-mail address.
        autoCompleteType="username"
        textContentType="emailAddress"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        onBlur={checkAddress}
        {...unspokenTestProps(testIDs.loginEmail)}
        {...rest}
      />
    </Place>
  );
}
