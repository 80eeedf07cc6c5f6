import { useEffect, useState } from 'react';
import { SLIDE_MS, type UseSlide } from './types';

/** A transition of the browser's own: `Animated` would stand still for as long as a chart is drawn. */
export const useSlide: UseSlide = (offset, start = offset) => {
  const [isAtStart, setIsAtStart] = useState(start !== offset);
  useEffect(() => {
    // It only moves on from a place at which it has been painted.
    const frame = requestAnimationFrame(() => setIsAtStart(false));
    return () => cancelAnimationFrame(frame);
  }, []);
  return {
    transform: [{ translateX: isAtStart ? start : offset }],
    transitionProperty: 'transform',
    transitionDuration: `${SLIDE_MS}ms`,
  };
};
