import { startOfDay } from '@/platform/timeZone/startOfDay';
import { dayjs } from './dayjs';

const MINUTE_MS = 60_000;

/** A date whose UTC fields show the phone's local time. */
function wallClock(date: Date): Date {
  return new Date(date.getTime() - date.getTimezoneOffset() * MINUTE_MS);
}

function toTheSecond(isoText: string): string {
  return isoText.replace(/\.\d+Z$/, 'Z');
}

/** "2024-01-05T09:03:09Z" at 09:03:09 on the phone: the tracker back end wants local time and the "Z" all the same. */
export function getDateISOStringWithTimezone(date: Date): string {
  return toTheSecond(getDateFullISOStringWithTimezone(date));
}

export function getDateFullISOStringWithTimezone(date: Date): string {
  return wallClock(date).toISOString();
}

/** The moment at which today began on the phone, in UTC. */
export function getZeroDateISOString(): string {
  return toTheSecond(startOfDay(new Date()).toISOString());
}

export function getDateISOStringWithoutTimezoneWithMill(date: Date): string {
  return date.toISOString();
}

/** A date whose local fields show the wall-clock time of UTC. */
export function getDateWithTimezone(date: Date): Date {
  return new Date(date.getTime() + date.getTimezoneOffset() * MINUTE_MS);
}

/** "Jan 5, 2024" */
export function getDateStringUSFormat(date: Date): string {
  return dayjs(date).format('MMM D, YYYY');
}

/** Positive west of UTC: 300 in New York in winter. */
export function getTimezoneOffsetInMinutes(): number {
  return new Date().getTimezoneOffset();
}
