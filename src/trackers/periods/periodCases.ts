import type { ActionCreatorWithPayload, ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { Range } from '@/core/dates/timeProcessing';

/** The period that a tracker's chart and list show, as stored in its slice. */
export interface ShownPeriod {
  range: Range;
  /** How many weeks, months or years back. */
  period: number;
}

export interface PeriodActions {
  updateRange: ActionCreatorWithPayload<Range>;
  updatePeriod: ActionCreatorWithPayload<number>;
}

/**
 * Adds the cases for a change of range or period. A new range starts at the current period. The old points are cleared,
 * because they must not show under the new title.
 */
export function periodCases<State, Graph extends ShownPeriod>(
  builder: ActionReducerMapBuilder<State>,
  { updateRange, updatePeriod }: PeriodActions,
  find: (state: Draft<State>) => Graph,
  clearPoints: (graph: Graph) => void,
): void {
  builder
    .addCase(updateRange, (state, { payload }) => {
      const graph = find(state);
      graph.range = payload;
      graph.period = 0;
      clearPoints(graph);
    })
    .addCase(updatePeriod, (state, { payload }) => {
      const graph = find(state);
      graph.period = payload;
      clearPoints(graph);
    });
}
