import { type RefObject, useCallback, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/**
 * Keeps the block in view if it moves up: the tiles above it may still be loading, and turn out shorter than their
 * placeholders.
 */
const ROOM_ABOVE = 100;

/** Attach `ref` to a block of the page; `bringIntoView` scrolls to it. `content` is the view around all blocks. */
export function useBringIntoView(
  scroller: RefObject<ScrollView | null>,
  content: RefObject<View | null>,
) {
  const ref = useRef<View>(null);
  const bringIntoView = useCallback(() => {
    if (!content.current) return;
    ref.current?.measureLayout(content.current, (_left, top) =>
      scroller.current?.scrollTo({ y: top - ROOM_ABOVE, animated: false }),
    );
  }, [scroller, content]);
  return { ref, bringIntoView };
}
