const HOUR_MS = 60 * 60 * 1000;

/**
 * Midnight, or 1 am where the clocks skip it: a phone's engine takes such a midnight for 11 pm of the day before,
 * so that the next day would never come.
 */
export function startOfDay(date: Date, daysLater = 0): Date {
  const start = new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysLater);
  return start.getHours() === 23 ? new Date(start.getTime() + HOUR_MS) : start;
}
