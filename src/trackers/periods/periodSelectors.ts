import { createSelector } from 'reselect';
import { timeProcessing } from '@/core/dates/timeProcessing';
import type { RequestState } from '@/core/store/requestCases';
import { toDay } from './graphPoints';
import { nextOffset, type RangePage } from './pages';
import type { ShownPeriod } from './periodCases';

interface PeriodSource<State> {
  getGraph: (state: State) => ShownPeriod;
  getList: (state: State) => RequestState & { entriesData?: RangePage<unknown> };
  /** The day of the member's very first entry, as it was logged: "2025-03-14". */
  getOldestDay: (state: State) => string | undefined;
}

export type PeriodSelectors<State> = ReturnType<typeof periodSelectors<State>>;

function toDates([from, to]: [string | Date, string]): [Date, Date] {
  return [new Date(from), new Date(to)];
}

/** Creates the selectors for the period that a tracker's slice has stored. */
export function periodSelectors<State>({ getGraph, getList, getOldestDay }: PeriodSource<State>) {
  const getRange = (state: State) => getGraph(state).range;
  const getPeriod = (state: State) => getGraph(state).period;

  /**
   * Memoised until the range, the period, the date or the language changes: periods count back from today, and the
   * language decides on which day a week begins.
   */
  const ofPeriod = <Result>(derive: (shown: ShownPeriod) => Result): ((state: State) => Result) =>
    createSelector(
      [
        getRange,
        getPeriod,
        () => timeProcessing.formatToLocaleTime(),
        () => timeProcessing.language,
      ],
      (range, period) => derive({ range, period }),
    );

  const getBounds = ofPeriod(({ range, period }) => timeProcessing.getDaysFromTo(range, period));
  const getAxisDates = ofPeriod(({ range, period }) =>
    timeProcessing.getDatesByRange(range, period).map((day) => new Date(day)),
  );
  const getBorderDates = ofPeriod(({ range, period }) =>
    toDates(timeProcessing.getBorderDatesByRange(range, period)),
  );
  const getLineDates: (state: State) => Date[] = createSelector(
    [getAxisDates, getBorderDates],
    (dates, [before, after]) => {
      const isInside = dates.at(-1)?.getTime() === after.getTime();
      return isInside ? [before, ...dates] : [before, ...dates, after];
    },
  );

  return {
    getRange,
    getPeriod,
    getTitle: ofPeriod(({ range, period }) => timeProcessing.getPeriod(range, period)),
    /** The first and the last moment of the period. */
    getBounds,
    getAxisDates,
    /** The days just outside the chart, to which its line is continued. */
    getBorderDates,
    /** Axis and border days together. If a month ends with a week, the last axis day is also the border day. */
    getLineDates,
    /** The dates between which graph data is requested: far enough apart to fill the first and the last point. */
    getRequestDates: ofPeriod(({ range, period }) =>
      toDates(timeProcessing.getBorderDatesByRange(range, period, true, true)),
    ),
    /** Compares whole days, as the back end's lists do. */
    getHasEarlierEntries: (state: State) => {
      const oldestDay = getOldestDay(state);
      return oldestDay !== undefined && oldestDay < toDay(getBounds(state)[0]);
    },
    getIsListLoading: (state: State) => getList(state).isLoading,
    getHasListFailed: (state: State) => getList(state).hasFailed,
    /** True while the list is empty and its load is running or hasn't begun. */
    getAreRowsComing: (state: State): boolean => {
      const { isLoading, hasFailed, entriesData } = getList(state);
      if (entriesData?.data.length) return false;
      return isLoading || !(entriesData || hasFailed);
    },
    getNextOffset: (state: State) => nextOffset(getRange(state), getList(state).entriesData),
  };
}
