import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import styled from 'styled-components/native';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import {
  MeasureText,
  TextField,
  TextFieldLabel,
  TextFieldWrapper,
  WeightContainer,
} from './entryFieldParts';
import { FormType, type ValueFieldProps } from './TrackerDetailsData';
import { trackerWord } from './trackerWord';
import { useFocusAfterOpening } from './useFocusAfterOpening';

/** Wider than the date, so that a narrow phone shows the whole placeholder. */
const Frame = styled(TextFieldWrapper)`
  flex: 1.2;
`;

/** A number with its unit. */
export function FormField({
  details,
  fieldValue,
  onChange,
  disabled = false,
  shouldAutoFocus,
}: ValueFieldProps) {
  const input = useRef<TextInput>(null);
  const [cursor, setCursor] = useState<{ start: number; end: number }>();
  useFocusAfterOpening(input, shouldAutoFocus);
  const ids = testIDs.healthyHabitsLog(trackerWord(details));
  const label = `${details.formType}:`;

  const putCursorAfter = ({ length }: string) => setCursor({ start: length, end: length });

  const type = (typed: string) => {
    const text = typed.replace(',', '.');
    if (text !== '' && !details.regexp.test(text)) return;
    onChange(text);
    putCursorAfter(text);
  };

  return (
    <Frame $disabled={disabled} onPress={() => input.current?.focus()}>
      <TextFieldLabel {...unspokenTestProps(ids.valueLabel)}>{label}</TextFieldLabel>
      <WeightContainer>
        <TextField
          ref={input}
          accessibilityLabel={label}
          value={fieldValue}
          onChangeText={type}
          editable={!disabled}
          maxLength={details.kind === FormType.Weight ? 6 : 8}
          placeholder={details.placeholder}
          selection={cursor}
          onFocus={() => putCursorAfter(fieldValue)}
          // From here on the member may put it elsewhere.
          onSelectionChange={() => setCursor(undefined)}
          {...unspokenTestProps(ids.value)}
        />
        <MeasureText>{details.unitOfMeasure}</MeasureText>
      </WeightContainer>
    </Frame>
  );
}
