import { timeProcessing } from '@/core/dates/timeProcessing';
import { startOfDay } from '@/platform/timeZone/startOfDay';

export interface DateLimits {
  minimumDate?: Date;
  maximumDate?: Date;
}

/** What `MonthPage` passes to the component that renders a day. */
export interface MonthDay {
  date: Date;
  /** For a screen reader. */
  label: string;
  isToday: boolean;
  isChosen: boolean;
  /** Absent for a day outside the limits. */
  onPress?: () => void;
}

export function longDate(date: Date): string {
  const pattern =
    timeProcessing.language === 'es' ? 'dddd, D [de] MMMM [de] YYYY' : 'dddd, MMMM D, YYYY';
  return timeProcessing.format(date, pattern);
}

/** `month` counts from 0, as in `Date`. Uses noon, because DST skips some midnights. */
function daysInMonth(year: number, month: number): number {
  return new Date(year, month + 1, 0, 12).getDate();
}

/** The rows of a month's page. Weekday 0 is Sunday; places outside the month are 0. */
export function weeksOfMonth(year: number, month: number, firstWeekday: 0 | 1): number[][] {
  const days = daysInMonth(year, month);
  const before = (new Date(year, month, 1, 12).getDay() - firstWeekday + 7) % 7;
  return Array.from({ length: Math.ceil((before + days) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = week * 7 + weekday - before + 1;
      return day >= 1 && day <= days ? day : 0;
    }),
  );
}

/** Returns the same time on another day. If the month is too short for `day`, it is the month's last day. */
export function onDay(date: Date, year: number, month: number, day: number): Date {
  const moved = new Date(date);
  const wanted = Math.min(day, daysInMonth(year, month));
  moved.setFullYear(year, month, wanted);
  // Hermes resolves a midnight that DST skips to 23:00 of the previous day.
  return moved.getDate() === wanted ? moved : startOfDay(moved, 1);
}

export function addDays(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(date.getDate() + days);
  return moved;
}

export function addMonths(date: Date, months: number): Date {
  return onDay(date, date.getFullYear(), date.getMonth() + months, date.getDate());
}

export function withinLimits(date: Date, { minimumDate, maximumDate }: DateLimits): Date {
  if (maximumDate && date > maximumDate) return maximumDate;
  if (minimumDate && date < minimumDate) return minimumDate;
  return date;
}

/** The date itself, or the same time on the nearest day that may be chosen. */
export function onAllowedDay(date: Date, limits: DateLimits): Date {
  const nearest = withinLimits(date, limits);
  return onDay(date, nearest.getFullYear(), nearest.getMonth(), nearest.getDate());
}

export function isSameMonth(a: Date, b: Date): boolean {
  return a.getMonth() === b.getMonth() && a.getFullYear() === b.getFullYear();
}

export function isSameDay(a: Date, b: Date): boolean {
  return a.getDate() === b.getDate() && isSameMonth(a, b);
}
