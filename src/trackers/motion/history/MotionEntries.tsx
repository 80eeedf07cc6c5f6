/*
 * Loads the motion history when the screen opens and shows it as a period bar, a chart and a list.
 * Opening and refreshing go back to the week before they load, while a retry loads again for the
 * period that is shown. The loads are only dispatched here; their results come back through the
 * selectors. Leaving the screen deletes the entries.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Range } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { AddEntryButton } from '@/trackers/history/AddEntryButton';
import {
  DELETE_MOTION_ENTRIES,
  GET_MOTION_ENTRIES,
  GET_MOTION_GRAPH_ENTRIES,
  GET_MOTION_RANGE_ENTRIES,
  UPDATE_MOTION_GRAPH_RANGE,
} from '@/trackers/motion/actions';
import {
  getMotionGraphEntriesDotData,
  getMotionGraphEntriesFilteredData,
  getMotionGraphEntriesLineDates,
  getMotionGraphEntriesLoading,
  getMotionGraphEntriesRange,
} from '@/trackers/motion/graphSelectors';
import { getMotionEntriesSortedData, getMotionTrackerGoal } from '@/trackers/motion/selectors';
import { PeriodBar } from '@/trackers/periods/PeriodBar';
import { useTooltips } from '@/ui/charts/useTooltips';
import { Page } from '@/ui/screen/pages';
import { MotionChart } from './MotionChart';
import { MotionEntryList } from './MotionEntryList';
import { motionPeriods } from './motionPeriods';
import { useEntryActions } from './useEntryActions';

/** The motion history: the steps of a week, a month or a year, drawn and listed. */
export function MotionEntries() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { openNewEntry, openEntryDetails } = useEntryActions();
  const { externalMutations, showTooltip, clearTooltips } = useTooltips();
  const isGraphLoading = useSelector(getMotionGraphEntriesLoading);
  // This object is new on each render, but it is spread into the memoized chart, which compares
  // the values one by one.
  const chart = {
    goal: useSelector(getMotionTrackerGoal),
    range: useSelector(getMotionGraphEntriesRange),
    dates: useSelector(getMotionGraphEntriesLineDates),
    motionEntriesDotData: useSelector(getMotionGraphEntriesDotData),
    motionEntriesLineData: useSelector(getMotionGraphEntriesFilteredData),
    externalMutations,
    clearTooltips,
  };
  // Show the chart while the history loads too: hiding it meanwhile would cause a layout shift of the rows.
  const isChartShown = useSelector(getMotionEntriesSortedData).length > 0 || chart.goal > 0;

  // Starts three loads: the history, the entries of the period, and the graph. Only the graph's is
  // told whether the screen is being opened.
  const load = (isOpening?: boolean) => {
    dispatch(GET_MOTION_ENTRIES.TRIGGER());
    dispatch(GET_MOTION_RANGE_ENTRIES.TRIGGER());
    dispatch(GET_MOTION_GRAPH_ENTRIES.TRIGGER(isOpening));
  };
  // The range has to be set first, so that the loads start with the week already in the store.
  const loadThisWeek = (isOpening?: boolean) => {
    dispatch(UPDATE_MOTION_GRAPH_RANGE(Range.week));
    load(isOpening);
  };
  const onOpen = useLatestHandler(() => loadThisWeek(true));
  // Depends on `dispatch` alone, so it loads once per mount and not after each render. The cleanup
  // keeps a reopened history from listing the period shown last.
  useEffect(() => {
    onOpen();
    return () => void dispatch(DELETE_MOTION_ENTRIES());
  }, [dispatch]);

  // Runs each time the screen gets the focus, and when the graph starts or stops loading.
  useFocusEffect(isGraphLoading ? clearTooltips : showTooltip);

  // The handlers are wrapped in arrow functions so that no argument of the list's callbacks can
  // end up as `isOpening`.
  return (
    <Page>
      {isChartShown && <PeriodBar periods={motionPeriods} />}
      <MotionEntryList
        chart={isChartShown ? <MotionChart {...chart} /> : null}
        onRefresh={() => loadThisWeek()}
        onRetry={() => load()}
        openEntry={openEntryDetails}
      />
      <AddEntryButton tracker="motion" title={t('trackers.motion.addNew')} onPress={openNewEntry} />
    </Page>
  );
}
