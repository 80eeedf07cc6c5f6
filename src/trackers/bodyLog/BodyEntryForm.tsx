import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useUnitsGuard } from '@/app/member/units/knownUnits';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { readStoredDate } from '@/trackers/entry/entryDates';
import {
  ExistWarningWrapper,
  Form,
  WarningIcon,
  Warnings,
  WarningText,
} from '@/trackers/entry/entryFormParts';
import { DateFormField } from '@/trackers/entry/fields/DateFormField';
import { FormField, type FormFieldProps } from '@/trackers/entry/fields/FormField';
import type { SaveOutcome } from '@/trackers/entry/saveEntry';
import { useBegunAt } from '@/trackers/entry/useBegunAt';
import { useSave } from '@/trackers/entry/useSave';
import { useSpokenFault } from '@/trackers/entry/useSpokenFault';
import { WarningLine } from '@/ui/forms/WarningLine';
import { BodyEntryPage, type Deletion } from './BodyEntryPage';

export const BODY_ENTRY_DATE_FORMAT = 'MMM DD YYYY';

const ONE_DECIMAL = /^\d+(\.\d?)?$/;

const halfOfRow = { flex: 1 };

export interface BodyEntryValues {
  date: Date;
  /** `date` as a day in the phone's time zone: "2026-03-12". */
  day: string;
  value: number;
  /** `value` as it was typed. */
  text: string;
}

interface BodyEntryFormProps {
  /** Absent for a new entry. */
  stored?: Deletion & { day: string };
  /** Shown until the member types: the stored value, or a suggestion. */
  startValue?: number;
  field: Omit<FormFieldProps, 'regexp' | 'fieldValue' | 'onChange'>;
  /** A smaller value can't be saved, but gets no warning: the member is probably still typing. */
  minimum?: number;
  /** What is wrong with a value, if anything. */
  findFault: (value: number) => string | undefined;
  /** True if the value is sent in the member's units: it can't be saved before they are known. */
  dependsOnUnits: boolean;
  onSave: (values: BodyEntryValues) => Promise<SaveOutcome>;
  /** Below the fields. */
  children?: ReactNode;
}

/** The whole screen on which one day's measure of the body is added, changed or deleted. */
export function BodyEntryForm({
  stored,
  startValue,
  field,
  minimum = 0,
  findFault,
  dependsOnUnits,
  onSave,
  children,
}: BodyEntryFormProps) {
  const { t } = i18nService.useTranslation();
  const { save, isSaving, refusal, setRefusal } = useSave();
  const units = useUnitsGuard(dependsOnUnits);
  const [picked, setPicked] = useState<Date>();
  const [typed, setTyped] = useState<{ text: string; value: number | undefined }>();
  const begunAt = useBegunAt(!picked && !typed && !refusal);

  // Clear the refusal when the member leaves the screen: they may change the units meanwhile, and the typed number then
  // means another value.
  useFocusEffect(useCallback(() => () => setRefusal(undefined), [setRefusal]));

  const date = picked ?? (stored ? readStoredDate(stored.day) : begunAt);
  const day = timeProcessing.formatToLocaleTime(date);
  const { text, value } = typed ?? { text: String(startValue ?? ''), value: startValue };
  const fault = value === undefined ? undefined : findFault(value);
  useSpokenFault(fault, text);
  const isUnchanged = day === stored?.day && value === startValue;
  const isDayTaken = refusal === 'alreadyHave';
  const warning = refusal ? t(`trackers.hydration.${refusal}`) : fault;

  const type = (next: string) => {
    // An emptied field keeps the warning about its last number.
    setTyped({ text: next, value: next === '' ? value : Number(next) });
    setRefusal(undefined);
  };

  const pick = (text: string) => {
    if (timeProcessing.formatToLocaleTime(text) !== day) setRefusal(undefined);
    setPicked(new Date(text));
  };

  const isValid = text !== '' && Number(text) >= minimum && fault === undefined;
  // Keep Save enabled after a server error. The back end may have processed the request, and the refetched entry then
  // equals what the member is asked to save again.
  const hasChange = !isUnchanged || refusal === 'serverError';
  const maySubmit = isValid && hasChange && !isDayTaken;
  const submit = () => {
    Keyboard.dismiss();
    if (units.maySave()) save(() => onSave({ date, day, value: Number(text), text }));
  };

  return (
    <BodyEntryPage deletion={stored} onSave={maySubmit ? submit : undefined} isSaving={isSaving}>
      {/* Block presses during a save: a change made then would be lost when the form closes. */}
      <View style={{ pointerEvents: isSaving ? 'none' : 'auto' }}>
        <Form>
          <DateFormField
            title={t('trackers.motion.dateInput')}
            fieldValue={date}
            dateFormat={BODY_ENTRY_DATE_FORMAT}
            onChange={pick}
            isError={isDayTaken}
          />
          <FormField
            {...field}
            regexp={ONE_DECIMAL}
            returnKeyType="done"
            fieldValue={text}
            onChange={type}
            isError={Boolean(fault)}
            style={halfOfRow}
          />
        </Form>
      </View>
      <Warnings>
        {warning ? (
          <ExistWarningWrapper>
            <WarningIcon />
            <WarningText>{warning}</WarningText>
          </ExistWarningWrapper>
        ) : null}
        {units.warning && <WarningLine size="small">{units.warning}</WarningLine>}
      </Warnings>
      {children}
    </BodyEntryPage>
  );
}
