import { useState } from 'react';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { DateFormField } from '@/trackers/entry/DateFormField';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import { Form } from '@/trackers/entry/entryFormParts';
import type { FormValues } from '@/trackers/entry/formReducer';
import { mealDetailsData } from '@/trackers/entry/mealDetailsData';
import { TimeModal } from '@/trackers/entry/TimeModal';
import { TimePicker } from '@/trackers/entry/TimePicker';

interface JournalDetailsFormProps {
  /** "DD-MM-YYYY" */
  initialDate: string;
  /** "9:05 AM" */
  time: string;
  /** Gets a date or a time in the same forms. */
  onChange: (values: Pick<FormValues, 'date' | 'value'>) => void;
}

/** The day and the time of a note. */
export function JournalDetailsForm({ initialDate, time, onChange }: JournalDetailsFormProps) {
  const { t } = i18nService.useTranslation();
  const [isTimeOpen, setIsTimeOpen] = useState(false);

  return (
    <>
      <Form>
        <DateFormField
          title={t('trackers.meal.dateInput')}
          fieldValue={getCorrectDate(initialDate)}
          details={mealDetailsData}
          onChange={(date) => onChange({ date: timeProcessing.format(date, 'DD-MM-YYYY') })}
        />
        <TimePicker fieldValue={time} setModalVisible={() => setIsTimeOpen(true)} />
      </Form>
      <TimeModal
        visible={isTimeOpen}
        minutesInterval={1}
        updatedTime={time}
        onClose={() => setIsTimeOpen(false)}
        onSave={({ title }) => {
          onChange({ value: title });
          setIsTimeOpen(false);
        }}
      />
    </>
  );
}
