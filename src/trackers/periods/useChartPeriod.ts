import type { UnknownAction } from '@reduxjs/toolkit';
import { useStore } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { Range, timeProcessing } from '@/core/dates/timeProcessing';
import { tealium } from '@/core/telemetry/tealium';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import type { TrackerPeriods } from './TrackerPeriods';

/** A period is on its way for a moment; a second press would leave it unseen. */
const ARROW_LOCK_MS = 1000;

/** Leads a tracker's chart and list through the weeks, months and years. */
export function useChartPeriod<State>(periods: TrackerPeriods<State>) {
  const { dispatch, getState } = useStore<State>();
  const { getRange, getPeriod } = periods.selectors;

  const show = (update: UnknownAction) => {
    dispatch(update);
    dispatch(periods.loadList());
    dispatch(periods.loadGraph());
  };

  const report = (range: Range, period: number, newPeriod?: number) =>
    tealium.trackEvent(
      'tracker_graph_view',
      withMembership({
        ...periods.getEventProperties(getState()),
        graph_view: Range[range],
        original_value: timeProcessing.getOriginalValue(range, period),
        set_value:
          newPeriod === undefined ? null : timeProcessing.getOriginalValue(range, newPeriod),
      }),
    );

  const movePeriod = (by: 1 | -1) =>
    withSingleTap(() => {
      const period = getPeriod(getState());
      show(periods.updatePeriod(period + by));
      report(getRange(getState()), period, period + by);
    }, ARROW_LOCK_MS);

  return {
    handleChangeRange: (range: Range) => {
      if (range === getRange(getState())) return;
      const period = getPeriod(getState());
      show(periods.updateRange(range));
      report(range, period);
    },
    handleIncreasePeriod: movePeriod(-1),
    handleDecreasePeriod: movePeriod(1),
  };
}
