import { useRef, useState } from 'react';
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

/** Wider than the date, so that a narrow phone shows the whole placeholder. */
const Frame = styled(TextFieldWrapper)`
  flex: 1.2;
`;

/** By then the press that focused the field has moved the cursor, if at all. */
const PRESS_MS = 500;

export interface FormFieldProps extends ValueFieldProps {
  isError?: boolean;
  unitId?: string;
  /** What is kept of a typed text. */
  read?: (typed: string) => string;
  /** How a kept text looks. */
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
  const [cursor, setCursor] = useState<{ start: number; end: number }>();
  const focusedAt = useRef(0);
  const shown = fieldValue && show(fieldValue);

  const putCursorAfter = ({ length }: string) => setCursor({ start: length, end: length });

  const focus = () => {
    focusedAt.current = Date.now();
    putCursorAfter(shown);
  };

  const followSelection = () => {
    // The press that focused the field has put the cursor under the finger, often before all digits.
    if (Date.now() - focusedAt.current < PRESS_MS) putCursorAfter(shown);
    // From here on the member may put it elsewhere.
    else setCursor(undefined);
    focusedAt.current = 0;
  };

  const type = (typed: string) => {
    const text = read(withLatinDigits(typed));
    if (!takesNumber(regexp, fieldValue, text)) return;
    onChange(text);
    focusedAt.current = 0;
    // It stays behind the typed digit, which may be a correction in the middle.
    setCursor(undefined);
  };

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
          selection={cursor}
          onFocus={focus}
          onSelectionChange={followSelection}
          {...(inputId && unspokenTestProps(inputId))}
        />
        {unit ? <MeasureText {...(unitId && unspokenTestProps(unitId))}>{unit}</MeasureText> : null}
      </WeightContainer>
    </Frame>
  );
}
