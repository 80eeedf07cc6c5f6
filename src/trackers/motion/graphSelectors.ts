/*
 * Derives what the steps chart draws from the graph entries in the store. The points are sorted by
 * day, averaged per line date if the range is a month, and then cut down to the period's bounds
 * for the dots. The line is read before that cut, so it can run on beyond the first and last dot.
 * Period and date selectors are built once from the graph's and the list's state and get motion's
 * own names here.
 */
import { createSelector } from 'reselect';
import { Range, timeProcessing } from '@/core/dates/timeProcessing';
import { average, mergeByDates, withinPeriod } from '@/trackers/periods/graphPoints';
import { periodSelectors } from '@/trackers/periods/periodSelectors';
import { compareTexts } from '@/ui/format/texts';
import type { MotionGraphPoint } from './api';
import type { MotionSlices } from './reducer';
import { getMotionEntriesSortedData, getMotionRangeEntriesState } from './selectors';

export const getMotionGraphEntriesState = (state: MotionSlices) =>
  state.motionTracker.motionGraphEntries;
export const getMotionGraphEntriesLoading = (state: MotionSlices) =>
  getMotionGraphEntriesState(state).isLoading;
export const getMotionGraphEntries = (state: MotionSlices) =>
  getMotionGraphEntriesState(state).entries;

export const motionPeriodSelectors = periodSelectors({
  getGraph: getMotionGraphEntriesState,
  getList: getMotionRangeEntriesState,
  // Takes the last entry as the oldest, so the sorted list must stay newest first. Without entries
  // this is undefined.
  getOldestDay: (state) => getMotionEntriesSortedData(state).at(-1)?.log_date,
});

export const {
  getRange: getMotionGraphEntriesRange,
  getPeriod: getMotionGraphEntriesPeriod,
  getTitle: getMotionGraphCurrentPeriod,
  getBounds: getMotionRangeEntriesSearchedDates,
  getAxisDates: getMotionGraphEntriesDates,
  getBorderDates: getMotionGraphEntriesSearchedDates,
  getLineDates: getMotionGraphEntriesLineDates,
  getRequestDates: getMotionGraphEntriesSearchedDatesForRequest,
  getHasEarlierEntries: getIsPeriodLessThanCurrent,
} = motionPeriodSelectors;

/** How analytics names the period that is shown. */
export const getMomentTealiumOriginalValue = (state: MotionSlices) =>
  timeProcessing.getOriginalValue(
    getMotionGraphEntriesRange(state),
    getMotionGraphEntriesPeriod(state),
  );

/** Oldest first. */
export const getMotionGraphEntriesSortedData = createSelector([getMotionGraphEntries], (points) =>
  [...points].sort((a, b) => compareTexts(a.log_date, b.log_date)),
);

const dayOf = (point: MotionGraphPoint) => point.log_date;

/**
 * Merges one group of points into a single point on the given day: 4,000 and 5,000 steps become
 * one point of 4,500. The group must not be empty.
 */
function averagePoint(logged: MotionGraphPoint[], day: string): MotionGraphPoint {
  // Keeps the last point, the latest if the group is oldest first. Without an initial value,
  // `reduce` throws on an empty array.
  const latest = logged.reduce((_, point) => point);
  const total_logged = average(logged.map((point) => point.total_logged));
  // The day and the average must follow the spread, or the latest point's own values would replace
  // them.
  return { ...latest, log_date: day, total_logged };
}

/** The points of the chart's line. A month has one point a week; a week and a year have the back end's own points. */
export const getMotionGraphEntriesFilteredData = createSelector(
  [getMotionGraphEntriesSortedData, getMotionGraphEntriesRange, getMotionGraphEntriesLineDates],
  (points, range, dates) =>
    range === Range.month ? mergeByDates(points, dayOf, dates, averagePoint) : points,
);

export const getMotionGraphEntriesDotData = createSelector(
  [getMotionGraphEntriesFilteredData, getMotionRangeEntriesSearchedDates],
  (points, bounds) => withinPeriod(points, dayOf, bounds),
);
