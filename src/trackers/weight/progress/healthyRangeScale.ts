import { screenWidth } from '@/ui/theme/screenMetrics';
import { paddings } from '@/ui/theme/spacing';

/** A value on a scale of three equal bands: below, within and above the healthy range. */
export interface RangeValue {
  /** Low and high end, both healthy. */
  healthyRange: readonly [number, number];
  /** 0 or undefined if there is no value. */
  currentValue: number | undefined;
}

export type Band = 'none' | 'below' | 'within' | 'above';

export function findBand({ healthyRange: [low, high], currentValue }: RangeValue): Band {
  if (!currentValue) return 'none';
  if (currentValue < low) return 'below';
  return currentValue > high ? 'above' : 'within';
}

/** Width of the scale for which pointer locations are calculated: that of a screen's content. */
export const SCALE_WIDTH = screenWidth - 2 * paddings.screen;
/** Half the pointer's width: a pointer's location is that of its left edge, not of its tip. */
export const POINTER_HALF = 6;
const BAND_WIDTH = SCALE_WIDTH / 3;

/** Returns the pointer's left edge. Far above the range, the pointer stays at the scale's right end. */
export function getNewPointerLocation({ healthyRange, currentValue: value = 0 }: RangeValue) {
  const [low, high] = healthyRange;
  if (value > low + high - 8) return 3 * BAND_WIDTH - 15;
  const bands = () => {
    if (value < low) return value / low;
    if (value > high) return 2 + (value - high) / low;
    return 1 + (value - low) / (high - low);
  };
  return bands() * BAND_WIDTH - POINTER_HALF;
}
