/*
 * Puts a date field and a time field in one row, with a dialog for the time. The form that is
 * passed in holds both values, the date as "17-12-2026" and the time as "19:05:00". Each is
 * converted for display, and a change goes back through `change` in the stored format. The only
 * state here is whether the time dialog is open.
 */
import { useState } from 'react';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { formatAMPM } from '@/trackers/entry/clockTime';
import { getCorrectDate, readStoredDate } from '@/trackers/entry/entryDates';
import { Form } from '@/trackers/entry/entryFormParts';
import type { DateTimeNoteForm } from '@/trackers/entry/useDateTimeNote';
import { DateFormField } from './DateFormField';
import { TimeModal } from './TimeModal';
import { TimePicker } from './TimePicker';

interface DateTimeFieldsProps {
  form: DateTimeNoteForm;
  /** True if the entry can only be today's: its date is shown, not picked. */
  isTodayOnly?: boolean;
  minutesInterval?: 1 | 5;
  dateFormat?: string;
}

/** The day and the time of a note or a meal. */
export function DateTimeFields({
  form: { values, change },
  isTodayOnly = false,
  minutesInterval = 1,
  dateFormat,
}: DateTimeFieldsProps) {
  const { t } = i18nService.useTranslation();
  const [isTimeOpen, setIsTimeOpen] = useState(false);
  // The field and the dialog get the same text, such as "7:05 PM", so the dialog opens at the time
  // that the field shows.
  const time = formatAMPM(values.time);

  return (
    <>
      <Form>
        <DateFormField
          title={t(isTodayOnly ? 'trackers.meal.todayInput' : 'trackers.meal.dateInput')}
          fieldValue={readStoredDate(getCorrectDate(values.date))}
          dateFormat={dateFormat}
          onChange={(date) => change({ date: timeProcessing.format(date, 'DD-MM-YYYY') })}
          disabled={isTodayOnly}
        />
        <TimePicker fieldValue={time} setModalVisible={() => setIsTimeOpen(true)} />
      </Form>
      <TimeModal
        visible={isTimeOpen}
        minutesInterval={minutesInterval}
        updatedTime={time}
        onClose={() => setIsTimeOpen(false)}
        onSave={({ value }) => {
          // Keeps the 24-hour text, such as "19:05:00". The selection's title isn't needed,
          // because `formatAMPM` derives it again in the next render.
          change({ time: value });
          setIsTimeOpen(false);
        }}
      />
    </>
  );
}
