import { useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** A touch that has moved further than this sideways is no longer a tap. */
const START_DISTANCE = 12;
const SWIPE_DISTANCE = 40;

const isSideways = ({ dx, dy }: PanResponderGestureState, distance: number) =>
  Math.abs(dx) > distance && Math.abs(dx) > 2 * Math.abs(dy);

/** Returns the touch handlers for a view with pages to swipe. A swipe to the left is step 1, to the right step -1. */
export function useSwipe(onSwipe: (step: -1 | 1) => void) {
  const swipe = useLatestHandler(onSwipe);
  const [{ panHandlers }] = useState(() => {
    const endAfter = (distance: number) => (_: unknown, gesture: PanResponderGestureState) => {
      if (isSideways(gesture, distance)) swipe(gesture.dx < 0 ? 1 : -1);
    };
    return PanResponder.create({
      // Take the touch at its start: once a view further out has taken it, this view isn't asked again.
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponderCapture: (_, gesture) => isSideways(gesture, START_DISTANCE),
      // The list around the view still scrolls.
      onShouldBlockNativeResponder: () => false,
      onPanResponderRelease: endAfter(SWIPE_DISTANCE),
      // On phones, the list around the view takes over the touch once the finger has drifted a little up or down, often
      // early in a swipe. Then a shorter distance counts as a swipe.
      onPanResponderTerminate: endAfter(START_DISTANCE),
    });
  });
  return panHandlers;
}
