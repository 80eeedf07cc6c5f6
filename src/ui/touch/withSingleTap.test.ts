/*
 * Steps a fake clock to the edges of two locks, 600 and 2000 ms long.
 */
import { singleTapHandler, withSingleTap } from './withSingleTap';

test('a guarded tap silences every other one until its lock is over', () => {
  jest.useFakeTimers();
  const open = jest.fn();
  const close = jest.fn(() => 'closed');
  const pressOpen: (event?: object) => void = withSingleTap(open);

  pressOpen({ nativeEvent: {} });
  jest.advanceTimersByTime(599);
  expect(singleTapHandler(close, 2000)).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(singleTapHandler(close, 2000)).toBe('closed');
  jest.advanceTimersByTime(1999);
  pressOpen();
  jest.advanceTimersByTime(1);

  // One call without arguments: the event isn't passed on, and the press at 1999 ms was dropped.
  expect(open.mock.calls).toEqual([[]]);
  expect(close).toHaveBeenCalledTimes(1);
});
