import { createSelector } from 'reselect';
import { timeProcessing } from '@/core/dates/timeProcessing';
import type { RequestState } from '@/core/store/requestCases';
import { toDay } from './graphPoints';
import { nextOffset, type RangePage } from './pages';
import type { ShownPeriod } from './periodCases';

interface PeriodSource<State> {
  getGraph: (state: State) => ShownPeriod;
  getList: (state: State) => RequestState & { entriesData?: RangePage<unknown> };
  /** Of the member's very first entry: "2025-03-14", as it was logged. */
  getOldestDay: (state: State) => string | undefined;
}

export type PeriodSelectors<State> = ReturnType<typeof periodSelectors<State>>;

function toDates([from, to]: [string | Date, string]): [Date, Date] {
  return [new Date(from), new Date(to)];
}

/** All that follows from the period which a tracker's slice holds. */
export function periodSelectors<State>({ getGraph, getList, getOldestDay }: PeriodSource<State>) {
  const getRange = (state: State) => getGraph(state).range;
  const getPeriod = (state: State) => getGraph(state).period;

  /** The period is counted back from today and its weeks begin as the language has it, so both belong to its identity. */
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
    /** Its first and its last moment. */
    getBounds,
    getAxisDates,
    /** The days just outside the chart, to which its line runs on. */
    getBorderDates,
    /** Axis and border days together. A month that ends with its week has no border of its own at the end. */
    getLineDates,
    /** What the graph is asked for: far enough to fill the first and the last point. */
    getRequestDates: ofPeriod(({ range, period }) =>
      toDates(timeProcessing.getBorderDatesByRange(range, period, true, true)),
    ),
    /** Whole days count, as they do in the back end's lists. */
    getHasEarlierEntries: (state: State) => {
      const oldestDay = getOldestDay(state);
      return oldestDay !== undefined && oldestDay < toDay(getBounds(state)[0]);
    },
    getIsListLoading: (state: State) => getList(state).isLoading,
    getHasListFailed: (state: State) => getList(state).hasFailed,
    /** The list is still empty because its load is under way, or hasn't even begun. */
    getAreRowsComing: (state: State): boolean => {
      const { isLoading, hasFailed, entriesData } = getList(state);
      if (entriesData?.data.length) return false;
      return isLoading || !(entriesData || hasFailed);
    },
    getNextOffset: (state: State) => nextOffset(getRange(state), getList(state).entriesData),
  };
}
