import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { SLIDE_MS, type UseSlide } from './types';

export const useSlide: UseSlide = (offset, start = offset) => {
  const [translateX] = useState(() => new Animated.Value(start));
  const target = useRef(start);
  useEffect(() => {
    // Skip an animation that moves nothing: on phones even that causes a re-render.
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
