import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Range } from '@/core/dates/timeProcessing';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
  GET_WEIGHT_RANGE_ENTRIES,
  SYNC_APPLE_HEALTH_WEIGHT_ENTRIES,
  UPDATE_WEIGHT_GRAPH_RANGE,
  UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO,
} from '@/trackers/weight/actions';
import {
  getWeightGraphEntriesPeriod,
  getWeightGraphEntriesRange,
} from '@/trackers/weight/graphSelectors';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { afterPaint } from '@/ui/touch/afterPaint';

/** Returns functions that load what the weight log shows. Leaving the log sets it back to the current month. */
export function useLogLoads() {
  const dispatch = useDispatch();
  const { addListener } = useNavigation(true);
  const isAppleHealthActive = useSelector(getAppleHealthIsActive);
  const isYearShown = useSelector(getWeightGraphEntriesRange) === Range.year;
  const isOtherPeriodShown = useSelector(getWeightGraphEntriesPeriod) > 0 || isYearShown;

  useEffect(() => {
    if (!isOtherPeriodShown) return;
    // After a year, use the action that also clears the chart: the year's averages would pass for the month's until a
    // load succeeds.
    const showMonth = isYearShown
      ? UPDATE_WEIGHT_GRAPH_RANGE(Range.month)
      : UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO();
    // Don't wait for the end of the transition: by then, My Journey has requested the graph for the old period.
    const leave = () => afterPaint(() => dispatch(showMonth));
    return addListener('beforeRemove', leave).remove;
  }, [addListener, dispatch, isOtherPeriodShown, isYearShown]);

  const load = () => {
    if (isAppleHealthActive) {
      // The sync loads everything itself, once the phone's weights are uploaded.
      dispatch(SYNC_APPLE_HEALTH_WEIGHT_ENTRIES());
      return;
    }
    dispatch(GET_WEIGHT_PROFILE.TRIGGER());
    dispatch(GET_WEIGHT_GOAL.TRIGGER());
    dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
    dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
    dispatch(GET_WEIGHT_RANGE_ENTRIES.TRIGGER());
  };

  const loadCurrentMonth = () => {
    // This action empties the chart. For the current month, skip it, or the chart would be blank until it has reloaded.
    if (!isAppleHealthActive && isOtherPeriodShown) {
      dispatch(UPDATE_WEIGHT_GRAPH_RANGE(Range.month));
    }
    load();
  };

  return { load, loadCurrentMonth };
}
