import { useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { SCREEN_OPENING_MS, useFocusOnOpening } from '@/ui/forms/useFocusOnOpening';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { MeasureText, TextField, TextFieldWrapper, WeightContainer } from './entryFieldParts';
import { FormType, type ValueFieldProps } from './TrackerDetailsData';
import { trackerWord } from './trackerWord';

/** Wider than the date, so that a narrow phone shows the whole placeholder. */
const Frame = styled(TextFieldWrapper)`
  flex: 1.2;
`;

interface FormFieldProps extends ValueFieldProps {
  label?: string;
  maxLength?: number;
  /** What is kept of a typed text. */
  read?: (typed: string) => string;
  /** How a kept text looks. */
  show?: (text: string) => string;
  style?: StyleProp<ViewStyle>;
}

/** A number with its unit. */
export function FormField({
  details,
  fieldValue,
  onChange,
  disabled = false,
  shouldAutoFocus = false,
  label = `${details.formType}:`,
  maxLength = details.kind === FormType.Weight ? 6 : 8,
  read = (typed) => typed.trim().replace(',', '.'),
  show = (text) => text,
  style,
}: FormFieldProps) {
  const input = useFocusOnOpening(shouldAutoFocus, SCREEN_OPENING_MS);
  const [cursor, setCursor] = useState<{ start: number; end: number }>();
  const hasJustFocus = useRef(false);
  const ids = testIDs.healthyHabitsLog(trackerWord(details));
  const shown = fieldValue && show(fieldValue);

  const putCursorAfter = ({ length }: string) => setCursor({ start: length, end: length });

  const focus = () => {
    hasJustFocus.current = true;
    putCursorAfter(shown);
  };

  const followSelection = () => {
    // The press that focused the field has put the cursor under the finger, often before all digits.
    if (hasJustFocus.current) putCursorAfter(shown);
    // From here on the member may put it elsewhere.
    else setCursor(undefined);
    hasJustFocus.current = false;
  };

  const type = (typed: string) => {
    const text = read(typed);
    if (text !== '' && !details.regexp.test(text)) return;
    onChange(text);
    hasJustFocus.current = false;
    putCursorAfter(text && show(text));
  };

  return (
    <Frame $disabled={disabled} style={style} onPress={() => input.current?.focus()}>
      <Text {...unspokenTestProps(ids.valueLabel)}>{label}</Text>
      <WeightContainer>
        <TextField
          ref={input}
          accessibilityLabel={label}
          value={shown}
          onChangeText={type}
          editable={!disabled}
          maxLength={maxLength}
          placeholder={details.placeholder}
          selection={cursor}
          onFocus={focus}
          onSelectionChange={followSelection}
          {...unspokenTestProps(ids.value)}
        />
        {details.unitOfMeasure !== '' && <MeasureText>{details.unitOfMeasure}</MeasureText>}
      </WeightContainer>
    </Frame>
  );
}
