import { act, renderHook } from '@testing-library/react';
import { fakeClock, pass } from '@/ui/fakeClock';
import { useFurtherPages } from './useFurtherPages';
import { useLoad } from './useLoad';

fakeClock();

const answerAfter = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const failAfter = (ms: number) => answerAfter(ms).then(() => Promise.reject(new Error('Down')));

describe('the end of a list', () => {
  function renderEnd(fetchMore: () => unknown) {
    const { result, ...drawn } = renderHook(
      (state) => useFurtherPages({ ...state, fetchMore, debounceMs: 1000 }),
      { initialProps: { hasMore: true, isLoading: false } },
    );
    const reach = (thenMs: number) => {
      result.current.onEndReached();
      return pass(thenMs);
    };
    return { ...drawn, result, reach };
  }

  test('asks for one page after a fling, and for no other while that is on its way', async () => {
    const fetchMore = jest.fn(() => answerAfter(5000));
    const { reach } = renderEnd(fetchMore);
    await reach(900);
    await reach(900);
    expect(fetchMore).not.toHaveBeenCalled();
    await pass(100);
    await reach(1000);
    expect(fetchMore).toHaveBeenCalledTimes(1);
  });

  test.each([
    { since: 'it is complete', state: { hasMore: false, isLoading: false } },
    { since: 'it is being refreshed', state: { hasMore: true, isLoading: true } },
    { since: 'its screen has closed', state: undefined },
  ])('asks for nothing if by then $since', async ({ state }) => {
    const fetchMore = jest.fn();
    const { reach, rerender, unmount } = renderEnd(fetchMore);
    await reach(500);
    if (state) rerender(state);
    else unmount();
    await pass();
    expect(fetchMore).not.toHaveBeenCalled();
  });

  test('offers the next page after a refresh during which it was reached', async () => {
    const { reach, rerender, result } = renderEnd(jest.fn());
    rerender({ hasMore: true, isLoading: true });
    await reach(1000);
    expect(result.current.stage).toBe('loading');
    rerender({ hasMore: true, isLoading: false });
    expect(result.current.stage).toBe('failed');
  });

  test('tells of a page that failed, and asks for it again when it is next reached', async () => {
    const fetchMore = jest.fn().mockRejectedValueOnce(new Error('Down'));
    const { reach, result } = renderEnd(fetchMore);
    await reach(1000);
    expect(result.current.stage).toBe('failed');
    await reach(1000);
    expect([result.current.stage, fetchMore.mock.calls.length]).toEqual(['resting', 2]);
  });
});

test.each([
  { when: 'it failed', loads: [() => failAfter(10)], look: { hasFailed: true } },
  {
    when: 'it is tried again',
    loads: [() => failAfter(10), () => answerAfter(9000)],
    look: { loading: true },
  },
  { when: 'a refresh failed', loads: [() => answerAfter(10), () => failAfter(10)], look: {} },
])('the look of a first page when $when', async ({ loads, look }) => {
  const fetchFirstPage = jest.fn();
  const { result } = renderHook(() => useLoad(fetchFirstPage));
  for (const load of loads) {
    fetchFirstPage.mockImplementationOnce(load);
    act(() => void result.current.load());
    await pass();
  }
  expect(result.current).toMatchObject({ loading: false, hasFailed: false, ...look });
});
