/*
 * Draws a framed number input with its label and unit, and filters what is typed. The parent keeps
 * the text: typed text gets Latin digits, goes through `read`, is checked by `takesNumber` against
 * the pattern and the kept text, and only then reaches `onChange`. On the way back, `show` formats
 * the kept text for the input. A press on the frame focuses the input as well.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import type { ValueFieldProps } from '@/trackers/entry/TrackerDetailsData';
import { focusField } from '@/ui/forms/focusField';
import {
  keyboardFor,
  readTypedNumber,
  roomFor,
  takesNumber,
  withLatinDigits,
} from '@/ui/forms/typedNumber';
import { SCREEN_OPENING_MS, useFocusOnOpening } from '@/ui/forms/useFocusOnOpening';
import { withReturnKey } from '@/ui/forms/withReturnKey';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { MeasureText, TextField, TextFieldWrapper, WeightContainer } from './entryFieldParts';
import { useCursorAtEnd } from './useCursorAtEnd';

/** Wider than the date, so that a narrow phone shows the whole placeholder. */
const Frame = styled(TextFieldWrapper)`
  flex: 1.2;
`;

export interface FormFieldProps extends ValueFieldProps {
  isError?: boolean;
  unitId?: string;
  /** Turns what was typed into the text that is kept. */
  read?: (typed: string) => string;
  /** Formats the kept text for display. */
  show?: (text: string) => string;
  returnKeyType?: 'done';
  style?: StyleProp<ViewStyle>;
}

/** A number with its unit. */
export function FormField({
  label,
  unit,
  placeholder,
  regexp,
  maxLength,
  fieldValue,
  onChange,
  disabled = false,
  shouldAutoFocus = false,
  isError,
  labelId,
  inputId,
  unitId,
  read = readTypedNumber,
  show = (text) => text,
  returnKeyType,
  style,
}: FormFieldProps) {
  const input = useFocusOnOpening(shouldAutoFocus, SCREEN_OPENING_MS);
  // An empty text isn't passed to `show`: it stays empty, so that the placeholder appears.
  const shown = fieldValue && show(fieldValue);
  // The hook gets the text as displayed, because cursor positions count the characters on the
  // screen.
  const { cursor, release } = useCursorAtEnd(shown);

  // `regexp` describes the kept text and not the displayed one, so `read` has to run before the
  // check.
  const type = (typed: string) => {
    const text = read(withLatinDigits(typed));
    // A refused text leaves the parent's state alone, and the input falls back to `shown`: with
    // two decimals allowed, "82.43" stays when a 7 is typed behind it.
    if (!takesNumber(regexp, fieldValue, text)) return;
    onChange(text);
    // The cursor stays behind the typed digit, which may be a correction in the middle.
    release();
  };

  // `roomFor` gets the shown text as well as the limit: "81.4375" has room for its 7 characters
  // under a `maxLength` of 6, so it can still be corrected.
  return (
    <Frame
      $disabled={disabled}
      $isError={isError}
      style={style}
      onPress={() => focusField(input.current)}
    >
      <Text {...(labelId && unspokenTestProps(labelId))}>{label}</Text>
      <WeightContainer>
        <TextField
          ref={input}
          accessibilityLabel={label}
          value={shown}
          onChangeText={type}
          keyboardType={keyboardFor(regexp)}
          editable={!disabled}
          maxLength={roomFor(shown, maxLength)}
          placeholder={placeholder}
          {...withReturnKey(returnKeyType)}
          {...cursor}
          {...(inputId && unspokenTestProps(inputId))}
        />
        {unit ? <MeasureText {...(unitId && unspokenTestProps(unitId))}>{unit}</MeasureText> : null}
      </WeightContainer>
    </Frame>
  );
}
