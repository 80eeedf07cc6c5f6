import type { ComponentProps } from 'react';
import type { Animated } from 'react-native';

/** A way sideways, in points from the view's own place. */
export interface Way {
  from: number;
  to: number;
  ms: number;
  easing?: 'ease-in' | 'ease-out' | 'ease-in-out';
}

/**
 * Moves an `Animated.View`, which takes the answer's properties, along the ways again and again, and needs no frame
 * from the app's code. Stopped, the view stays where it is. The array must stay the same for as long as the ways do.
 */
export type UseLoop = (
  ways: readonly [Way, ...Way[]],
  isMoving: boolean,
) => Pick<ComponentProps<typeof Animated.View>, 'ref' | 'style'>;
