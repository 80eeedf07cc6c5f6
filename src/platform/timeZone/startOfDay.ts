const HOUR_MS = 60 * 60 * 1000;

/**
 * Returns midnight, or 1 am where DST skips midnight. Hermes resolves a skipped midnight to 23:00 of the previous day,
 * so that the next day would never come.
 */
export function startOfDay(date: Date, daysLater = 0): Date {
  const start = new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysLater);
  return start.getHours() === 23 ? new Date(start.getTime() + HOUR_MS) : start;
}
