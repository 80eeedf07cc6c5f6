import { getTwoDigitsNumber } from '@/trackers/entry/clockTime';

/** How the back end is asked for a month, counted from 1: "01-05-2024". */
export function getMealCalendarTimeframe(month: number, year: number): string {
  return `01-${getTwoDigitsNumber(month)}-${year}`;
}
