import { Range, timeProcessing } from '@/core/dates/timeProcessing';

/** Returns a label for the time axis: "Mon" in a week, "3/9" in a month (the next week's first day), "M" in a year. */
export function getAxisText(date: Date, range: Range): string {
  if (range === Range.week) return timeProcessing.utcFormat(date, 'ddd');
  if (range === Range.month) return timeProcessing.getNextUTCDay(date, 'M/D');
  return timeProcessing.utcFormat(date, 'MMM').charAt(0);
}

/** Returns what a dot stands for: "Monday 3/3", "March" or, for the week that ends on its date, "3/2 - 3/8". */
export function getPeriodText(date: Date, range: Range): string {
  if (range === Range.week) return timeProcessing.utcFormat(date, 'dddd M/D');
  if (range === Range.year) return timeProcessing.utcFormat(date, 'MMMM');
  const firstDay = timeProcessing.getShiftedUTCDate(date, -6, 'day');
  return [firstDay, date].map((day) => timeProcessing.utcFormat(day, 'M/D')).join(' - ');
}
