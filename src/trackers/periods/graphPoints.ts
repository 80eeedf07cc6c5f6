import { roundHundredth } from '@/ui/format/numbers';

/** "2025-03-14". The days of a period are written in UTC. */
export const toDay = (date: Date) => date.toISOString().slice(0, 10);

/** Merges all points after one date and up to the next into one. A date without any gets no point. */
export function mergeByDates<Point>(
  points: Point[],
  dayOf: (point: Point) => string,
  dates: Date[],
  merge: (logged: Point[], day: string) => Point,
): Point[] {
  return dates.map(toDay).flatMap((day, index, days) => {
    const previousDay = days[index - 1] ?? '';
    const logged = points.filter((point) => previousDay < dayOf(point) && dayOf(point) <= day);
    return logged.length === 0 ? [] : [merge(logged, day)];
  });
}

/** The nearest whole number; 0 where a value is missing. */
export function average(values: number[]): number {
  const sum = values.reduce((total, value) => total + value, 0);
  // Round the sum first: 71.3 + 73.6 + 72.6 is 217.49999999999997, so the average would be 72 instead of 73.
  return Math.round(roundHundredth(sum) / values.length) || 0;
}

/** Returns the points that get a dot in the chart. Its line also runs to points outside the period. */
export function withinPeriod<Point>(
  points: Point[],
  dayOf: (point: Point) => string,
  [start, end]: [Date, Date],
): Point[] {
  return points.filter((point) => toDay(start) <= dayOf(point) && dayOf(point) <= toDay(end));
}
