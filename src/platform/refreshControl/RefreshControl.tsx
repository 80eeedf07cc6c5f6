import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type RefreshControlProps, StyleSheet, View } from 'react-native';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { TurningDisc } from './TurningDisc';

const PULL_DISTANCE = 70;

const styles = StyleSheet.create({ area: { flexGrow: 1, flexShrink: 1 } });

/** A browser has no pull to refresh: here a drag at the list's top does it, by finger or by mouse. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const area = useRef<View>(null);
  const [isPulled, setIsPulled] = useState(false);
  const onPull = useLatestHandler(() => {
    if (enabled && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const scroller = element.firstElementChild;
    let startY: number | undefined;
    const start = (y?: number) => {
      startY = scroller?.scrollTop === 0 ? y : undefined;
    };
    const distanceTo = (y = 0) => (startY === undefined ? 0 : y - startY);
    const move = (y?: number) => {
      setIsPulled(distanceTo(y) >= PULL_DISTANCE);
      // Dragging the mouse selects the text that it passes.
      if (distanceTo(y) > PULL_DISTANCE / 5) window.getSelection()?.removeAllRanges();
    };
    const end = (y?: number) => {
      if (distanceTo(y) >= PULL_DISTANCE) onPull();
      startY = undefined;
      setIsPulled(false);
    };
    const listening = new AbortController();
    const options = { signal: listening.signal, passive: true };
    element.addEventListener('touchstart', (event) => start(event.touches[0]?.clientY), options);
    element.addEventListener('touchmove', (event) => move(event.touches[0]?.clientY), options);
    element.addEventListener('touchend', (event) => end(event.changedTouches[0]?.clientY), options);
    element.addEventListener('mousedown', (event) => start(event.clientY), options);
    element.addEventListener('mousemove', (event) => move(event.clientY), options);
    // Listen on the window: unlike `touchend`, `mouseup` only goes to the element under the pointer.
    window.addEventListener('mouseup', (event) => end(event.clientY), options);
    return () => listening.abort();
  }, []);

  return (
    <View ref={area} style={styles.area}>
      {children}
      {(refreshing || (isPulled && enabled)) && <TurningDisc />}
    </View>
  );
}
