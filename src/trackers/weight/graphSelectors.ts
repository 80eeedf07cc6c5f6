import { createSelector } from 'reselect';
import { getIsImperial } from '@/app/member/units/selectors';
import { Range } from '@/core/dates/timeProcessing';
import { average, mergeByDates, withinPeriod } from '@/trackers/periods/graphPoints';
import { periodSelectors } from '@/trackers/periods/periodSelectors';
import { roundTenth } from '@/ui/format/numbers';
import type { WeightGraphPoint } from './api';
import type { WeightLogSlice } from './reducer';
import { getWeightEntriesSortedData, getWeightRangeEntriesState } from './selectors';
import { sortByTime } from './sortByTime';
import { converterFromGramsToKilos, GRAMS_PER_POUND } from './units';

export const getWeightGraphEntriesState = (state: WeightLogSlice) =>
  state.weightLog.weightGraphEntries;
export const getWeightGraphEntriesLoading = (state: WeightLogSlice) =>
  getWeightGraphEntriesState(state).isLoading;
export const getWeightGraphEntries = (state: WeightLogSlice) =>
  getWeightGraphEntriesState(state).data.weight_logs;
const getHealthyRange = (state: WeightLogSlice) =>
  getWeightGraphEntriesState(state).data.healthy_weight_range;

/** Tells grams from pounds: a healthy weight is some hundred pounds, but tens of thousands of grams. */
const LEAST_GRAMS = 1000;

/** Low and high in the member's unit, both 0 when unknown. */
export const getWeightGraphHealthyRange = createSelector(
  [getHealthyRange, getIsImperial],
  ([low, high, ...rest], isImperial): [number, number] => {
    if (low === undefined || high === undefined || rest.length > 0) return [0, 0];
    // The range comes without its unit, and the member may have changed units since, also on another phone.
    const isInPounds = high < LEAST_GRAMS;
    const inMembersUnit = (weight: number) => {
      if (isImperial) return isInPounds ? weight : roundTenth(weight / GRAMS_PER_POUND);
      return converterFromGramsToKilos(isInPounds ? weight * GRAMS_PER_POUND : weight);
    };
    return [inMembersUnit(low), inMembersUnit(high)];
  },
);

export const weightPeriodSelectors = periodSelectors({
  getGraph: getWeightGraphEntriesState,
  getList: getWeightRangeEntriesState,
  getOldestDay: (state) => getWeightEntriesSortedData(state).at(-1)?.entryDateandTime.slice(0, 10),
});

export const {
  getRange: getWeightGraphEntriesRange,
  getPeriod: getWeightGraphEntriesPeriod,
  getTitle: getWeightGraphCurrentPeriod,
  getBounds: getWeightRangeEntriesSearchedDates,
  getAxisDates: getWeightGraphEntriesDates,
  getBorderDates: getWeightGraphEntriesSearchedDates,
  getLineDates: getWeightGraphEntriesLineDates,
  getRequestDates: getWeightGraphEntriesSearchedDatesForRequest,
  getHasEarlierEntries: getIsPeriodLessThanCurrent,
} = weightPeriodSelectors;

/** Oldest first. Each point's date is cut down to the day. */
export const getWeightGraphEntriesSortedData = createSelector([getWeightGraphEntries], (points) =>
  sortByTime(points, 'oldest').map((point) => ({
    ...point,
    entryDateandTime: point.entryDateandTime.slice(0, 10),
  })),
);

const dayOf = (point: WeightGraphPoint) => point.entryDateandTime;

function averagePoint(logged: WeightGraphPoint[], day: string): WeightGraphPoint {
  const weight = {
    weightInPounds: average(logged.map((point) => point.weight.weightInPounds)),
    weightInKilos: average(logged.map((point) => point.weight.weightInKilos)),
  };
  return { entryDateandTime: day, weight, bmi: 0 };
}

/** The chart's line. The points of a year are drawn as the back end gives them. */
export const getWeightGraphEntriesFilteredData = createSelector(
  [getWeightGraphEntriesSortedData, getWeightGraphEntriesRange, getWeightGraphEntriesLineDates],
  (points, range, dates) =>
    range === Range.year ? points : mergeByDates(points, dayOf, dates, averagePoint),
);

export const getWeightGraphEntriesDotData = createSelector(
  [getWeightGraphEntriesFilteredData, getWeightRangeEntriesSearchedDates],
  (points, bounds) => withinPeriod(points, dayOf, bounds),
);
