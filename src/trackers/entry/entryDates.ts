import { DAY_MS } from '@/core/dates/timeProcessing';
import { startOfDay } from '@/platform/timeZone/startOfDay';

/** "17-12-2026" gives "2026-12-17", and the other way round. */
export function getCorrectDate(date: string): string {
  return date.split('-').reverse().join('-');
}

/** How analytics wants the time of a note: "17-12-2026" and "08:05:00", as they stand, with a "Z" all the same. */
export function transformDateAndTimeToIsoFormat(date: string, time: string): string {
  return `${getCorrectDate(date)}T${time}.000Z`;
}

/** The text of a picked date: "Thu Dec 17 2026 08:05:00 GMT-0500". Its blanks tell it from a stored one. */
export function pickedDateText(date: Date): string {
  return date.toString().replace(/ \(.*/, '');
}

/** A stored "2026-12-17" or "2026-12-17T08:05:00" as the phone's local time, so that it shows the same digits everywhere. */
export function readStoredDate(text: string): Date {
  const [year = 0, month = 1, ...rest] = (text.match(/\d+/g) ?? []).map(Number);
  const [day = 1, hour = 0, minute = 0, second = 0] = rest;
  const date = new Date(year, month - 1, day, hour, minute, second);
  // A phone's engine takes a midnight that the clocks skip for 11 pm of the day before.
  return date.getDate() === day ? date : startOfDay(date, 1);
}

/** For the events of the weight tracker: days since the newest entry, to the nearest one. The newest comes first. */
export function getDaysSinceEntry(entries: readonly { entryDateandTime: string }[]): string | null {
  const [newest] = entries;
  if (!newest) return null;
  const loggedAt = Date.parse(newest.entryDateandTime.replace(' ', 'T'));
  return String(Math.round((Date.now() - loggedAt) / DAY_MS));
}

/** For the events of the other trackers: calendar days since the newest entry. The newest comes first. */
export function getDaysSinceEntryForTracker(
  entries: readonly { log_date: string }[],
): number | null {
  const [newest] = entries;
  if (!newest) return null;
  const today = new Date();
  // Counted in UTC, where every day has 24 hours.
  const todayUTC = Date.UTC(today.getFullYear(), today.getMonth(), today.getDate());
  return (todayUTC - Date.parse(newest.log_date)) / DAY_MS;
}
