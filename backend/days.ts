import { type Fields, type Operation, Refusal, readText } from './operations';

/** Returns the day as a string such as "2026-03-12". Such strings sort by date. */
export function dayIn(timeZone: string, time: Date): string {
  return new Intl.DateTimeFormat('en-CA', { timeZone, dateStyle: 'short' }).format(time);
}

export function addDays(day: string, count: number): string {
  const date = new Date(`${day}T00:00:00Z`);
  date.setUTCDate(date.getUTCDate() + count);
  return date.toISOString().slice(0, 10);
}

export function lastDayOfMonth(day: string): string {
  const date = new Date(`${day.slice(0, 7)}-01T00:00:00Z`);
  date.setUTCMonth(date.getUTCMonth() + 1, 0);
  return date.toISOString().slice(0, 10);
}

/** "12-03-2026" for "2026-03-12", and the other way round. */
export function turnDay(day: string): string {
  return day.split('-').reverse().join('-');
}

/** False for the 31st of February too. */
export function isDay(text: string): boolean {
  const time = Date.parse(`${text}T00:00:00Z`);
  return !Number.isNaN(time) && new Date(time).toISOString().slice(0, 10) === text;
}

/** Today on the member's phone, whose `X-timestamp` is its wall-clock time in spite of the "Z". */
export function requestDay({ req }: Operation): string {
  const day = req.header('X-timestamp')?.slice(0, 10) ?? '';
  if (!isDay(day)) throw new Refusal(400, '"X-timestamp" must begin with a day like 2025-03-12');
  return day;
}

export function readDay(fields: Fields, name: string): string {
  const day = readText(fields, name);
  if (!isDay(day)) throw new Refusal(400, `"${name}" must be a day like 2025-03-12`);
  return day;
}

/** Reads a day that a tracker sends as "12-03-2026", and returns "2026-03-12". */
export function readLogDay(fields: Fields, name = 'log_date'): string {
  const day = turnDay(readText(fields, name));
  if (!isDay(day)) throw new Refusal(400, `"${name}" must be a day like 12-03-2025`);
  return day;
}
