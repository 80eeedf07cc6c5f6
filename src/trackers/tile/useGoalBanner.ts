import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';

const FADE_MS = 200;
const SLIDE_MS = 300;
const STAY_MS = 2500;

export interface GoalBannerState {
  isPlaying: boolean;
  opacity: Animated.Value;
  offset: Animated.Value;
  /** Does nothing while the banner is playing already. */
  play: () => void;
}

/** Animates a `GoalBanner`: it fades in, stays and fades out, and slides down and back by `slideBy` if given. */
export function useGoalBanner({ slideBy }: { slideBy?: number } = {}): GoalBannerState {
  const [isPlaying, setIsPlaying] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isPlaying) return;
    const timing = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: hasNativeDriver });
    const moveTo = (progress: 0 | 1) =>
      Animated.parallel([
        timing(opacity, progress, FADE_MS),
        ...(slideBy ? [timing(offset, progress * slideBy, SLIDE_MS)] : []),
      ]);
    const course = Animated.sequence([moveTo(1), Animated.delay(STAY_MS), moveTo(0)]);
    course.start(() => setIsPlaying(false));
    return () => course.stop();
  }, [isPlaying, opacity, offset, slideBy]);

  return { isPlaying, opacity, offset, play: () => setIsPlaying(true) };
}
