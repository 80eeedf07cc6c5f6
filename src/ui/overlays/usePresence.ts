import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';

/** How a card comes in: it grows and rises a little into its place. */
export function cardEntrance(progress: Animated.Value) {
  return [
    { scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] }) },
    { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [20, 0] }) },
  ];
}

interface Options {
  durationMs: number;
  easing?: EasingFunction;
  /** Called when the overlay has left completely. */
  onGone?: () => void;
}

/**
 * Animates an overlay in and out: `progress` runs to 1 when it opens and back to 0 when it closes. `isPresent` tells
 * whether there is anything to render. If the overlay opens again while it is closing, the animation reverses.
 */
export function usePresence(isOpen: boolean, { durationMs, easing, onGone }: Options) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isPresent, setIsPresent] = useState(isOpen);
  if (isOpen && !isPresent) setIsPresent(true);

  const animate = useLatestHandler(() => {
    const animation = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration: durationMs,
      easing,
      useNativeDriver: hasNativeDriver,
    });
    animation.start(({ finished }) => {
      if (!finished || isOpen) return;
      setIsPresent(false);
      onGone?.();
    });
    return animation;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the animation restarts when the overlay is opened or closed
  useEffect(() => {
    if (!isPresent) return;
    const animation = animate();
    return () => animation.stop();
  }, [isOpen, isPresent]);

  return { progress, isPresent };
}
