import { DAY_MS } from '@/core/dates/timeProcessing';
import { startOfDay } from '@/platform/timeZone/startOfDay';

/** "17-12-2026" gives "2026-12-17", and the other way round. */
export function getCorrectDate(date: string): string {
  return date.split('-').reverse().join('-');
}

/** "17-12-2026" and "08:05:00" give "2026-12-17T08:05:00.000Z" for analytics: local time, despite the "Z". */
export function transformDateAndTimeToIsoFormat(date: string, time: string): string {
  return `${getCorrectDate(date)}T${time}.000Z`;
}

/** Formats a picked date: "Thu Dec 17 2026 08:05:00 GMT-0500". The spaces distinguish it from a stored date. */
export function pickedDateText(date: Date): string {
  return date.toString().replace(/ \(.*/, '');
}

/** Parses a stored "2026-12-17" or "2026-12-17T08:05:00" as local time: it shows the same digits in every time zone. */
export function readStoredDate(text: string): Date {
  const [year = 0, month = 1, ...rest] = (text.match(/\d+/g) ?? []).map(Number);
  const [day = 1, hour = 0, minute = 0, second = 0] = rest;
  const date = new Date(year, month - 1, day, hour, minute, second);
  // Hermes resolves a midnight that DST skips to 23:00 of the previous day.
  return date.getDate() === day ? date : startOfDay(date, 1);
}

/** For the weight tracker's analytics: the days since the newest entry, rounded. Expects the newest entry first. */
export function getDaysSinceEntry(entries: readonly { entryDateandTime: string }[]): string | null {
  const [newest] = entries;
  if (!newest) return null;
  const loggedAt = Date.parse(newest.entryDateandTime.replace(' ', 'T'));
  return String(Math.round((Date.now() - loggedAt) / DAY_MS));
}

/** For the other trackers' analytics: the calendar days since the newest entry. Expects the newest entry first. */
export function getDaysSinceEntryForTracker(
  entries: readonly { log_date: string }[],
): number | null {
  const [newest] = entries;
  if (!newest) return null;
  const today = new Date();
  // Count in UTC, where every day has 24 hours: there is no DST.
  const todayUTC = Date.UTC(today.getFullYear(), today.getMonth(), today.getDate());
  return (todayUTC - Date.parse(newest.log_date)) / DAY_MS;
}
