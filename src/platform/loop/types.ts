import type { ComponentProps } from 'react';
import type { Animated } from 'react-native';

/** A horizontal movement, in points from the view's own position. */
export interface Way {
  from: number;
  to: number;
  ms: number;
  easing?: 'ease-in' | 'ease-out' | 'ease-in-out';
}

/**
 * Moves an `Animated.View` along the ways again and again, without JavaScript for each frame. The view takes the
 * returned props. When stopped, it stays where it is. Memoise `ways`: a new array restarts the loop.
 */
export type UseLoop = (
  ways: readonly [Way, ...Way[]],
  isMoving: boolean,
) => Pick<ComponentProps<typeof Animated.View>, 'ref' | 'style'>;
