/*
 * Builds the query parameters for a tracker's entries and the shape of the answer. `dayQuery`
 * writes the bounds as UTC days, `pageQuery` adds the paging, and `rangePage` describes the page
 * that comes back.
 */
import { Range, timeProcessing } from '@/core/dates/timeProcessing';
import {
  listOrNothingYet,
  number,
  optional,
  record,
  type Shape,
  unlessRefused,
} from '@/core/http/shapes';
import type { RangePage } from './pages';

/** One entry a day is allowed, so this is a whole month. */
const MONTH_LIMIT = 31;

export interface DayRange {
  days_from: Date;
  days_to: Date;
}

export interface PageQuery {
  limit?: number;
  offset?: number;
}

export type RangeQuery = DayRange & PageQuery;

export function dayQuery({ days_from, days_to }: DayRange) {
  const day = (date: Date) => timeProcessing.utcFormat(date, 'DD-MM-YYYY');
  return { days_from: day(days_from), days_to: day(days_to) };
}

/** Only a year is asked for page by page. */
export function pageQuery(range: Range, page: PageQuery | undefined): PageQuery {
  // Without a page, a year starts at offset 0; `{ offset: 2 }` replaces that. Other ranges ignore
  // `page`.
  return range === Range.year ? { offset: 0, ...page } : { limit: MONTH_LIMIT };
}

export function rangePage<Entry>(entry: Shape<Entry>) {
  const page = record({
    data: listOrNothingYet(entry),
    currentPage: optional(number),
    pageSize: optional(number),
    totalPages: optional(number),
  });
  // The paging fields may be missing; `nextOffset` then counts them as 0 and finds no further
  // page.
  return unlessRefused(page as Shape<RangePage<Entry>>);
}
