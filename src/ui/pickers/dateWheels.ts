import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { type DateLimits, onDay } from './calendarDays';
import type { WheelItem } from './wheelOptions';

export interface DateWheel {
  name: string;
  items: WheelItem[];
  /** The value at which the date stands. */
  value: number;
  choose: (value: number) => Date;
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
    choose: (value) => onDay(date, year, value, day),
  };
  const dayWheel: DateWheel = {
    name: 'day',
    items: itemsBetween(1, 31, String),
    value: day,
    choose: (value) => onDay(date, year, month, value),
  };
  const yearWheel: DateWheel = {
    name: 'year',
    items: itemsBetween(firstYear, lastYear, String),
    value: year,
    choose: (value) => onDay(date, value, month, day),
  };
  return timeProcessing.language === 'es'
    ? [dayWheel, monthWheel, yearWheel]
    : [monthWheel, dayWheel, yearWheel];
}

export function timeWheels(date: Date): DateWheel[] {
  const [hours, minutes] = [date.getHours(), date.getMinutes()];
  const at = (newHours: number, newMinutes: number) => {
    const moved = new Date(date);
    moved.setHours(newHours, newMinutes);
    return moved;
  };
  const afternoon = hours >= 12 ? 12 : 0;
  return [
    {
      name: 'hour',
      items: itemsBetween(0, 11, (value) => String(value || 12)),
      value: hours % 12,
      choose: (value) => at(value + afternoon, minutes),
    },
    {
      name: 'minute',
      items: itemsBetween(0, 59, (value) => String(value).padStart(2, '0')),
      value: minutes,
      choose: (value) => at(hours, value),
    },
    {
      name: 'period',
      items: [
        { title: i18nService.t('trackers.meal.am'), value: 0 },
        { title: i18nService.t('trackers.meal.pm'), value: 12 },
      ],
      value: afternoon,
      choose: (value) => at((hours % 12) + value, minutes),
    },
  ];
}
