import { type ComponentRef, useEffect, useRef } from 'react';
import type { Animated } from 'react-native';
import type { UseLoop } from './types';

/** Uses the browser's own animations: with `Animated`, React would render each frame. */
export const useLoop: UseLoop = (ways, isMoving) => {
  const view = useRef<ComponentRef<typeof Animated.View>>(null);
  const loop = useRef<Animation>(undefined);

  useEffect(() => {
    const duration = ways.reduce((sum, { ms }) => sum + ms, 0);
    let passed = 0;
    const frames = ways.flatMap(({ from, to, ms, easing = 'ease-in-out' }) => {
      const start = { offset: passed / duration, transform: `translateX(${from}px)`, easing };
      passed += ms;
      return [start, { offset: passed / duration, transform: `translateX(${to}px)` }];
    });
    // In a browser the view is an element of the page.
    const element = view.current as unknown as HTMLElement;
    const animation = element.animate(frames, { duration, iterations: Infinity });
    loop.current = animation;
    return () => animation.cancel();
  }, [ways]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new `ways` create a new animation, which plays until it is paused
  useEffect(() => {
    if (isMoving) loop.current?.play();
    else loop.current?.pause();
  }, [ways, isMoving]);

  return { ref: view, style: { transform: [{ translateX: ways[0].from }] } };
};
