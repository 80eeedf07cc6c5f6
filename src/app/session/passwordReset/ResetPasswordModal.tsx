import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { AuthBaseModal, type AuthModalProps } from '@/app/session/login/AuthBaseModal';
import { EmailInput } from '@/app/session/login/EmailInput';
import { validateResetPasswordEmail } from '@/app/session/login/validators';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { Spacer } from '@/ui/buttons/spacers';
import type { FormFieldHandle } from '@/ui/forms/FormTextInput';
import { useFormHelpers } from '@/ui/forms/useFormHelpers';
import { screens } from '@/ui/navigation/screens';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { RESET, RESET_TOAST } from './actions';

const Form = styled.View`
  width: 100%;
`;

type ResetPasswordModalProps = Pick<AuthModalProps, 'isShown' | 'setIsShown'>;

export function ResetPasswordModal({ isShown, setIsShown }: ResetPasswordModalProps) {
  const { t } = i18nService.useTranslation();
  return (
    <AuthBaseModal
      isShown={isShown}
      setIsShown={setIsShown}
      title={t('auth.forgotPassword')}
      bodyText={t('auth.resetPasswordMessage')}
    >
      <ResetForm close={() => setIsShown(false)} />
    </AuthBaseModal>
  );
}

/**
 * A component of its own, so that it remounts each time the pop-up opens: with an empty field and a disabled button.
 */
function ResetForm({ close }: { close: () => void }) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const email = useRef<FormFieldHandle>(null);
  const [isSending, setIsSending] = useState(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const { isValid, isEmpty, validate, validateSingle } = useFormHelpers([
    [email, validateResetPasswordEmail, false, true],
  ]);

  // A late response must not close the form that was opened since.
  const closeThis = () => {
    if (isOpen.current) close();
  };

  const submit = () => {
    // A slow request shows no progress, and each further press would send another e-mail.
    if (isSending || !validate()) return;
    setIsSending(true);
    tealium.trackEvent('reset_password_button_click', {
      event_name: 'reset_password_button_click',
      screen_name: screens.Login,
    });
    tealium.trackEvent('forgetpassword_submit', {});
    dispatch(
      RESET.TRIGGER({
        email: (email.current?.value ?? '').trim(),
        onSuccessCallback: () => {
          dispatch(RESET_TOAST.TRIGGER());
          closeThis();
        },
        onErrorCallback: closeThis,
      }),
    );
  };

  return (
    <Form role="form">
      <Spacer />
      <EmailInput
        ref={email}
        returnKeyType="send"
        // In a browser the field keeps the focus: the e-mail address may need a correction. Phones close the keyboard.
        submitBehavior="blurAndSubmit"
        blurOnSubmit={false}
        onChangeText={(text) => validateSingle(email, text)}
        onSubmitEditing={submit}
      />
      <GenericButton
        title={t('auth.resetPassword')}
        disabled={isEmpty || !isValid || isSending}
        onPress={submit}
        {...unspokenTestProps(testIDs.loginSignInButton)}
      />
    </Form>
  );
}
