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

/** The ways to load what the weight log shows. Whoever leaves it finds the current month at the next visit. */
export function useLogLoads() {
  const dispatch = useDispatch();
  const { addListener } = useNavigation(true);
  const isAppleHealthActive = useSelector(getAppleHealthIsActive);
  const isYearShown = useSelector(getWeightGraphEntriesRange) === Range.year;
  const isOtherPeriodShown = useSelector(getWeightGraphEntriesPeriod) > 0 || isYearShown;

  useEffect(() => {
    if (!isOtherPeriodShown) return;
    // A year's averages have to go: they would pass for the month's until a load succeeds.
    const showMonth = isYearShown
      ? UPDATE_WEIGHT_GRAPH_RANGE(Range.month)
      : UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO();
    // Not once it has slid away: by then My Journey has loaded the graph anew, for the period that it finds.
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
    // It empties the chart, which a reload of the current month would leave blank for a moment.
    if (!isAppleHealthActive && isOtherPeriodShown) {
      dispatch(UPDATE_WEIGHT_GRAPH_RANGE(Range.month));
    }
    load();
  };

  return { load, loadCurrentMonth };
}
