import { useState } from 'react';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { useForm } from './useForm';

export interface DateTimeNote {
  /** "DD-MM-YYYY" */
  date: string;
  /** "14:05:00" */
  time: string;
  note: string;
}

export interface DateTimeNoteForm {
  values: DateTimeNote;
  /** True once the member has confirmed a date in the picker, even the one that was already set. */
  isDatePicked: boolean;
  /** True once the member has edited the note, even if only to empty it. */
  isNoteChanged: boolean;
  change: (values: Partial<DateTimeNote>) => void;
}

/** Sets the seconds to 0: the form doesn't show them. */
const wholeMinute = (time: string) => `${time.slice(0, 5)}:00`;

/**
 * The date, time and text in the form of a note or a meal, for `DateTimeFields` and `TitledNoteField`. Pass `isBlank`
 * for a new one whose other fields are blank: if these are untouched too, it moves to the new day at midnight.
 */
export function useDateTimeNote(opened: DateTimeNote, isBlank: boolean): DateTimeNoteForm {
  const { values, isUntouched, change } = useForm('edit_entry');
  const [newDay, setNewDay] = useState<Partial<DateTimeNote>>();
  useResetAtMidnight(() => {
    if (!isBlank || !isUntouched) return;
    const now = (pattern: string) => timeProcessing.format(new Date(), pattern);
    setNewDay({ date: now('DD-MM-YYYY'), time: now('HH:mm:00') });
  });
  const initial = { ...opened, ...newDay };
  const { date = initial.date, time = wholeMinute(initial.time), note = initial.note } = values;
  return {
    values: { date, time, note },
    isDatePicked: values.date !== undefined,
    isNoteChanged: values.note !== undefined,
    change,
  };
}

export function isSameDateTimeNote(one: DateTimeNote, other: DateTimeNote): boolean {
  return (
    one.date === other.date &&
    wholeMinute(one.time) === wholeMinute(other.time) &&
    one.note === other.note
  );
}
