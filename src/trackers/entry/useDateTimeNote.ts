import { useState } from 'react';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { useBegunAt } from './useBegunAt';
import { useForm } from './useForm';

export interface DateTimeNote {
  /** "DD-MM-YYYY" */
  date: string;
  /** "14:05:00" */
  time: string;
  note: string;
}

export interface DateTimeNoteForm {
  /** Changes with the day, while the form is blank. */
  begunAt: Date;
  values: DateTimeNote;
  /** The member has confirmed a day, even the one that stood there. */
  isDatePicked: boolean;
  change: (values: Partial<DateTimeNote>) => void;
}

/** The form knows no seconds. */
const wholeMinute = (time: string) => `${time.slice(0, 5)}:00`;

const dateAndTime = (moment: Date) => ({
  date: timeProcessing.format(moment, 'DD-MM-YYYY'),
  time: timeProcessing.format(moment, 'HH:mm:00'),
});

/**
 * What the forms of notes and meals hold, for `DateTimeFields` and `TitledNoteField`. `isBlank` tells that it is a new
 * one, with nothing entered beside these fields.
 */
export function useDateTimeNote(initial: DateTimeNote, isBlank: boolean): DateTimeNoteForm {
  const { values, isUntouched, change } = useForm('edit_entry');
  const begunAt = useBegunAt(isBlank && isUntouched);
  const [openedAt] = useState(begunAt);
  const begun = begunAt === openedAt ? initial : { ...initial, ...dateAndTime(begunAt) };
  const { date = begun.date, time = wholeMinute(begun.time), note = begun.note } = values;
  return { begunAt, values: { date, time, note }, isDatePicked: values.date !== undefined, change };
}

export function isSameDateTimeNote(one: DateTimeNote, other: DateTimeNote): boolean {
  return (
    one.date === other.date &&
    wholeMinute(one.time) === wholeMinute(other.time) &&
    one.note === other.note
  );
}
