import { addDays, isDay, lastDayOfMonth, turnDay } from './days';
import { type Operation, Refusal } from './operations';

// What the histories of weight and steps have in common.

export function readRange(context: Operation) {
  const from = turnDay(context.req.query('days_from') ?? '');
  const to = turnDay(context.req.query('days_to') ?? '');
  if (!isDay(from) || !isDay(to)) {
    throw new Refusal(400, '"days_from" and "days_to" must look like 14-03-2025');
  }
  return { holds: (day: string) => from <= day && day <= to, isYear: to > addDays(from, 100) };
}

/** Returns all entries or, if the request names a range of days, one page of the entries in it. */
export function listAnswer<Entry>(
  context: Operation,
  entries: Entry[],
  dayOf: (entry: Entry) => string,
) {
  if (context.req.query('days_from') === undefined) return { data: entries };

  const { holds } = readRange(context);
  const pageSize = Number(context.req.query('limit') ?? 30);
  const offset = Number(context.req.query('offset') ?? 0);
  if (!(pageSize > 0) || !(offset >= 0)) throw new Refusal(400, 'No such page');
  const inRange = entries.filter((entry) => holds(dayOf(entry)));
  return {
    data: inRange.slice(offset, offset + pageSize),
    currentPage: Math.floor(offset / pageSize) + 1,
    pageSize,
    totalPages: Math.ceil(inRange.length / pageSize),
  };
}

/** A year's graph has one point a month, on the month's last day. */
export function byMonthEnd<Entry>(entries: Entry[], dayOf: (entry: Entry) => string) {
  const endOf = (entry: Entry) => lastDayOfMonth(dayOf(entry));
  return [...new Set(entries.map(endOf))].map((monthEnd) => ({
    monthEnd,
    logged: entries.filter((entry) => endOf(entry) === monthEnd),
  }));
}
