import type { ActionCreatorWithPayload, ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { Range } from '@/core/dates/timeProcessing';

/** What a slice holds of the period that its chart and its list show. */
export interface ShownPeriod {
  range: Range;
  /** How many weeks, months or years back. */
  period: number;
}

export interface PeriodActions {
  updateRange: ActionCreatorWithPayload<Range>;
  updatePeriod: ActionCreatorWithPayload<number>;
}

/** Another range begins at the present. The points of the old period must not stand under the new one's title. */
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
