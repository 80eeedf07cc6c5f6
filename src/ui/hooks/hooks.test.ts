import { act, renderHook } from '@testing-library/react';
import { returnToApp } from '@/platform/appState/memberAway';
import { makeCancelable } from './makeCancelable';
import { useRefresh } from './useRefresh';
import { useResetAtMidnight } from './useResetAtMidnight';

test('the newest callback runs once at each midnight, until the component goes', () => {
  jest.useFakeTimers({ now: new Date(2024, 5, 15, 23, 59, 59, 500) });
  const [first, newest] = [jest.fn(), jest.fn()];
  const { rerender, unmount } = renderHook(useResetAtMidnight, { initialProps: first });

  jest.advanceTimersByTime(499);
  expect(first).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(first).toHaveBeenCalledTimes(1);

  rerender(newest);
  jest.advanceTimersByTime(2 * 24 * 60 * 60 * 1000);
  expect(newest).toHaveBeenCalledTimes(2);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

test('a midnight that the app slept through is made up for, once, when it comes to the front', () => {
  jest.useFakeTimers({ now: new Date(2024, 5, 15, 22) });
  const reset = jest.fn();
  const { unmount } = renderHook(() => useResetAtMidnight(reset));

  returnToApp();
  expect(reset).not.toHaveBeenCalled();
  jest.setSystemTime(new Date(2024, 5, 16, 7));
  returnToApp();
  expect(reset).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(16 * 60 * 60 * 1000);
  expect(reset).toHaveBeenCalledTimes(1);
  unmount();
  jest.useRealTimers();
});

test.each(['succeeds', 'fails'])('the spinner turns until a refresh that %s', async (outcome) => {
  let finish = () => {};
  const refresh = () =>
    new Promise<void>((resolve, reject) => {
      finish = outcome === 'fails' ? reject : resolve;
    });
  const { result } = renderHook(() => useRefresh(refresh));
  act(() => {
    result.current.onRefresh();
  });
  expect(result.current.refreshing).toBe(true);
  await act(async () => finish());
  expect(result.current.refreshing).toBe(false);
});

test('a cancelled load tells so, or stays silent', async () => {
  const loud = makeCancelable(Promise.resolve('data'));
  const silent = makeCancelable(Promise.reject('failure'), true);
  const late = makeCancelable(Promise.resolve('data'));
  loud.cancel();
  silent.cancel();
  const settled = jest.fn();
  silent.promise.then(settled, settled);

  await expect(loud.promise).rejects.toEqual({ isCanceled: true });
  await expect(late.promise).resolves.toBe('data');
  late.cancel();
  await expect(late.promise).resolves.toBe('data');
  await expect(makeCancelable(Promise.reject('failure')).promise).rejects.toBe('failure');
  expect(settled).not.toHaveBeenCalled();
});
