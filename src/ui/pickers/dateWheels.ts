import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { type DateLimits, onDay } from './calendarDays';
import type { WheelItem } from './wheelOptions';

export interface DateWheel {
  name: string;
  items: WheelItem[];
  /** The date's current value on this wheel. */
  value: number;
  /** Returns the date with another value on this wheel. */
  turn: (date: Date, value: number) => Date;
}

const FIRST_YEAR = 1900;
const LAST_YEAR = 2100;

function itemsBetween(first: number, last: number, title: (value: number) => string): WheelItem[] {
  return Array.from({ length: last - first + 1 }, (_, index) => ({
    title: title(first + index),
    value: first + index,
  }));
}

/** Month, day and year, or in Spanish day, month and year. */
export function dayWheels(date: Date, { minimumDate, maximumDate }: DateLimits): DateWheel[] {
  const [year, month, day] = [date.getFullYear(), date.getMonth(), date.getDate()];
  const firstYear = minimumDate?.getFullYear() ?? Math.min(FIRST_YEAR, year);
  const lastYear = maximumDate?.getFullYear() ?? Math.max(LAST_YEAR, year);
  const monthWheel: DateWheel = {
    name: 'month',
    items: itemsBetween(0, 11, (value) => timeProcessing.format(new Date(2000, value, 1), 'MMMM')),
    value: month,
    turn: (from, value) => onDay(from, from.getFullYear(), value, from.getDate()),
  };
  const dayWheel: DateWheel = {
    name: 'day',
    items: itemsBetween(1, 31, String),
    value: day,
    turn: (from, value) => onDay(from, from.getFullYear(), from.getMonth(), value),
  };
  const yearWheel: DateWheel = {
    name: 'year',
    items: itemsBetween(firstYear, lastYear, String),
    value: year,
    turn: (from, value) => onDay(from, value, from.getMonth(), from.getDate()),
  };
  return timeProcessing.language === 'es'
    ? [dayWheel, monthWheel, yearWheel]
    : [monthWheel, dayWheel, yearWheel];
}

function atTime(date: Date, hours: number, minutes: number): Date {
  const moved = new Date(date);
  moved.setHours(hours, minutes);
  return moved;
}

/** Returns 0 for am and 12 for pm. */
const periodOf = (date: Date) => (date.getHours() >= 12 ? 12 : 0);

export function timeWheels(date: Date): DateWheel[] {
  return [
    {
      name: 'hour',
      items: itemsBetween(0, 11, (value) => String(value || 12)),
      value: date.getHours() % 12,
      turn: (from, value) => atTime(from, value + periodOf(from), from.getMinutes()),
    },
    {
      name: 'minute',
      items: itemsBetween(0, 59, (value) => String(value).padStart(2, '0')),
      value: date.getMinutes(),
      turn: (from, value) => atTime(from, from.getHours(), value),
    },
    {
      name: 'period',
      items: [
        { title: i18nService.t('trackers.meal.am'), value: 0 },
        { title: i18nService.t('trackers.meal.pm'), value: 12 },
      ],
      value: periodOf(date),
      turn: (from, value) => atTime(from, (from.getHours() % 12) + value, from.getMinutes()),
    },
  ];
}
