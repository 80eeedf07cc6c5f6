/*
 * Shows a member's age as a row that opens a date spinner. The birth date belongs to the parent
 * and goes back to it through onChange; the only state kept here is whether the picker is shown.
 * Confirming and cancelling both end in close, which hides the picker and sends one event.
 */
import { useState } from 'react';
import { ageOf } from '@/app/member/profile/ageOf';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { readStoredDate } from '@/trackers/entry/entryDates';
import { Calendar } from '@/ui/pickers/Calendar';
import { DetailRow } from './DetailRow';

interface AgeRowProps {
  /** "1985-04-12" */
  birthDate: string | null | undefined;
  onChange: (birthDate: string) => void;
  /** `screenName` and `dataType` are for analytics, which spells "age" differently by screen. */
  screenName: string;
  dataType: 'Age' | 'age';
}

/** Shows the age, and asks for the day of birth. */
export function AgeRow({ birthDate, onChange, screenName, dataType }: AgeRowProps) {
  const { t } = i18nService.useTranslation();
  const [isPickerShown, setIsPickerShown] = useState(false);
  const age = birthDate ? ageOf(birthDate) : null;

  // A missing age is sent as the text null, for the old and the new value alike.
  const close = (action: 'add' | 'edit' | 'dismiss', newAge: number | null) => {
    setIsPickerShown(false);
    tealium.trackEvent('user_data', {
      screen_name: screenName,
      data_type: dataType,
      action,
      original_value: String(age),
      set_value: String(newAge),
    });
  };

  const confirm = (picked: Date) => {
    const day = timeProcessing.formatToLocaleTime(picked);
    onChange(day);
    // Both birthDate and age are still those of the current render, although onChange has run.
    // Moving 1990-03-01 to 1989-03-01 is thus reported as an edit from 36 to 37.
    close(birthDate ? 'edit' : 'add', ageOf(day));
  };

  return (
    <>
      <DetailRow
        label={t('journey.healthDetails.age')}
        value={age === null ? null : t('journey.healthDetails.ageCount', { count: age })}
        onPress={() => setIsPickerShown(true)}
      />
      <Calendar
        isVisible={isPickerShown}
        display="spinner"
        date={birthDate ? readStoredDate(birthDate) : undefined}
        maximumDate={new Date()}
        onConfirm={confirm}
        onCancel={() => close('dismiss', null)}
      />
    </>
  );
}
