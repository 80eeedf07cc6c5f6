/**
 * Words the distance between a date and now in the longest unit that fits, so `UNITS` must run
 * from long to short.
 */
const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;

const UNITS = [
  { name: 'year', length: 365 * DAY },
  { name: 'month', length: 30 * DAY },
  { name: 'day', length: DAY },
];

/** "1 second ago", "today", "yesterday", "3 days ago", "2 months ago". */
export function formattedDate(date: Date | number): string {
  const then = new Date(date);
  const now = new Date();
  const distance = Math.abs(now.getTime() - then.getTime());
  if (Math.round(distance / SECOND) === 1) return '1 second ago';
  const unit = UNITS.find(({ length }) => distance >= length);
  // Less than 24 hours can still cross midnight, so the calendar day decides.
  if (!unit) return then.getDate() === now.getDate() ? 'today' : 'yesterday';
  // Rounds: 30 hours count as 1 day, 36 as 2.
  const count = Math.round(distance / unit.length);
  if (unit.name === 'day' && count === 1) return 'yesterday';
  return `${count} ${unit.name}${count === 1 ? '' : 's'} ago`;
}
