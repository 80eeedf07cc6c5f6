import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { UseLoop } from './types';

const easings = {
  'ease-in': Easing.ease,
  'ease-out': Easing.out(Easing.ease),
  'ease-in-out': Easing.inOut(Easing.ease),
};

export const useLoop: UseLoop = (ways, isMoving) => {
  const [translateX] = useState(() => new Animated.Value(ways[0].from));

  useEffect(() => {
    if (!isMoving) return;
    const move = (toValue: number, duration: number, easing?: (value: number) => number) =>
      Animated.timing(translateX, {
        toValue,
        duration,
        easing,
        useNativeDriver: true,
        // A list would wait for the end of it before it draws its next rows.
        isInteraction: false,
      });
    const loop = Animated.loop(
      Animated.sequence(
        ways.flatMap(({ from, to, ms, easing = 'ease-in-out' }) => [
          move(from, 0),
          move(to, ms, easings[easing]),
        ]),
      ),
    );
    loop.start();
    return () => loop.stop();
  }, [translateX, ways, isMoving]);

  return { style: { transform: [{ translateX }] } };
};
