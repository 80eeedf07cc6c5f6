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
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // A touch that a view further out has taken is never offered again.
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponderCapture: (_, gesture) => isSideways(gesture, START_DISTANCE),
      // The list around the view still scrolls.
      onShouldBlockNativeResponder: () => false,
      onPanResponderRelease: (_, gesture) => {
        if (isSideways(gesture, SWIPE_DISTANCE)) swipe(gesture.dx < 0 ? 1 : -1);
      },
    }),
  );
  return panHandlers;
}
