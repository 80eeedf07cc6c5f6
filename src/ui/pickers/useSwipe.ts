import { useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** From here on a touch is no tap any more. */
const START_DISTANCE = 12;
const SWIPE_DISTANCE = 40;

const isSideways = ({ dx, dy }: PanResponderGestureState, distance: number) =>
  Math.abs(dx) > distance && Math.abs(dx) > 2 * Math.abs(dy);

/** The handlers of a view whose pages are turned sideways: a swipe to the left is the step 1. */
export function useSwipe(onSwipe: (step: -1 | 1) => void) {
  const swipe = useLatestHandler(onSwipe);
  const [{ panHandlers }] = useState(() => {
    const endAfter = (distance: number) => (_: unknown, gesture: PanResponderGestureState) => {
      if (isSideways(gesture, distance)) swipe(gesture.dx < 0 ? 1 : -1);
    };
    return PanResponder.create({
      // A touch that a view further out has taken is never offered again.
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponderCapture: (_, gesture) => isSideways(gesture, START_DISTANCE),
      // The list around the view still scrolls.
      onShouldBlockNativeResponder: () => false,
      onPanResponderRelease: endAfter(SWIPE_DISTANCE),
      // A phone's list takes the touch over once the finger has drifted a little up or down, often early in a swipe.
      onPanResponderTerminate: endAfter(START_DISTANCE),
    });
  });
  return panHandlers;
}
