import { createSelector } from 'reselect';
import { getIsImperial } from '@/app/member/units/selectors';
import { Range, timeProcessing } from '@/core/dates/timeProcessing';
import type { Weight, WeightGraphPoint } from './api';
import type { WeightLogSlice } from './reducer';
import { getWeightEntriesSortedData } from './selectors';
import { sortByTime } from './sortByTime';
import { converterFromGramsToKilos } from './units';

const DAY_MS = 86_400_000;

export const getWeightGraphEntriesState = (state: WeightLogSlice) =>
  state.weightLog.weightGraphEntries;
export const getWeightGraphEntriesLoading = (state: WeightLogSlice) =>
  getWeightGraphEntriesState(state).isLoading;
export const getWeightGraphEntries = (state: WeightLogSlice) =>
  getWeightGraphEntriesState(state).data.weight_logs;
export const getWeightGraphEntriesRange = (state: WeightLogSlice) =>
  getWeightGraphEntriesState(state).range;
export const getWeightGraphEntriesPeriod = (state: WeightLogSlice) =>
  getWeightGraphEntriesState(state).period;
const getHealthyRange = (state: WeightLogSlice) =>
  getWeightGraphEntriesState(state).data.healthy_weight_range;

/** Low and high in the member's unit, both 0 when unknown. */
export const getWeightGraphHealthyRange = createSelector(
  [getHealthyRange, getIsImperial],
  ([low, high, ...rest], isImperial): [number, number] => {
    if (low === undefined || high === undefined || rest.length > 0) return [0, 0];
    return isImperial
      ? [low, high]
      : [converterFromGramsToKilos(low), converterFromGramsToKilos(high)];
  },
);

/** The period is counted back from today and its weeks begin as the language has it, so both belong to its identity. */
const getShownPeriod = createSelector(
  [
    getWeightGraphEntriesRange,
    getWeightGraphEntriesPeriod,
    () => Math.floor(Date.now() / DAY_MS),
    () => timeProcessing.language,
  ],
  (range, period) => ({ range, period }),
);

/** The title above the chart. */
export const getWeightGraphCurrentPeriod = createSelector([getShownPeriod], ({ range, period }) =>
  timeProcessing.getPeriod(range, period),
);

/** Its first and its last moment. */
export const getWeightRangeEntriesSearchedDates = createSelector(
  [getShownPeriod],
  ({ range, period }) => timeProcessing.getDaysFromTo(range, period),
);

/** Whether there is something to go back to. Days count as they were logged, as they do in the back end's lists. */
export const getIsPeriodLessThanCurrent = createSelector(
  [getWeightEntriesSortedData, getWeightRangeEntriesSearchedDates],
  (entries, [firstMoment]) => {
    const oldest = entries.at(-1);
    return oldest !== undefined && oldest.entryDateandTime < firstMoment.toISOString();
  },
);

/** The days on the time axis. */
export const getWeightGraphEntriesDates = createSelector([getShownPeriod], ({ range, period }) =>
  timeProcessing.getDatesByRange(range, period).map((day) => new Date(day)),
);

/** The days just outside the chart, to which its line runs on. */
export const getWeightGraphEntriesSearchedDates = createSelector(
  [getShownPeriod],
  ({ range, period }): [Date, Date] => {
    const [before, after] = timeProcessing.getBorderDatesByRange(range, period);
    return [new Date(before), new Date(after)];
  },
);

/** Far enough to fill the first and the last point. */
export const getWeightGraphEntriesSearchedDatesForRequest = createSelector(
  [getShownPeriod],
  ({ range, period }): [Date, Date] => {
    const [from, to] = timeProcessing.getBorderDatesByRange(range, period, true, true);
    return [new Date(from), new Date(to)];
  },
);

/** Axis and border days together. A month that ends with its week has no border of its own at the end. */
export const getWeightGraphEntriesLineDates = createSelector(
  [getWeightGraphEntriesDates, getWeightGraphEntriesSearchedDates],
  (dates, [before, after]) => {
    const isInside = dates.at(-1)?.getTime() === after.getTime();
    return isInside ? [before, ...dates] : [before, ...dates, after];
  },
);

/** Oldest first, each with its day alone. */
export const getWeightGraphEntriesSortedData = createSelector([getWeightGraphEntries], (points) =>
  sortByTime(points, 'oldest').map((point) => ({
    ...point,
    entryDateandTime: point.entryDateandTime.slice(0, 10),
  })),
);

const toDay = (date: Date) => date.toISOString().slice(0, 10);

function average(points: WeightGraphPoint[], unit: keyof Weight): number {
  const sum = points.reduce((total, { weight }) => total + weight[unit], 0);
  return Math.round(sum / points.length) || 0;
}

/** One point for all that was logged after one of the days and up to the next. */
function averagePerPeriod(points: WeightGraphPoint[], days: string[]): WeightGraphPoint[] {
  return days.flatMap((day, index) => {
    const previousDay = days[index - 1] ?? '';
    const logged = points.filter(
      ({ entryDateandTime }) => previousDay < entryDateandTime && entryDateandTime <= day,
    );
    if (logged.length === 0) return [];
    const weight = {
      weightInPounds: average(logged, 'weightInPounds'),
      weightInKilos: average(logged, 'weightInKilos'),
    };
    return [{ entryDateandTime: day, weight, bmi: 0 }];
  });
}

/** The chart's line. The points of a year are drawn as the back end gives them. */
export const getWeightGraphEntriesFilteredData = createSelector(
  [getWeightGraphEntriesSortedData, getWeightGraphEntriesRange, getWeightGraphEntriesLineDates],
  (points, range, dates) =>
    range === Range.year ? points : averagePerPeriod(points, dates.map(toDay)),
);

/** The chart's dots: the line without its ends outside the chart. */
export const getWeightGraphEntriesDotData = createSelector(
  [getWeightGraphEntriesFilteredData, getWeightGraphEntriesSearchedDates],
  (points, borders) => {
    const borderDays = borders.map(toDay);
    return points.filter(({ entryDateandTime }) => !borderDays.includes(entryDateandTime));
  },
);
