import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { removeCommas } from '@/ui/format/numbers';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { ChangeUnitsButton } from './ChangeUnitsButton';
import { DateFormField } from './DateFormField';
import {
  ExistWarningWrapper,
  Form as FormRow,
  WarningIcon,
  WarningText,
  WarningWrapper,
} from './entryFormParts';
import { FormField } from './FormField';
import { FormType, SMALLEST_WEIGHT, type TrackerDetailsData } from './TrackerDetailsData';
import { trackerWord } from './trackerWord';
import type { Form } from './useForm';
import { useFormHeader } from './useFormHeader';
import { useSave } from './useSave';

interface LogFormProps {
  details: TrackerDetailsData;
  form: Form;
  isNewEntry?: boolean;
  initialValue?: number;
  /** As stored, or as `pickedDateText` writes it. */
  initialDate: string;
  notes?: string;
  /** Nothing is there to be saved. */
  disabled: boolean;
  isLoading: boolean;
  disableFields?: boolean;
  onSubmitCallback: (value: number, date: string, notes: string | undefined) => void;
  onCancelCallback: (value: number, date: string) => void;
}

/** The date, the value and the note of one entry. The header's Save and Close work it. */
export function LogForm({
  details,
  form: { values, change },
  isNewEntry = false,
  initialValue,
  initialDate,
  notes = '',
  disabled,
  isLoading,
  disableFields,
  onSubmitCallback,
  onCancelCallback,
}: LogFormProps) {
  const { t } = i18nService.useTranslation();
  const store = useStore();
  const { save, isSaving, refusal, setRefusal, close } = useSave(
    isNewEntry ? details.newEntryError : details.editEntryError,
  );
  const { formComponent: ValueField = FormField, noteField: Note, kind } = details;
  const isWeight = kind === FormType.Weight;

  const { date = initialDate, note = notes } = values;
  const text = values.value ?? startText(initialValue, isWeight);
  // A field that was emptied counts as 0, one that was never filled as nothing.
  const value = isNewEntry && values.value === undefined ? Number.NaN : Number(text);
  const isOutOfRange = details.validation(value);
  const isEmpty = text === '' || (values.value === undefined && value === 0);

  const isDateTaken = () => {
    const isOwnDay =
      !isNewEntry &&
      (values.date === undefined ||
        timeProcessing.format(values.date, 'YYYY-MM-DD') === initialDate.slice(0, 10));
    if (isOwnDay) return false;
    const entries = details.sortedData(store.getState() as never);
    return details.isShowDateError(entries, date) !== undefined;
  };

  const submit = () => {
    Keyboard.dismiss();
    if (isDateTaken()) setRefusal('alreadyHave');
    else save(() => onSubmitCallback(value, date, note));
  };

  useFormHeader({
    disabled: disabled || isLoading || isSaving || isOutOfRange || (isEmpty && !note),
    onSubmit: submit,
    onCancel: () => {
      onCancelCallback(value, date);
      close();
    },
  });

  return (
    <>
      <FormRow>
        <DateFormField
          title={t('trackers.motion.dateInput')}
          fieldValue={isNewEntry ? undefined : initialDate}
          details={details}
          onChange={(picked) => {
            change({ date: picked });
            setRefusal(undefined);
          }}
          disabled={disableFields}
          isError={refusal !== undefined}
        />
        <ValueField
          details={details}
          fieldValue={text}
          onChange={(typed) => change({ value: removeCommas(typed) })}
          disabled={disableFields}
          shouldAutoFocus={isNewEntry}
        />
      </FormRow>
      {refusal && (
        <ExistWarningWrapper>
          <WarningIcon />
          <WarningText>{t(`trackers.hydration.${refusal}`)}</WarningText>
        </ExistWarningWrapper>
      )}
      {isOutOfRange && (
        <WarningWrapper>
          <WarningText
            {...accessibilityProps(testIDs.healthyHabitsLog(trackerWord(details)).inputWarning)}
          >
            {details.warningText}
          </WarningText>
        </WarningWrapper>
      )}
      {Note && <Note fieldValue={note} onChange={(typed) => change({ note: typed })} />}
      {isWeight && <ChangeUnitsButton />}
    </>
  );
}

function startText(value: number | undefined, isWeight: boolean): string {
  if (value === undefined) return '';
  return String(isWeight ? Math.max(SMALLEST_WEIGHT, value) : value);
}
