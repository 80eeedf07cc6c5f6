/*
 * Renders a titled text field that owns its text, error, focus and reveal state, while a form
 * drives it through a ref handle. Typed text runs through the optional normalizer, then to the
 * caller's onChangeText, and only then into state. The handle reads the newest text from a ref, so
 * a form can query it without waiting for a render. Error and focus state feed both the frame's
 * style and the accessibility props. For secure entry, a titled field also gets a button that
 * shows or hides the text.
 */
import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import type { BlurEvent, TextInput, TextInputProps } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { Icon } from '@/ui/icons/Icon';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { fontFace } from '@/ui/text/fontFace';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { styledTheme } from '@/ui/theme/styledTheme';
import { fieldWidth } from './fieldWidth';
import { focusField } from './focusField';
import {
  errorAccessibility,
  FieldCell,
  type FieldState,
  fieldFrame,
  TitleText,
  titleTestID,
} from './formFieldParts';
import { withLatinDigits } from './typedNumber';
import { withCursorColor } from './withCursorColor';
import { withReturnKey } from './withReturnKey';

/** How a form drives a text field. The field keeps its own text when the form re-renders. */
export interface FormFieldHandle {
  /** During `onChangeText`, this is still the previous text. */
  value: string;
  /**
   * Replaces the text directly: neither the normalizer nor `onChangeText` runs, so pass text that
   * is already in its final form.
   */
  setValue: (text: string) => void;
  /**
   * The message stays while the member types, until the form replaces or clears it. Null,
   * undefined and an empty string all leave the field without the error style, unless `isError` is
   * set.
   */
  showError: (text?: string | null) => void;
  clearError: () => void;
  focus: () => void;
  unfocus: () => void;
}

/**
 * The omitted props are those the field controls itself: `initialValue` and the handle replace
 * `value` and `defaultValue`, `disabled` replaces `editable`, and `onFocus` is called without an
 * event.
 */
export interface FormTextInputProps
  extends Omit<TextInputProps, 'ref' | 'value' | 'defaultValue' | 'editable' | 'onFocus'> {
  ref?: Ref<FormFieldHandle>;
  title?: string;
  /** Relative width in a line with several fields: 6 next to 5 is a little more than half. */
  share?: number;
  initialValue?: string | null;
  /** Takes the typed text and returns the text to keep. Null or undefined keeps it as typed. */
  normalizer?: (text: string) => string | null | undefined;
  onFocus?: () => void;
  disabled?: boolean;
  /** Shows the field in its error style, without an error message. */
  isError?: boolean;
  isRequired?: boolean;
  autoCompleteType?: TextInputProps['autoComplete'];
}

const LabelRow = styled.View`
  flex-direction: row;
  align-items: flex-start;
  justify-content: space-between;
  width: ${fieldWidth}px;
  max-width: 100%;
`;

const Toggle = styled(InlineButton)`
  flex-direction: row;
  align-items: center;
`;

const ToggleIcon = styled(Icon)`
  margin-right: 10px;
`;

const ToggleText = styled(SmallBodyText)`
  color: ${colors.blackMineShaft};
`;

/**
 * `fieldFrame` gets the same error, active and disabled flags as the field, so the border follows
 * the state set below.
 */
const Field = styled.TextInput<FieldState>`
  ${() => fontFace('bold')}
  width: 100%;
  min-height: 48px;
  ${fieldFrame}
  border-radius: 6px;
  background-color: ${colors.opal};
  color: ${({ theme, $isDisabled }) => ($isDisabled ? colors.charcoal : theme.colors.blackDark)};
  outline-style: solid;
  outline-width: 0;
`;

/** Returns the accessibility label. The phone field next to a calling code may have a space as its title. */
export function spokenName(title: string | undefined, isRequired: boolean): string | undefined {
  // A single space is truthy and passes this check; only a missing or empty title gives no label.
  if (!title) return undefined;
  // For example, 'Email' with `isRequired` gives "Email field-required", and ' ' without it gives
  // "Phone number field".
  return `${title === ' ' ? 'Phone number' : title} field${isRequired ? '-required' : ''}`;
}

export function FormTextInput({
  ref,
  title,
  share,
  initialValue,
  normalizer,
  onChangeText,
  onFocus,
  onBlur,
  secureTextEntry = false,
  disabled = false,
  isError = false,
  isRequired = false,
  autoCompleteType,
  returnKeyType,
  ...rest
}: FormTextInputProps) {
  const { t } = i18nService.useTranslation();
  const input = useRef<TextInput>(null);
  const [text, setText, newest] = useStateWithRef(initialValue ?? '');
  const [error, setError] = useState<string | null>();
  const errorId = useId();
  const [isActive, setIsActive] = useState(false);
  const [isRevealed, setIsRevealed] = useState(false);

  // `value` is a getter over the ref, so a form that keeps the handle reads the current text, not
  // the text from the render that created it.
  useImperativeHandle(ref, () => ({
    get value() {
      return newest.current;
    },
    setValue: setText,
    showError: setError,
    clearError: () => setError(null),
    focus: () => focusField(input.current),
    unfocus: () => input.current?.blur(),
  }));

  const type = (typed: string) => {
    // The normalizer sees Latin digits, but when it is absent or returns null or undefined, the
    // text is kept exactly as typed, with its original digits. An empty string from the normalizer
    // is kept and empties the field.
    const kept = normalizer?.(withLatinDigits(typed)) ?? typed;
    // Must run before `setText`: the handle promises callers the previous text during this call.
    onChangeText?.(kept);
    setText(kept);
  };

  const focus = () => {
    onFocus?.();
    setIsActive(true);
  };

  const blur = (event: BlurEvent) => {
    onBlur?.(event);
    setIsActive(false);
  };

  // Names what a press will do, not the present state: hidden text gives the "show" label.
  const toggleLabel = t(isRevealed ? 'common.hide' : 'common.show');

  return (
    <FieldCell share={share} error={error} errorId={errorId}>
      {title ? (
        <LabelRow>
          <TitleText $disabled={disabled} {...unspokenTestProps(titleTestID(title))}>
            {title}
          </TitleText>
          {secureTextEntry && (
            <Toggle accessibilityLabel={toggleLabel} onPress={() => setIsRevealed(!isRevealed)}>
              <ToggleIcon
                name={isRevealed ? 'Visibility-Off' : 'Visibility'}
                size={20}
                color={styledTheme.colors.primaryBlue}
              />
              <ToggleText>{toggleLabel}</ToggleText>
            </Toggle>
          )}
        </LabelRow>
      ) : null}
      <Field
        accessibilityLabel={spokenName(title, isRequired)}
        {...errorAccessibility(error, errorId)}
        {...withCursorColor(styledTheme.colors.blackMineShaft)}
        placeholderTextColor={colors.utilityGray}
        autoComplete={autoCompleteType}
        {...withReturnKey(returnKeyType)}
        {...rest}
        ref={input}
        value={text}
        onChangeText={type}
        onFocus={focus}
        onBlur={blur}
        editable={!disabled}
        secureTextEntry={secureTextEntry && !isRevealed}
        $isError={isError || Boolean(error)}
        $isActive={isActive}
        $isDisabled={disabled}
      />
    </FieldCell>
  );
}
