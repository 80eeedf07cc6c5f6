/*
 * Collects an e-mail address and a password and starts the sign-in by dispatching `LOGIN.TRIGGER`.
 * The typed values stay in the fields and are read through their refs on submitting. The outcome
 * comes back through callbacks in the action's payload: one marks the fields, the others open the
 * pop-ups for a locked account and for one without access. The parent holds the error flag, while
 * the visibility of the pop-ups is state of this form. When the store reports a token login, a
 * second button can trigger it again.
 */
import { type RefObject, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { ResetPasswordModal } from '@/app/session/passwordReset/ResetPasswordModal';
import { LOGIN, type SignInError, TOKEN_LOGIN } from '@/app/session/signIn/actions';
import { getLoginIsLoading, getTokenLogin } from '@/app/session/signIn/selectors';
import { isTurnedAway } from '@/app/session/tokens/authenticationAPI';
import { environmentConfig } from '@/core/configuration/environmentConfig';
import {
  ERROR_OKTA_EXIST_APP_NOT_ASSIGNED,
  ERROR_UNFOUND_LOGIN,
  isNetworkError,
} from '@/core/http/errors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { announcements } from '@/platform/announcements/announcements';
import { Button, LARGE_HEIGHT } from '@/ui/buttons/Button';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { type FormFieldHandle, FormTextInput } from '@/ui/forms/FormTextInput';
import { fieldWidth } from '@/ui/forms/fieldWidth';
import { useFormHelpers } from '@/ui/forms/useFormHelpers';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { AppNotAssignedModal } from './AppNotAssignedModal';
import { EmailInput } from './EmailInput';
import { LockedModal } from './LockedModal';
import { Link, TextWrapper } from './linkParts';
import { FIELD_PLACE_HEIGHT, marginState } from './loginLayout';
import { validateEmail, validateString } from './validators';

const Form = styled.View`
  padding: 0 20px;
`;

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

/**
 * Keeps the same minimum height as the place of the e-mail field.
 */
const PasswordRow = styled(Row)`
  min-height: ${FIELD_PLACE_HEIGHT}px;
`;

/** As high as the label and the field beside it, so that the icon stands next to the field. */
const IconBox = styled.View`
  width: 24px;
  height: 48px;
  margin-top: 24px;
  align-items: center;
  justify-content: center;
`;

/**
 * The preferred width is `fieldWidth`, but the box may shrink, so that the icon and the field
 * still fit side by side on a narrow phone.
 */
const FieldBox = styled.View`
  width: ${fieldWidth}px;
  flex-shrink: 1;
`;

const ButtonBox = styled.View`
  margin-top: ${marginState}px;
`;

const ForgotPassword = styled(TextWrapper)`
  margin-top: ${marginState * 2}px;
`;

interface LoginFormProps {
  /** Shows both fields in their error style. */
  error: boolean;
  /**
   * Called with true when a sign-in fails in a way that marks the fields, and with false when the
   * pop-up for a locked or unassigned account closes.
   */
  setError: (hasError: boolean) => void;
  /**
   * A parent that needs to reach the fields passes its own refs. Without them the form uses refs
   * of its own.
   */
  emailRef?: RefObject<FormFieldHandle | null>;
  passwordRef?: RefObject<FormFieldHandle | null>;
}

export function LoginForm({ error, setError, emailRef, passwordRef }: LoginFormProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const isLoading = useSelector(getLoginIsLoading);
  // While this is "underWay", the spinner belongs on the retry button and not on the sign-in
  // button. `isLoading` still disables both, so neither can start a second attempt.
  const tokenLogin = useSelector(getTokenLogin);
  const [isResetShown, setIsResetShown] = useState(false);
  const [isNotAssignedShown, setIsNotAssignedShown] = useState(false);
  const [isLockedShown, setIsLockedShown] = useState(false);
  // A ref, because it is only reported with the tracking of the password reset and needn't cause a
  // render. Nothing sets it back, so it stays true as long as the form is mounted.
  const hasFailed = useRef(false);

  // Created even when the parent passes refs, since hooks must run in the same order on every
  // render.
  const ownEmail = useRef<FormFieldHandle>(null);
  const ownPassword = useRef<FormFieldHandle>(null);
  const email = emailRef ?? ownEmail;
  const password = passwordRef ?? ownPassword;
  // The order of the entries matters: `focusOn(1)`, called from the e-mail field's return key,
  // counts from zero and means the password.
  const { isValid, isEmpty, validate, validateSingle, onFocus, focusOn } = useFormHelpers([
    [email, validateEmail, false, true],
    [password, validateString, false, true],
  ]);
  const isDisabled = isEmpty || !isValid;

  // Undoes both marks that `onErrorCallback` leaves: the parent's flag, which styles the two
  // fields, and the message at the password. The typed text stays.
  const clearErrors = () => {
    setError(false);
    password.current?.clearError();
  };

  // Decides what a failed sign-in shows in the form. The failure is noted before the early
  // returns, so a network error also counts as a failed attempt in the later tracking.
  const onErrorCallback = (failure: SignInError) => {
    hasFailed.current = true;
    // These failures don't show that the e-mail address or the password was wrong, so the fields
    // stay unmarked.
    if (isNetworkError(failure) || isTurnedAway(failure)) return;
    // A failure is either the message itself or an object that carries it.
    const message = typeof failure === 'string' ? failure : failure.message;
    // A member without access already sees `AppNotAssignedModal`.
    if (message === ERROR_OKTA_EXIST_APP_NOT_ASSIGNED) return;
    setError(true);
    // Whatever message is left at this point, the member reads the same text. It stands at the
    // password, though the error style covers both fields.
    password.current?.showError(ERROR_UNFOUND_LOGIN);
    announcements.announce(ERROR_UNFOUND_LOGIN);
  };

  const submit = () => {
    // An attempt that fails validation ends here, so it is neither tracked nor dispatched.
    if (!validate()) return;
    tealium.trackEvent('login_button_click', {
      event_name: 'login_button_click',
      screen_name: screens.Login,
    });
    // The spaces around the e-mail address are cut off, but the password goes out exactly as
    // typed, because a space can be part of it. The fallbacks to an empty string cover a field
    // that isn't mounted.
    dispatch(
      LOGIN.TRIGGER({
        email: (email.current?.value ?? '').trim(),
        password: password.current?.value ?? '',
        onErrorCallback,
        // The pop-ups depend on state of this form, so the sign-in code gets functions that open
        // them.
        onLockedCallback: () => setIsLockedShown(true),
        onUnassignedCallback: () => setIsNotAssignedShown(true),
      }),
    );
  };

  // Tracks the click together with whether a sign-in has failed before, then opens the pop-up for
  // the reset.
  const openReset = () => {
    tealium.trackEvent('forgot_password_click', {
      event_name: 'forgot_password_click',
      screen_name: screens.Login,
      link_string: `${environmentConfig.getVariable('LINK_ENV')}/login`,
      error_state: hasFailed.current,
    });
    setIsResetShown(true);
  };

  return (
    <Form role="form">
      <ResetPasswordModal isShown={isResetShown} setIsShown={setIsResetShown} />
      <AppNotAssignedModal
        isShown={isNotAssignedShown}
        setIsShown={setIsNotAssignedShown}
        onClose={clearErrors}
      />
      <LockedModal isShown={isLockedShown} setIsShown={setIsLockedShown} onClose={clearErrors} />

      <Row>
        <IconBox aria-hidden>
          <Icon name="Account_Circle_1" size={20} testID={testIDs.loginEmailIcon} />
        </IconBox>
        <FieldBox>
          <EmailInput
            ref={email}
            isRequired
            isError={error}
            returnKeyType="next"
            submitBehavior="submit"
            onFocus={() => onFocus(email)}
            onChangeText={(text) => validateSingle(email, text)}
            onSubmitEditing={() => focusOn(1)}
          />
        </FieldBox>
      </Row>
      <PasswordRow>
        <IconBox aria-hidden>
          <Icon name="Lock" size={24} testID={testIDs.loginPasswordIcon} />
        </IconBox>
        <FieldBox>
          <FormTextInput
            ref={password}
            title={t('auth.password')}
            placeholder={t('auth.passwordPlaceholder')}
            secureTextEntry
            autoCompleteType="current-password"
            textContentType="password"
            // While the password is shown, an iPhone's default keyboard turns straight quotes into curly ones, and two
            // hyphens into a dash.
            keyboardType="ascii-capable"
            autoCapitalize="none"
            autoCorrect={false}
            isRequired
            isError={error}
            returnKeyType="done"
            onFocus={() => onFocus(password)}
            onChangeText={(text) => validateSingle(password, text)}
            onSubmitEditing={() => {
              // The keyboard's return key doesn't go through the button, so the button's two
              // conditions are repeated here. Without them the key could start a second sign-in
              // while one is still running.
              if (!isDisabled && !isLoading) submit();
            }}
            {...unspokenTestProps(testIDs.loginPassword)}
          />
        </FieldBox>
      </PasswordRow>

      <ButtonBox>
        <GenericButton
          height={LARGE_HEIGHT}
          title={t('auth.login')}
          isLoading={isLoading && tokenLogin !== 'underWay'}
          disabled={isDisabled || isLoading}
          onPress={submit}
          {...unspokenTestProps(testIDs.loginSignInButton)}
        />
        {tokenLogin !== 'none' && (
          <Button.SecondaryLink
            large
            fullWidth
            title={t('failure.tryAgain')}
            loading={tokenLogin === 'underWay'}
            activityIndicatorColor={colors.blueDenim}
            disabled={isLoading}
            onPress={() => dispatch(TOKEN_LOGIN.TRIGGER())}
          />
        )}
      </ButtonBox>
      <ForgotPassword>
        <SmallBodyText weight="regular">{t('auth.forgotPassword')}</SmallBodyText>
        <Link
          text={t('auth.resetPassword')}
          testID={testIDs.loginForgotPasswordButton}
          onPress={openReset}
        />
      </ForgotPassword>
    </Form>
  );
}
