import { render } from '@testing-library/react';
import { Animated } from 'react-native';
import { useLoop } from './useLoop';

const ways = [{ from: 0, to: 100, ms: 1000 }] as const;

function View({ isMoving }: { isMoving: boolean }) {
  return <Animated.View {...useLoop(ways, isMoving)} />;
}

test('what stops stays where it is, and goes on from there', () => {
  // jsdom has no animations, so this fake notes the calls. Cancelling an animation moves the view back to its own
  // position.
  const states: string[] = [];
  const note = (state: string) => () => states.push(state);
  const animation = { play: note('moves'), pause: note('rests'), cancel: note('is back') };
  jest.spyOn(Element.prototype, 'animate').mockReturnValue(animation as never);

  const { rerender } = render(<View isMoving />);
  rerender(<View isMoving={false} />);
  rerender(<View isMoving />);
  expect(states).toEqual(['moves', 'rests', 'moves']);
});
