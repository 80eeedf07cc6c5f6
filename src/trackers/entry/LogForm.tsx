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
import {
  ExistWarningWrapper,
  Form,
  WarningIcon,
  Warnings,
  WarningText,
  WarningWrapper,
} from './entryFormParts';
import type { SaveOutcome } from './saveEntry';
import { trackerWord } from './trackerWord';
import { useFormHeader } from './useFormHeader';
import { type LogBeginning, useLogValues } from './useLogValues';
import { useSave } from './useSave';
import { useSpokenFault } from './useSpokenFault';

interface LogFormProps extends LogBeginning {
  isLoading: boolean;
  disableFields?: boolean;
  onSubmitCallback: (value: number, date: string, notes: string) => Promise<SaveOutcome>;
  /** `typed` is what was typed as the value, if anything. */
  onCancelCallback: (value: number, date: string, typed?: string) => void;
}

/** The form for one entry's date, value and note. Its Save and Close buttons are in the header. */
export function LogForm({
  isLoading,
  disableFields,
  onSubmitCallback,
  onCancelCallback,
  ...beginning
}: LogFormProps) {
  const { details } = beginning;
  const { t } = i18nService.useTranslation();
  const store = useStore();
  const entry = useLogValues(beginning);
  const { date, value, text, note, isOutOfRange, change } = entry;
  const { save, isSaving, refusal, refuse, setRefusal, close } = useSave();
  const units = useUnitsGuard(details.dependsOnUnits === true);
  const { formComponent: ValueField = FormField, noteField: Note } = details;
  const ids = testIDs.healthyHabitsLog(trackerWord(details));

  useSpokenFault(isOutOfRange ? details.warningText : undefined, text);

  const isDateTaken = () => {
    if (entry.isOnStoredDay) return false;
    const entries = details.sortedData(store.getState() as never);
    return details.isShowDateError(entries, date) !== undefined;
  };

  const submit = () => {
    Keyboard.dismiss();
    if (isDateTaken()) refuse('alreadyHave');
    else if (units.maySave()) save(() => onSubmitCallback(value, date, note));
  };

  useFormHeader({
    disabled: !entry.canSave || isLoading || isSaving,
    isSaving,
    onSubmit: submit,
    onCancel: () => {
      // An entry that is being saved doesn't count as abandoned.
      if (!isSaving) onCancelCallback(value, date, entry.typed);
      close();
    },
  });

  return (
    // Block presses during a save: a change made then would be lost when the form closes.
    <View style={{ pointerEvents: isSaving ? 'none' : 'auto' }}>
      <Form>
        <DateFormField
          title={t('trackers.motion.dateInput')}
          fieldValue={entry.shownDate}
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
          shouldAutoFocus={beginning.initialDate === undefined}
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
