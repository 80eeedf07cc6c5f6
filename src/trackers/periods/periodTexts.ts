import { Range, timeProcessing } from '@/core/dates/timeProcessing';

/** On the time axis: "Mon", the day with which the next week begins, "3/9", or a month's initial. */
export function getAxisText(date: Date, range: Range): string {
  if (range === Range.week) return timeProcessing.utcFormat(date, 'ddd');
  if (range === Range.month) return timeProcessing.getNextUTCDay(date, 'M/D');
  return timeProcessing.utcFormat(date, 'MMM').charAt(0);
}

/** What a dot stands for: "Monday 3/3", the week that ends with its day, "3/2 - 3/8", or "March". */
export function getPeriodText(date: Date, range: Range): string {
  if (range === Range.week) return timeProcessing.utcFormat(date, 'dddd M/D');
  if (range === Range.year) return timeProcessing.utcFormat(date, 'MMMM');
  const firstDay = timeProcessing.getShiftedUTCDate(date, -6, 'day');
  return [firstDay, date].map((day) => timeProcessing.utcFormat(day, 'M/D')).join(' - ');
}
