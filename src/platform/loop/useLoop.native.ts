import { useEffect, useMemo, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { UseLoop, Way } from './types';

/** The places of a way, as parts of it. Between them the view moves evenly. */
const places = Array.from({ length: 21 }, (_, place) => place / 20);
/** Looked up here for each loop: a phone takes long to work out a curve, and Today begins with many loops. */
const easedPlaces = {
  'ease-in': places.map((part) => Easing.ease(part)),
  'ease-out': places.map(Easing.out(Easing.ease)),
  'ease-in-out': places.map(Easing.inOut(Easing.ease)),
};

const durationOf = (ways: readonly Way[]) => ways.reduce((sum, { ms }) => sum + ms, 0);

/** Where the view is at which part of the time. */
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

/** One animation for all ways: the phone repeats it by itself, and would have to ask the app for each further one. */
export const useLoop: UseLoop = (ways, isMoving) => {
  const [time] = useState(() => new Animated.Value(0));
  const translateX = useMemo(() => time.interpolate(pathOf(ways)), [time, ways]);

  useEffect(() => {
    if (!isMoving) return;
    // From where it was stopped it would go on to the end, and begin each further round there.
    time.setValue(0);
    const loop = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: durationOf(ways),
        easing: Easing.linear,
        useNativeDriver: true,
        // A list would wait for the end of it before it draws its next rows.
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [time, ways, isMoving]);

  return { style: { transform: [{ translateX }] } };
};
