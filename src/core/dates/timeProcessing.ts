import type { Dayjs, ManipulateType } from 'dayjs';
import { startOfDay } from '@/platform/timeZone/startOfDay';
import { DateFormatter, type DateInput } from './DateFormatter';
import { dayjs } from './dayjs';

/** The span of time that a tracker's graph shows. */
export enum Range {
  week,
  month,
  year,
}

export const DAY_MS = 24 * 60 * 60 * 1000;

const UNITS = { [Range.week]: 'week', [Range.month]: 'month', [Range.year]: 'year' } as const;
const DAY = 'YYYY-MM-DD';
const SHORT_DAY = 'MMM D';
const FULL_DAY = 'MMM D, YYYY';

/** Parses the two usual formats without Day.js, for speed: sorting a long history parses tens of thousands of dates. */
function milliseconds(value: DateInput): number {
  if (typeof value === 'string') {
    if (value.length === DAY.length) return Date.parse(`${value}T00:00`);
    if (value.endsWith('Z')) return Date.parse(value);
  }
  return dayjs(value).valueOf();
}

function difference(a: DateInput, b: DateInput): number {
  return milliseconds(a) - milliseconds(b);
}

/**
 * The app's one date service. A graph shows a `range`; its `period` is the number of weeks, months or years back from
 * today on the phone. The member's language decides on which day a week begins. The days of a period are formatted in
 * UTC, so that no time zone shifts them.
 */
class TimeProcessing extends DateFormatter {
  compareDates = difference;
  compareString = difference;

  isBefore(a: DateInput, b: DateInput): boolean {
    return new Date(a) < new Date(b);
  }

  /** Hours east of UTC. */
  getDeviceTimeZoneOffset(): number {
    return dayjs().utcOffset() / 60;
  }

  getNextDay(value: DateInput, pattern: string): string {
    return this.write(dayjs(value).add(1, 'day'), pattern);
  }

  getNextUTCDay(value: DateInput, pattern: string): string {
    return this.write(dayjs(value).utc().add(1, 'day'), pattern);
  }

  getShiftedUTCDate(value: DateInput, amount: number, unit: ManipulateType): Date {
    return dayjs(value).utc().add(amount, unit).toDate();
  }

  getFirstDayOfNextMonth(value: DateInput): string {
    return dayjs(value).locale(this.language).add(1, 'month').endOf('week').format(DAY);
  }

  getTodaysDateAtMidnight(): Date {
    return startOfDay(new Date());
  }

  getTomorrowsDateAtMidnight(): Date {
    return startOfDay(new Date(), 1);
  }

  getLastTodaysTime(): Date {
    return dayjs().endOf('day').millisecond(59).toDate();
  }

  /** If that month is too short, the date overflows into the next one: 31 August gives early March. */
  getSixMonthsAgoDateAtMidnight(): Date {
    const date = this.getTodaysDateAtMidnight();
    date.setMonth(date.getMonth() - 6);
    return date;
  }

  getMidnightTime(): number {
    return this.getTomorrowsDateAtMidnight().getTime() - Date.now();
  }

  getDaysFromTo(range: Range, period: number): [Date, Date] {
    const { start, end } = this.bounds(range, period);
    return [start.toDate(), end.toDate()];
  }

  /** The dates on a graph's axis: each day of a week, the week ends in a month, the month ends of a year. */
  getDatesByRange(range: Range, period: number): string[] {
    const { start, end } = this.bounds(range, period);
    const days = (dates: Dayjs[]) => dates.map((date) => date.format(DAY));
    switch (range) {
      case Range.week:
        return days(count(7).map((index) => start.add(index, 'day')));
      case Range.month: {
        const weekEnds = count(5).map((index) => start.endOf('week').add(index, 'week'));
        return days(weekEnds.filter((date) => date.startOf('day').isBefore(end)));
      }
      case Range.year:
        return days(count(12).map((index) => start.add(index, 'month').endOf('month')));
    }
  }

  /**
   * Returns the dates just outside a graph, to which its line is continued. With both flags, returns the days between
   * which data is requested: they reach back far enough to fill the first point.
   */
  getBorderDatesByRange(
    range: Range,
    period: number,
    widen = false,
    forRequest = false,
  ): [string | Date, string] {
    const { start, end } = this.bounds(range, period);
    switch (range) {
      case Range.week:
        return [start.subtract(1, 'day').format(DAY), end.add(1, 'day').format(DAY)];
      case Range.month: {
        const before = start.endOf('week').subtract(forRequest ? 2 : 1, 'week');
        return [before.format(DAY), end.endOf('week').format(DAY)];
      }
      case Range.year: {
        const before = start.subtract(widen ? 2 : 1, 'month').endOf('month');
        const after = end.add(1, 'month').format(DAY);
        return [forRequest ? before.add(1, 'day').toDate() : before.format(DAY), after];
      }
    }
  }

  /** "Jan 7 - Jan 13, 2024", "January 2024" or "2024". */
  getPeriod(range: Range, period: number): string {
    const { start, end } = this.bounds(range, period);
    if (range === Range.year) return start.format('YYYY');
    if (range === Range.month) return start.format('MMMM YYYY');
    const firstDay = start.format(start.year() === end.year() ? SHORT_DAY : FULL_DAY);
    return `${firstDay} - ${end.format(FULL_DAY)}`;
  }

  /** How analytics names a period: ["2", "2024"] for a week, ["january", "2024"], "2024". */
  getOriginalValue(range: Range, period: number): string | string[] {
    if (range === Range.year) return this.getPeriod(range, period);
    if (range === Range.month) return this.getPeriod(range, period).toLowerCase().split(' ');
    // Day.js counts the very last moment before week 1 as week 0.
    const lastDay = this.bounds(range, period).end.startOf('day');
    return [lastDay.format('w'), lastDay.format('YYYY')];
  }

  isThisPeriod(date: DateInput, range: Range): boolean {
    return this.isPeriodUpTo(date, range, 0);
  }

  /** Here a month begins with the week that holds its first day. */
  isPeriodUpTo(date: DateInput, range: Range, period: number): boolean {
    const { start, end } = this.bounds(range, period);
    const first = range === Range.month ? start.startOf('week') : start;
    const moment = milliseconds(date);
    return first.valueOf() <= moment && moment <= end.valueOf();
  }

  private bounds(range: Range, period: number): { start: Dayjs; end: Dayjs } {
    const unit = UNITS[range];
    const moment = dayjs().utc(true).locale(this.language).subtract(period, unit);
    return { start: moment.startOf(unit), end: moment.endOf(unit) };
  }
}

/** 0, 1, 2 … */
function count(length: number): number[] {
  return Array.from({ length }, (_, index) => index);
}

export const timeProcessing = new TimeProcessing();
