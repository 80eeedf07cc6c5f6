import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { TextFieldLabel, TextFieldWrapper } from './entryFieldParts';

interface TimePickerProps {
  /** "7:05 PM" */
  fieldValue: string;
  /** Asks the form to show its `TimeModal`. */
  setModalVisible: () => void;
}

const TimeWrapper = styled(TextFieldWrapper)`
  flex: none;
  width: 45%;
`;

const TimeText = styled(Text).attrs({ weight: 'regular' })`
  margin-top: auto;
  padding-bottom: 4px;
  text-align: right;
`;

export function TimePicker({ fieldValue, setModalVisible }: TimePickerProps) {
  const { t } = i18nService.useTranslation();
  const { label, value } = testIDs.dateTime.time;
  return (
    <TimeWrapper accessible tabIndex={0} role="button" onPress={setModalVisible}>
      <TextFieldLabel {...accessibilityProps(label)}>{t('trackers.meal.time')}</TextFieldLabel>
      <TimeText {...accessibilityProps(value)}>{fieldValue}</TimeText>
    </TimeWrapper>
  );
}
