import { useEffect, useRef } from 'react';
import { dayOf } from './days';
import { pickedDateText, readStoredDate } from './entryDates';
import type { TrackerDetailsData } from './TrackerDetailsData';
import { useBegunAt } from './useBegunAt';
import { useForm } from './useForm';

export interface LogBeginning {
  details: TrackerDetailsData;
  initialValue?: number;
  /** As stored; absent for a new entry. */
  initialDate?: string;
  notes?: string;
  /** False lets an untouched entry be saved, because something beside the form has changed. */
  isDisabled?: boolean;
}

/** Returns the values of a log form: what the member has entered, and the initial values of the other fields. */
export function useLogValues({
  details,
  initialValue,
  initialDate,
  notes = '',
  isDisabled = true,
}: LogBeginning) {
  const isNewEntry = initialDate === undefined;
  const { values, isUntouched, change } = useForm(isNewEntry ? 'new_entry' : 'edit_entry');
  const begunAt = useBegunAt(isUntouched);
  const startDate = isNewEntry ? begunAt : readStoredDate(initialDate);
  const { value: typed, date = initialDate ?? pickedDateText(begunAt), note = notes } = values;
  const text = typed ?? startText(initialValue, details.smallestShown);
  // An emptied field counts as 0. Until a new entry's value is typed, it is NaN, which isn't out of range.
  const value = isNewEntry && typed === undefined ? Number.NaN : Number(text);

  // Discard the typed value when the unit changes: it was meant in the old one.
  const shownUnit = useRef(details.unitOfMeasure);
  useEffect(() => {
    if (shownUnit.current === details.unitOfMeasure) return;
    shownUnit.current = details.unitOfMeasure;
    change({ value: undefined });
  }, [details.unitOfMeasure, change]);

  const isOutOfRange = details.validation(value);
  const isUnchanged = isNewEntry ? !typed : isUntouched && isDisabled;
  // An untouched entry doesn't count as empty, even with 0 steps: it is saved if something beside the form has changed.
  const isEmpty = !isUntouched && !note && (text === '' || (typed === undefined && value === 0));

  return {
    date,
    shownDate: values.date ? new Date(values.date) : startDate,
    isOnStoredDay:
      !isNewEntry && (values.date === undefined || dayOf(date) === initialDate.slice(0, 10)),
    text,
    value,
    typed,
    note,
    change,
    isOutOfRange,
    canSave: !isUnchanged && !isOutOfRange && !isEmpty,
  };
}

function startText(value: number | undefined, smallest = 0): string {
  return value === undefined ? '' : String(Math.max(smallest, value));
}
