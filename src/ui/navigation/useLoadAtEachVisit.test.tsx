/*
 * Renders a screen that uses the hook, moves away and back under a fake clock, and counts the
 * calls of one mock to tell an immediate load from one that waits for the paint.
 */
import { act } from '@testing-library/react';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from './renderScreens';
import { useLoadAtEachVisit } from './useLoadAtEachVisit';

const load = jest.fn();

function List() {
  useLoadAtEachVisit(load);
  return null;
}

fakeClock();

test('a screen loads at once when built, once a return is painted, and not when left before that', async () => {
  const navigation = renderScreens({ List, Entry: () => null });
  expect(load).toHaveBeenCalledTimes(1);

  act(() => navigation.navigate('Entry'));
  act(() => navigation.goBack());
  expect(load).toHaveBeenCalledTimes(1);
  await pass(50);
  expect(load).toHaveBeenCalledTimes(2);

  // The screen is left again before the clock moves, so the waiting load has to be dropped and the
  // count stays at 2.
  act(() => navigation.navigate('Entry'));
  act(() => navigation.goBack());
  act(() => navigation.navigate('Entry'));
  await pass();
  expect(load).toHaveBeenCalledTimes(2);
});
