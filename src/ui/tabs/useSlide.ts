import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';

const SLIDE_MS = 300;

/** Moves to each new offset, so that the pill and the pages beneath it arrive together. */
export function useSlide(offset: number, start = offset): Animated.Value {
  const [position] = useState(() => new Animated.Value(start));
  useEffect(() => {
    Animated.timing(position, {
      toValue: offset,
      duration: SLIDE_MS,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [offset, position]);
  return position;
}
