import { useState } from 'react';
import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { Calendar } from '@/ui/pickers/Calendar';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { pickedDateText, readStoredDate } from './entryDates';
import { TextFieldLabel, TextFieldWrapper } from './entryFieldParts';
import type { TrackerDetailsData } from './TrackerDetailsData';

interface DateFormFieldProps {
  title: string;
  /** The stored date with which the field begins; today when absent. Later ones are not followed. */
  fieldValue?: string;
  details: Pick<TrackerDetailsData, 'dateFormat'>;
  /** Gets a picked date as `pickedDateText` writes it. */
  onChange: (date: string) => void;
  disabled?: boolean;
  isError?: boolean;
}

const DateText = styled(Text).attrs({ weight: 'regular' })`
  margin-top: auto;
  padding-bottom: 4px;
  text-align: right;
`;

export function DateFormField({
  title,
  fieldValue,
  details: { dateFormat = 'MMM D YYYY' },
  onChange,
  disabled = false,
  isError,
}: DateFormFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [date, setDate] = useState(() => (fieldValue ? readStoredDate(fieldValue) : new Date()));
  const { label, value } = testIDs.dateTime.date;

  const pick = (picked: Date) => {
    setIsOpen(false);
    setDate(picked);
    onChange(pickedDateText(picked));
  };

  return (
    <>
      <TextFieldWrapper
        accessible
        tabIndex={0}
        role="button"
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        $disabled={disabled}
        $isError={isError}
      >
        <TextFieldLabel {...unspokenTestProps(label)}>{title}</TextFieldLabel>
        <DateText {...unspokenTestProps(value)}>{timeProcessing.format(date, dateFormat)}</DateText>
      </TextFieldWrapper>
      <Calendar
        isVisible={isOpen}
        date={date}
        maximumDate={new Date()}
        onConfirm={pick}
        onCancel={() => setIsOpen(false)}
      />
    </>
  );
}
