import { useEffect, useState } from 'react';
import { SLIDE_MS, type UseSlide } from './types';

/** Uses a CSS transition: with `Animated`, the view would stand still for as long as a chart renders. */
export const useSlide: UseSlide = (offset, start = offset) => {
  const [isAtStart, setIsAtStart] = useState(start !== offset);
  useEffect(() => {
    // A CSS transition only starts from a position that has been painted.
    const frame = requestAnimationFrame(() => setIsAtStart(false));
    return () => cancelAnimationFrame(frame);
  }, []);
  return {
    transform: [{ translateX: isAtStart ? start : offset }],
    transitionProperty: 'transform',
    transitionDuration: `${SLIDE_MS}ms`,
  };
};
