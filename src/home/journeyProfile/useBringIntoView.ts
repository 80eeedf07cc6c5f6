import { type RefObject, useCallback, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/** The tiles above may still be loading. If they turn out shorter than their placeholders, the block below moves up. */
const ROOM_ABOVE = 100;

/** Scrolls a page to the block that is given `ref`; `content` holds all its blocks. */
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
