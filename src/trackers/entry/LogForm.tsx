import { useEffect, useRef } from 'react';
import { Keyboard, View } from 'react-native';
import { useStore } from 'react-redux';
import { useUnitsGuard } from '@/app/member/units/knownUnits';
import { i18nService } from '@/core/i18n/i18nService';
import { DateFormField } from '@/trackers/entry/fields/DateFormField';
import { FormField } from '@/trackers/entry/fields/FormField';
import { removeCommas } from '@/ui/format/numbers';
import { WarningLine } from '@/ui/forms/WarningLine';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { ChangeUnitsButton } from './ChangeUnitsButton';
import { dayOf } from './days';
import { pickedDateText, readStoredDate } from './entryDates';
import {
  ExistWarningWrapper,
  Form,
  WarningIcon,
  Warnings,
  WarningText,
  WarningWrapper,
} from './entryFormParts';
import type { SaveOutcome } from './saveEntry';
import type { TrackerDetailsData } from './TrackerDetailsData';
import { trackerWord } from './trackerWord';
import { useBegunAt } from './useBegunAt';
import { useForm } from './useForm';
import { useFormHeader } from './useFormHeader';
import { useSave } from './useSave';
import { useSpokenFault } from './useSpokenFault';

interface LogFormProps {
  details: TrackerDetailsData;
  initialValue?: number;
  /** As stored; absent for a new entry. */
  initialDate?: string;
  notes?: string;
  /** False lets an untouched entry be saved, because something beside the form has changed. */
  isDisabled?: boolean;
  isLoading: boolean;
  disableFields?: boolean;
  onSubmitCallback: (value: number, date: string, notes: string) => Promise<SaveOutcome>;
  /** `typed` is what was typed as the value, if anything. */
  onCancelCallback: (value: number, date: string, typed?: string) => void;
}

/** The date, the value and the note of one entry. The header's Save and Close work it. */
export function LogForm({
  details,
  initialValue,
  initialDate,
  notes = '',
  isDisabled = true,
  isLoading,
  disableFields,
  onSubmitCallback,
  onCancelCallback,
}: LogFormProps) {
  const isNewEntry = initialDate === undefined;
  const { t } = i18nService.useTranslation();
  const store = useStore();
  const { values, isUntouched, change } = useForm(isNewEntry ? 'new_entry' : 'edit_entry');
  const { save, isSaving, refusal, refuse, setRefusal, close } = useSave();
  const units = useUnitsGuard(details.dependsOnUnits === true);
  const { formComponent: ValueField = FormField, noteField: Note } = details;
  const ids = testIDs.healthyHabitsLog(trackerWord(details));

  const begunAt = useBegunAt(isUntouched);
  const startDate = isNewEntry ? begunAt : readStoredDate(initialDate);
  const { date = initialDate ?? pickedDateText(begunAt), note = notes } = values;
  const text = values.value ?? startText(initialValue, details.smallestShown);
  // A field that was emptied counts as 0, one that was never filled as nothing.
  const value = isNewEntry && values.value === undefined ? Number.NaN : Number(text);
  const isOutOfRange = details.validation(value);
  useSpokenFault(isOutOfRange ? details.warningText : undefined, text);
  const isUnchanged = isNewEntry ? !values.value : isUntouched && isDisabled;
  // An untouched entry is saved for the sake of what has changed beside the form, also one of 0 steps.
  const isEmpty =
    !isUntouched && !note && (text === '' || (values.value === undefined && value === 0));

  // What was typed under one unit doesn't count under another.
  const shownUnit = useRef(details.unitOfMeasure);
  useEffect(() => {
    if (shownUnit.current === details.unitOfMeasure) return;
    shownUnit.current = details.unitOfMeasure;
    change({ value: undefined });
  }, [details.unitOfMeasure, change]);

  const isDateTaken = () => {
    const isOwnDay =
      !isNewEntry && (values.date === undefined || dayOf(values.date) === initialDate.slice(0, 10));
    if (isOwnDay) return false;
    const entries = details.sortedData(store.getState() as never);
    return details.isShowDateError(entries, date) !== undefined;
  };

  const submit = () => {
    Keyboard.dismiss();
    if (isDateTaken()) refuse('alreadyHave');
    else if (units.maySave()) save(() => onSubmitCallback(value, date, note));
  };

  useFormHeader({
    disabled: isUnchanged || isLoading || isSaving || isOutOfRange || isEmpty,
    isSaving,
    onSubmit: submit,
    onCancel: () => {
      // An entry that is on its way isn't abandoned.
      if (!isSaving) onCancelCallback(value, date, values.value);
      close();
    },
  });

  return (
    // What is typed during a save would be lost as the form closes.
    <View style={{ pointerEvents: isSaving ? 'none' : 'auto' }}>
      <Form>
        <DateFormField
          title={t('trackers.motion.dateInput')}
          fieldValue={values.date ? new Date(values.date) : startDate}
          dateFormat={details.dateFormat}
          onChange={(picked) => {
            change({ date: picked });
            setRefusal(undefined);
          }}
          disabled={disableFields}
          isError={refusal !== undefined}
        />
        <ValueField
          label={`${details.formType}:`}
          unit={details.unitOfMeasure}
          placeholder={details.placeholder}
          regexp={details.regexp}
          maxLength={details.maxLength}
          labelId={ids.valueLabel}
          inputId={ids.value}
          fieldValue={text}
          onChange={(typed) => change({ value: removeCommas(typed) })}
          disabled={disableFields}
          shouldAutoFocus={isNewEntry}
        />
      </Form>
      <Warnings>
        {refusal && (
          <ExistWarningWrapper>
            <WarningIcon />
            <WarningText>{t(`trackers.hydration.${refusal}`)}</WarningText>
          </ExistWarningWrapper>
        )}
        {units.warning && <WarningLine size="small">{units.warning}</WarningLine>}
        {isOutOfRange && (
          <WarningWrapper>
            <WarningText {...accessibilityProps(ids.inputWarning)}>
              {details.warningText}
            </WarningText>
          </WarningWrapper>
        )}
      </Warnings>
      {Note && <Note fieldValue={note} onChange={(typed) => change({ note: typed })} />}
      {details.hasUnitsLink && <ChangeUnitsButton />}
    </View>
  );
}

function startText(value: number | undefined, smallest = 0): string {
  return value === undefined ? '' : String(Math.max(smallest, value));
}
