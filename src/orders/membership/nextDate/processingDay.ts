import { DAY_MS, timeProcessing } from '@/core/dates/timeProcessing';

const DAY = 'YYYY-MM-DD';
/** From so far away on, the bar shows only its beginning. */
const BAR_DAYS = 31;
const MOST_PERCENT_LEFT = 97;

/** The day that a date of the membership names. It is the one the member chose, so no time zone moves it. */
export function processingDay(stamp: string | undefined): string | undefined {
  const day = stamp?.match(/^\d{4}-\d\d-\d\d/)?.[0];
  // Read as a date, the 31st of February would be a day in March.
  return day && timeProcessing.formatString(day, DAY) === day ? day : undefined;
}

/** "March 12, 2024" */
export function writeDay(day: string): string {
  return timeProcessing.formatString(day, 'MMMM D, YYYY');
}

/** Until its midnight in UTC; a day that has begun counts. */
export function daysLeft(day: string): number {
  const leftMs = Date.parse(day) - Date.now();
  return leftMs > 0 ? Math.ceil(leftMs / DAY_MS) : 0;
}

/** The part of the bar that is not filled yet. */
export function percentLeft(day: string): number {
  const days = (Date.parse(day) - Date.parse(timeProcessing.formatToLocaleTime())) / DAY_MS;
  return Math.min(Math.max((days / BAR_DAYS) * 100, 0), MOST_PERCENT_LEFT);
}
