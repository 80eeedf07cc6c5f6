import type { ActionCreatorWithPayload, ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { Range } from '@/core/dates/timeProcessing';
import type { RangePage } from './pages';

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

/**
 * Another range begins at the present. The points of the old period must not stand under the new one's title.
 * Its list stands until the new one has come, but pages of the new period must not join it.
 */
export function periodCases<State, Graph extends ShownPeriod>(
  builder: ActionReducerMapBuilder<State>,
  { updateRange, updatePeriod }: PeriodActions,
  find: (state: Draft<State>) => { graph: Graph; list: { entriesData?: RangePage<unknown> } },
  clearPoints: (graph: Graph) => void,
): void {
  const show = (state: Draft<State>, shown: Partial<ShownPeriod>) => {
    const { graph, list } = find(state);
    Object.assign(graph, shown);
    clearPoints(graph);
    delete list.entriesData?.totalPages;
  };
  builder
    .addCase(updateRange, (state, { payload }) => show(state, { range: payload, period: 0 }))
    .addCase(updatePeriod, (state, { payload }) => show(state, { period: payload }));
}
