import type { UnknownAction } from '@reduxjs/toolkit';
import { useStore } from 'react-redux';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { withMembership } from '@/app/member/profile/withMembership';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getWeightUnit } from '@/app/member/units/selectors';
import { Range, timeProcessing } from '@/core/dates/timeProcessing';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import {
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_RANGE_ENTRIES,
  UPDATE_WEIGHT_GRAPH_PERIOD,
  UPDATE_WEIGHT_GRAPH_RANGE,
} from '@/trackers/weight/actions';
import {
  getWeightGraphEntriesPeriod,
  getWeightGraphEntriesRange,
} from '@/trackers/weight/graphSelectors';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { getWeightGoal } from '@/trackers/weight/selectors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/** A period is on its way for a moment; a second press would leave it unseen. */
const ARROW_LOCK_MS = 1000;

/** Leads the chart and the list of the weight log through the months and years. */
export function useChartPeriod() {
  const { dispatch, getState } = useStore<ProfileSlice & UnitsSettingsSlice & WeightLogSlice>();

  const show = (update: UnknownAction) => {
    dispatch(update);
    dispatch(GET_WEIGHT_RANGE_ENTRIES.TRIGGER());
    dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
  };

  const report = (range: Range, period: number, newPeriod?: number) => {
    const state = getState();
    tealium.trackEvent(
      'tracker_graph_view',
      withMembership({
        habit: HABIT_WEIGHT_NAME,
        graph_view: Range[range],
        original_value: timeProcessing.getOriginalValue(range, period),
        set_value:
          newPeriod === undefined ? null : timeProcessing.getOriginalValue(range, newPeriod),
        goal_value: getWeightGoal(state) || '',
        unit: getWeightUnit(state),
      }),
    );
  };

  const movePeriod = (by: 1 | -1) =>
    withSingleTap(() => {
      const range = getWeightGraphEntriesRange(getState());
      const period = getWeightGraphEntriesPeriod(getState());
      show(UPDATE_WEIGHT_GRAPH_PERIOD(period + by));
      report(range, period, period + by);
    }, ARROW_LOCK_MS);

  return {
    handleChangeRange: (range: Range) => {
      if (range === getWeightGraphEntriesRange(getState())) return;
      const period = getWeightGraphEntriesPeriod(getState());
      show(UPDATE_WEIGHT_GRAPH_RANGE(range));
      report(range, period);
    },
    handleIncreasePeriod: movePeriod(-1),
    handleDecreasePeriod: movePeriod(1),
  };
}
