import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { Range, timeProcessing } from '@/core/dates/timeProcessing';
import { tealium } from '@/core/telemetry/tealium';
import { afterPaint } from '@/ui/touch/afterPaint';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import type { ShownPeriod } from './periodCases';
import type { TrackerPeriods } from './TrackerPeriods';

/** A period is on its way for a moment; a second press would leave it unseen. */
const ARROW_LOCK_MS = 1000;

/** Leads a tracker's chart and list through the weeks, months and years. */
export function useChartPeriod<State>(periods: TrackerPeriods<State>) {
  const { dispatch, getState } = useStore<State>();
  const { getRange, getPeriod, getTitle } = periods.selectors;
  const stored = { range: useSelector(getRange), period: useSelector(getPeriod) };
  const storedTitle = useSelector(getTitle);
  // The bar shows a choice at once. Chart and list take longer, and follow when it is painted.
  const [chosen, setChosen] = useState<ShownPeriod>();
  const shown = chosen ?? stored;

  const report = (range: Range, newPeriod?: number) =>
    tealium.trackEvent(
      'tracker_graph_view',
      withMembership({
        ...periods.getEventProperties(getState()),
        graph_view: Range[range],
        original_value: timeProcessing.getOriginalValue(range, shown.period),
        set_value:
          newPeriod === undefined ? null : timeProcessing.getOriginalValue(range, newPeriod),
      }),
    );

  const show = (choice: ShownPeriod, update: UnknownAction, newPeriod?: number) => {
    setChosen(choice);
    afterPaint(() => {
      dispatch(update);
      dispatch(periods.loadList());
      dispatch(periods.loadGraph());
      report(choice.range, newPeriod);
      setChosen((latest) => (latest === choice ? undefined : latest));
    });
  };

  const movePeriod = (to: number) =>
    withSingleTap(
      () => show({ range: shown.range, period: to }, periods.updatePeriod(to), to),
      ARROW_LOCK_MS,
    );

  return {
    ...shown,
    title: chosen ? timeProcessing.getPeriod(chosen.range, chosen.period) : storedTitle,
    handleChangeRange: (range: Range) => {
      if (range !== shown.range) show({ range, period: 0 }, periods.updateRange(range));
    },
    handleIncreasePeriod: movePeriod(shown.period - 1),
    handleDecreasePeriod: movePeriod(shown.period + 1),
  };
}
