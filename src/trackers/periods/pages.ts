import { Range } from '@/core/dates/timeProcessing';

/** The entries of a period, as the back end lists them. */
export interface RangePage<Entry> {
  data: Entry[];
  /** Counted from 1. */
  currentPage?: number;
  pageSize?: number;
  totalPages?: number;
}

/** A year comes in pages that add up; a shorter range is one page. */
export function joinPages<Entry>(
  range: Range,
  held: RangePage<Entry> | undefined,
  page: RangePage<Entry>,
): RangePage<Entry> {
  if (range !== Range.year) return { data: page.data };
  const isFurther = held && Number(page.currentPage) > 1;
  return isFurther ? { ...page, data: [...held.data, ...page.data] } : page;
}

/** Where the next page begins; nothing after the last one. */
export function nextOffset(range: Range, held: RangePage<unknown> | undefined): number | undefined {
  if (range !== Range.year || !held?.data.length) return undefined;
  const { currentPage = 0, pageSize = 0, totalPages = 0 } = held;
  const offset = currentPage * pageSize;
  return offset > 0 && currentPage < totalPages ? offset : undefined;
}
