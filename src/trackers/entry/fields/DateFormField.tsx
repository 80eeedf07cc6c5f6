/*
 * Shows a date in a pressable field and lets the member pick another one in a calendar. The parent
 * owns the date: a pick leaves as text through `onChange` and shows once the parent passes a new
 * `fieldValue`. The only state here is whether the calendar is open.
 */
import { useState } from 'react';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { pickedDateText } from '@/trackers/entry/entryDates';
import { Calendar } from '@/ui/pickers/Calendar';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { PickedText, PickerField } from './entryFieldParts';

interface DateFormFieldProps {
  title: string;
  fieldValue: Date;
  /**
   * Affects only the display, "Mar 5 2026" by default. `onChange` gets the same long text with any
   * format.
   */
  dateFormat?: string;
  /** Gets a picked date as `pickedDateText` writes it. */
  onChange: (date: string) => void;
  disabled?: boolean;
  isError?: boolean;
}

export function DateFormField({
  title,
  fieldValue,
  dateFormat = 'MMM D YYYY',
  onChange,
  disabled = false,
  isError,
}: DateFormFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { label, value } = testIDs.dateTime.date;

  const pick = (picked: Date) => {
    setIsOpen(false);
    onChange(pickedDateText(picked));
  };

  // The calendar's latest date is computed in each render, so a form that stays open past midnight
  // offers the new day only after it has rendered again.
  return (
    <>
      <PickerField
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        $disabled={disabled}
        $isError={isError}
      >
        <Text {...unspokenTestProps(label)}>{title}</Text>
        <PickedText {...unspokenTestProps(value)}>
          {timeProcessing.format(fieldValue, dateFormat)}
        </PickedText>
      </PickerField>
      <Calendar
        isVisible={isOpen}
        date={fieldValue}
        maximumDate={new Date()}
        onConfirm={pick}
        onCancel={() => setIsOpen(false)}
      />
    </>
  );
}
