import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { SLIDE_MS, type UseSlide } from './types';

export const useSlide: UseSlide = (offset, start = offset) => {
  const [translateX] = useState(() => new Animated.Value(start));
  useEffect(() => {
    Animated.timing(translateX, {
      toValue: offset,
      duration: SLIDE_MS,
      useNativeDriver: true,
    }).start();
  }, [offset, translateX]);
  return { transform: [{ translateX }] };
};
