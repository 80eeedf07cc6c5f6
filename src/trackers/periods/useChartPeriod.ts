import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { Range, timeProcessing } from '@/core/dates/timeProcessing';
import { tealium } from '@/core/telemetry/tealium';
import { afterPaint } from '@/ui/touch/afterPaint';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import type { ShownPeriod } from './periodCases';
import type { TrackerPeriods } from './TrackerPeriods';

/** A period takes a moment to show. A second press within that time would skip it unseen. */
const ARROW_LOCK_MS = 1000;

function load<State>(dispatch: Dispatch, periods: TrackerPeriods<State>, update: UnknownAction) {
  dispatch(update);
  dispatch(periods.loadList());
  dispatch(periods.loadGraph());
}

/** Reloads chart and list when a new period begins: periods count back from today, so the shown one has moved on. */
function useEndOfPeriod<State>(periods: TrackerPeriods<State>, { range, period }: ShownPeriod) {
  const dispatch = useDispatch();
  const startsAt = useSelector(periods.selectors.getBounds)[0].getTime();
  const known = useRef({ range, period, startsAt });

  useEffect(() => {
    const before = known.current;
    known.current = { range, period, startsAt };
    const hasMoved = before.range !== range || before.period !== period;
    if (!hasMoved && before.startsAt !== startsAt) {
      load(dispatch, periods, periods.updatePeriod(period));
    }
  }, [dispatch, periods, range, period, startsAt]);
}

/** Returns what the bar above a chart shows, and the handlers that take chart and list to another period. */
export function useChartPeriod<State>(periods: TrackerPeriods<State>) {
  const { dispatch, getState } = useStore<State>();
  const { getRange, getPeriod, getTitle } = periods.selectors;
  const stored = { range: useSelector(getRange), period: useSelector(getPeriod) };
  useEndOfPeriod(periods, stored);
  const storedTitle = useSelector(getTitle);
  // The bar shows the choice at once. Chart and list take longer to render, so they follow after the bar is painted.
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
      load(dispatch, periods, update);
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
