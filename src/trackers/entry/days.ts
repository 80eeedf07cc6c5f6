import { timeProcessing } from '@/core/dates/timeProcessing';
import { textLike } from '@/core/http/shapes';
import { getCorrectDate } from './entryDates';

const DAY = 'YYYY-MM-DD';

/** "2026-03-12", on the phone. */
export const getToday = () => timeProcessing.format(new Date(), DAY);

/** The day of a form's date. A stored day stays as it is: read as a moment, it could move with the time zone. */
export function dayOf(date: string): string {
  return date.length > DAY.length ? timeProcessing.format(date, DAY) : date;
}

/** The entry that stands on the day of a form's date. */
export function findEntryOfDay<Entry extends { log_date: string }>(
  entries: readonly Entry[],
  date: string,
): Entry | undefined {
  const day = dayOf(date);
  return entries.find(({ log_date }) => log_date === day);
}

/** "31-12-2025", as requests name a day. */
export const logDate = (date: string) => getCorrectDate(dayOf(date));

/** The same in answers. */
export const logDateText = textLike('a day', /^\d\d-\d\d-\d{4}$/);
