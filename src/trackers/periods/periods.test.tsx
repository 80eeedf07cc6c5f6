/*
 * Runs `useNextPage` against a real store whose small reducer combines `periodCases` and
 * `joinPages`, so paging is tested from the hook through the selectors to the stored list.
 * Requests are only recorded as offsets; a test delivers each page itself. The last test covers
 * the texts of axis and dots.
 */
import { configureStore, createAction, createReducer } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react';
import { Range } from '@/core/dates/timeProcessing';
import { inApp } from '@/ui/renderWithProviders';
import { joinPages, type PeriodList, type RangePage } from './pages';
import { periodCases } from './periodCases';
import { periodSelectors } from './periodSelectors';
import { getAxisText, getPeriodText } from './periodTexts';
import type { TrackerPeriods } from './TrackerPeriods';
import { useNextPage } from './useNextPage';

const { week, month, year } = Range;

const actions = {
  updateRange: createAction<Range>('range'),
  updatePeriod: createAction<number>('period'),
  loadList: createAction<{ offset: number } | undefined>('load list'),
  loadGraph: createAction('load graph'),
};
/**
 * Plays the back end's answer: it ends the loading state and hands its page to `joinPages`.
 */
const pageCame = createAction<RangePage<string>>('page');

interface Log {
  graph: { range: Range; period: number };
  list: { isLoading: boolean; entriesData?: PeriodList<string> };
  askedOffsets: (number | undefined)[];
}

const emptyLog: Log = {
  graph: { range: year, period: 0 },
  list: { isLoading: false },
  askedOffsets: [],
};

const reducer = createReducer(emptyLog, (builder) => {
  periodCases(builder, actions, ({ graph }) => graph, jest.fn());
  builder
    .addCase(actions.loadList, ({ list, askedOffsets }, { payload }) => {
      // The hook reads this flag through `getIsListLoading`, and ignores further calls until
      // `pageCame` resets it.
      list.isLoading = true;
      askedOffsets.push(payload?.offset);
    })
    .addCase(pageCame, ({ graph, list }, { payload }) => {
      list.isLoading = false;
      list.entriesData = joinPages(graph, list.entriesData, payload);
    });
});

const periods: TrackerPeriods<Log> = {
  ...actions,
  tabs: [],
  selectors: periodSelectors<Log>({
    getGraph: ({ graph }) => graph,
    getList: ({ list }) => list,
    getOldestDay: () => undefined,
  }),
  getEventProperties: () => ({}),
};

/**
 * Starts with page 1 of 2 already stored. With two entries a page, the next offset is 1 * 2 = 2.
 */
function openYear() {
  const store = configureStore({ reducer });
  const { result } = renderHook(() => useNextPage(periods), { wrapper: inApp(store) });
  const receive = (currentPage: number, data: string[]) =>
    act(() => store.dispatch(pageCame({ data, currentPage, pageSize: 2, totalPages: 2 })));
  // Reads `result.current` at the time of the call, because each render returns a new
  // `loadNextPage` that holds the latest offset and loading state.
  const reachEnd = () => act(() => result.current.loadNextPage());
  receive(1, ['a', 'b']);
  return { store, result, receive, reachEnd };
}

test('each page of a year is asked for once, up to the last', () => {
  // The first call asks for offset 2, the second finds the list loading, and the third comes after
  // page 2 of 2, when no offset is left.
  const { store, result, receive, reachEnd } = openYear();
  reachEnd();
  reachEnd();
  receive(2, ['c']);
  reachEnd();
  expect(store.getState().askedOffsets).toEqual([2]);
  expect(store.getState().list.entriesData?.data).toEqual(['a', 'b', 'c']);
  expect(result.current.hasMorePages).toBe(false);
});

test('the list of a year that still stands under a week gets no further page', () => {
  const { store, reachEnd } = openYear();
  // Changes the range but leaves the year's entries in the list, so only the range check in
  // `nextOffset` stops another page.
  act(() => store.dispatch(actions.updateRange(week)));
  reachEnd();
  expect(store.getState().askedOffsets).toEqual([]);
});

test.each([
  { range: week, axis: 'Sat', dot: 'Saturday 3/1' },
  { range: month, axis: '3/2', dot: '2/23 - 3/1' },
  { range: year, axis: 'M', dot: 'March' },
])('1 March is $axis on the axis and $dot at its dot', ({ range, axis, dot }) => {
  // A date without a time is parsed as midnight UTC, which matches the UTC formatting of the
  // labels. For a month, the axis shows the day after, 3/2, and the dot the seven days that end on
  // 3/1.
  const date = new Date('2025-03-01');
  expect([getAxisText(date, range), getPeriodText(date, range)]).toEqual([axis, dot]);
});
