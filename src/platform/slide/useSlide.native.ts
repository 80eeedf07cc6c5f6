import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { SLIDE_MS, type UseSlide } from './types';

export const useSlide: UseSlide = (offset, start = offset) => {
  const [translateX] = useState(() => new Animated.Value(start));
  const target = useRef(start);
  useEffect(() => {
    // After each animation, even one that moves nothing, a phone draws the screen anew.
    if (target.current === offset) return;
    target.current = offset;
    Animated.timing(translateX, {
      toValue: offset,
      duration: SLIDE_MS,
      useNativeDriver: true,
    }).start();
  }, [offset, translateX]);
  return { transform: [{ translateX }] };
};
