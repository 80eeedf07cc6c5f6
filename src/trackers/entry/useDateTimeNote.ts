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
  change: (values: Partial<DateTimeNote>) => void;
}

/** The form knows no seconds. */
const wholeMinute = (time: string) => `${time.slice(0, 5)}:00`;

/** What the forms of notes and meals hold, for `DateTimeFields` and `TitledNoteField`. */
export function useDateTimeNote(initial: DateTimeNote): DateTimeNoteForm {
  const { values, change } = useForm('edit_entry');
  const { date = initial.date, time = wholeMinute(initial.time), note = initial.note } = values;
  return { values: { date, time, note }, isDatePicked: values.date !== undefined, change };
}

export function isSameDateTimeNote(one: DateTimeNote, other: DateTimeNote): boolean {
  return (
    one.date === other.date &&
    wholeMinute(one.time) === wholeMinute(other.time) &&
    one.note === other.note
  );
}
