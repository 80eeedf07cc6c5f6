import { DAY_MS, timeProcessing } from '@/core/dates/timeProcessing';

const DAY = 'YYYY-MM-DD';
/** For a date at least this many days away, the bar shows only its beginning. */
const BAR_DAYS = 31;
const MOST_PERCENT_LEFT = 97;

/** The day in a timestamp of the membership. It is the day that the member chose, so no time zone changes it. */
export function processingDay(stamp: string | undefined): string | undefined {
  const day = stamp?.match(/^\d{4}-\d\d-\d\d/)?.[0];
  // Rejects a day that doesn't exist: the 31st of February would be parsed as a day in March.
  return day && timeProcessing.formatString(day, DAY) === day ? day : undefined;
}

/** "March 12, 2024" */
export function writeDay(day: string): string {
  return timeProcessing.formatString(day, 'MMMM D, YYYY');
}

/** Counts the days until the given day begins in UTC, rounded up. */
export function daysLeft(day: string): number {
  const leftMs = Date.parse(day) - Date.now();
  return leftMs > 0 ? Math.ceil(leftMs / DAY_MS) : 0;
}

/** The part of the bar that is not filled yet. */
export function percentLeft(day: string): number {
  const days = (Date.parse(day) - Date.parse(timeProcessing.formatToLocaleTime())) / DAY_MS;
  return Math.min(Math.max((days / BAR_DAYS) * 100, 0), MOST_PERCENT_LEFT);
}
