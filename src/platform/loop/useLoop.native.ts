import { useEffect, useMemo, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { UseLoop, Way } from './types';

/** The points of a way at which its easing is calculated, from 0 to 1. Between them the view moves linearly. */
const places = Array.from({ length: 21 }, (_, place) => place / 20);
/** Calculated once for all loops: a phone takes long to calculate an easing curve, and Today begins with many loops. */
const easedPlaces = {
  'ease-in': places.map((part) => Easing.ease(part)),
  'ease-out': places.map(Easing.out(Easing.ease)),
  'ease-in-out': places.map(Easing.inOut(Easing.ease)),
};

const durationOf = (ways: readonly Way[]) => ways.reduce((sum, { ms }) => sum + ms, 0);

/** Maps the elapsed part of the loop's time, from 0 to 1, to the view's position. */
function pathOf(ways: readonly Way[]): Animated.InterpolationConfigType {
  const duration = durationOf(ways);
  const inputRange: number[] = [];
  const outputRange: number[] = [];
  let passed = 0;
  for (const { from, to, ms, easing = 'ease-in-out' } of ways) {
    inputRange.push(...places.map((part) => (passed + ms * part) / duration));
    outputRange.push(...easedPlaces[easing].map((part) => from + (to - from) * part));
    passed += ms;
  }
  return { inputRange, outputRange };
}

/**
 * One animation for all ways: the native driver repeats it by itself. A separate animation for each way would have to
 * be started from JavaScript each time.
 */
export const useLoop: UseLoop = (ways, isMoving) => {
  const [time] = useState(() => new Animated.Value(0));
  const translateX = useMemo(() => time.interpolate(pathOf(ways)), [time, ways]);

  useEffect(() => {
    if (!isMoving) return;
    // Reset the value. Otherwise the loop would go on from where it was stopped, and begin each further round there.
    time.setValue(0);
    const loop = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: durationOf(ways),
        easing: Easing.linear,
        useNativeDriver: true,
        // Otherwise a list would wait for the end of this animation before it renders its next rows.
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [time, ways, isMoving]);

  return { style: { transform: [{ translateX }] } };
};
