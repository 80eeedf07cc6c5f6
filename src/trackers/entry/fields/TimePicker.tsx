import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { PickedText, PickerField } from './entryFieldParts';

interface TimePickerProps {
  /** "7:05 PM" */
  fieldValue: string;
  /** Asks the form to show its `TimeModal`. */
  setModalVisible: () => void;
}

const TimeWrapper = styled(PickerField)`
  flex: none;
  width: 45%;
`;

export function TimePicker({ fieldValue, setModalVisible }: TimePickerProps) {
  const { t } = i18nService.useTranslation();
  const { label, value } = testIDs.dateTime.time;
  return (
    <TimeWrapper onPress={setModalVisible}>
      <Text {...accessibilityProps(label)}>{t('trackers.meal.time')}</Text>
      <PickedText {...accessibilityProps(value)}>{fieldValue}</PickedText>
    </TimeWrapper>
  );
}
