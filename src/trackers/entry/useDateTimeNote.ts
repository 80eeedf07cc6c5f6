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
  /** The member has confirmed a day, even the one that stood there. */
  isDatePicked: boolean;
  /** She has written into the note, if only to empty it. */
  isNoteChanged: boolean;
  change: (values: Partial<DateTimeNote>) => void;
}

/** The form knows no seconds. */
const wholeMinute = (time: string) => `${time.slice(0, 5)}:00`;

/**
 * What the forms of notes and meals hold, for `DateTimeFields` and `TitledNoteField`. `isBlank` tells that it is a new
 * one, with nothing entered beside these fields: at midnight it is for the new day.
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
