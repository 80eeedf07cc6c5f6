import { timeProcessing } from '@/core/dates/timeProcessing';
import { textLike } from '@/core/http/shapes';
import { getCorrectDate } from './entryDates';

const DAY = 'YYYY-MM-DD';

/** Returns the current day on the phone: "2026-03-12". */
export const getToday = () => timeProcessing.format(new Date(), DAY);

/** Returns the day of a form's date. Doesn't parse a date without a time: the time zone could shift it by a day. */
export function dayOf(date: string): string {
  return date.length > DAY.length ? timeProcessing.format(date, DAY) : date;
}

/** Returns the entry that was logged for the day of a form's date. */
export function findEntryOfDay<Entry extends { log_date: string }>(
  entries: readonly Entry[],
  date: string,
): Entry | undefined {
  const day = dayOf(date);
  return entries.find(({ log_date }) => log_date === day);
}

/** Formats the day of a form's date for requests: "31-12-2025". */
export const logDate = (date: string) => getCorrectDate(dayOf(date));

/** A day in responses: "31-12-2025". */
export const logDateText = textLike('a day', /^\d\d-\d\d-\d{4}$/);
