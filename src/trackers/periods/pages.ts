import { Range } from '@/core/dates/timeProcessing';
import type { ShownPeriod } from './periodCases';

/** The entries of a period, as the back end lists them. */
export interface RangePage<Entry> {
  data: Entry[];
  /** Counted from 1. */
  currentPage?: number;
  pageSize?: number;
  totalPages?: number;
}

export type PeriodList<Entry> = RangePage<Entry> & ShownPeriod;

/** Appends each further page of a year to the stored list. A shorter range has a single page. */
export function joinPages<Entry>(
  { range, period }: ShownPeriod,
  held: PeriodList<Entry> | undefined,
  page: RangePage<Entry>,
): PeriodList<Entry> {
  if (range !== Range.year) return { data: page.data, range, period };
  const isFurther = held && Number(page.currentPage) > 1;
  return { ...page, range, period, data: isFurther ? [...held.data, ...page.data] : page.data };
}

/** Keeps the list after a failed load, unless it is another period's: it would look like the shown one's. */
export function afterFailure<List extends ShownPeriod>(
  { range, period }: ShownPeriod,
  held: List | undefined,
): List | undefined {
  return held?.range === range && held.period === period ? held : undefined;
}

/** Returns where the next page begins; undefined after the last one. */
export function nextOffset(range: Range, held: RangePage<unknown> | undefined): number | undefined {
  if (range !== Range.year || !held?.data.length) return undefined;
  const { currentPage = 0, pageSize = 0, totalPages = 0 } = held;
  const offset = currentPage * pageSize;
  return offset > 0 && currentPage < totalPages ? offset : undefined;
}
