import { act } from '@testing-library/react';
import { pass, pretendClock } from '@/ui/pretendClock';
import { drawScreens } from './drawScreens';
import { useLoadAtEachVisit } from './useLoadAtEachVisit';

const load = jest.fn();

function List() {
  useLoadAtEachVisit(load);
  return null;
}

pretendClock();

test('a screen loads at once when built, once a return is painted, and not when left before that', async () => {
  const navigation = drawScreens({ List, Entry: () => null });
  expect(load).toHaveBeenCalledTimes(1);

  act(() => navigation.navigate('Entry'));
  act(() => navigation.goBack());
  expect(load).toHaveBeenCalledTimes(1);
  await pass(50);
  expect(load).toHaveBeenCalledTimes(2);

  act(() => navigation.navigate('Entry'));
  act(() => navigation.goBack());
  act(() => navigation.navigate('Entry'));
  await pass();
  expect(load).toHaveBeenCalledTimes(2);
});
