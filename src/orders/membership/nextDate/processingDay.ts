import { DAY_MS, timeProcessing } from '@/core/dates/timeProcessing';

const DAY = 'YYYY-MM-DD';
/** From so far away on, the bar shows only its beginning. */
const BAR_DAYS = 31;
const MOST_PERCENT_LEFT = 97;

type Stamp = string | null | undefined;

/** The day that a date of the membership names. It is the one the member chose, so no time zone moves it. */
export function processingDay(stamp: Stamp): string | undefined {
  const day = stamp?.match(/^\d{4}-\d\d-\d\d/)?.[0];
  // Read as a date, the 31st of February would be a day in March.
  return day && timeProcessing.formatString(day, DAY) === day ? day : undefined;
}

/** "March 12, 2024" */
export function writeDay(day: string): string {
  return timeProcessing.formatString(day, 'MMMM D, YYYY');
}

/** Until midnight UTC of the day on which the phone's clock passes this moment; a day that has begun counts. */
export function daysLeft(stamp: Stamp): number {
  const leftMs = Date.parse(timeProcessing.formatTimeByOffset(stamp, DAY)) - Date.now();
  return leftMs > 0 ? Math.ceil(leftMs / DAY_MS) : 0;
}

/** The part of the bar that is not filled yet. */
export function percentLeft(day: string): number {
  const days = (Date.parse(day) - Date.parse(timeProcessing.formatToLocaleTime())) / DAY_MS;
  return Math.min(Math.max((days / BAR_DAYS) * 100, 0), MOST_PERCENT_LEFT);
}
