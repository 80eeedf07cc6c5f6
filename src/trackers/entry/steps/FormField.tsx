import { useRef } from 'react';
import type { TextInput } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import {
  TextField,
  TextFieldLabel,
  TextFieldWrapper,
  WeightContainer,
} from '@/trackers/entry/entryFieldParts';
import type { ValueFieldProps } from '@/trackers/entry/TrackerDetailsData';
import { trackerWord } from '@/trackers/entry/trackerWord';
import { useFocusAfterOpening } from '@/trackers/entry/useFocusAfterOpening';
import { removeCommas } from '@/ui/format/numbers';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { transformToLocaleString } from './transformToLocaleString';

const Frame = styled(TextFieldWrapper)`
  flex: none;
  width: 42%;
`;

const Steps = styled(TextField)`
  width: 100%;
`;

/** A count of steps, shown in thousands: "12,345". */
export function FormField({
  details,
  fieldValue,
  onChange,
  disabled = false,
  shouldAutoFocus,
}: ValueFieldProps) {
  const { t } = i18nService.useTranslation();
  const input = useRef<TextInput>(null);
  useFocusAfterOpening(input, shouldAutoFocus);
  const ids = testIDs.healthyHabitsLog(trackerWord(details));
  const label = t('trackers.motion.stepsInput');

  const type = (typed: string) => {
    const steps = removeCommas(typed);
    if (steps === '' || details.regexp.test(steps)) onChange(steps);
  };

  return (
    <Frame $disabled={disabled} onPress={() => input.current?.focus()}>
      <TextFieldLabel {...unspokenTestProps(ids.valueLabel)}>{label}</TextFieldLabel>
      <WeightContainer>
        <Steps
          ref={input}
          accessibilityLabel={label}
          keyboardType="number-pad"
          value={fieldValue && transformToLocaleString(fieldValue)}
          onChangeText={type}
          editable={!disabled}
          maxLength={6}
          placeholder={details.placeholder}
          {...unspokenTestProps(ids.value)}
        />
      </WeightContainer>
    </Frame>
  );
}
