import { type PropsWithChildren, useDeferredValue } from 'react';
import { useIsScreenFocused } from '@/ui/navigation/useIsScreenFocused';

/** For a tab that isn't open at first: renders its content at low priority, or as soon as the tab is selected. */
export function DeferredRender({ children }: PropsWithChildren) {
  const isSeen = useIsScreenFocused();
  const hasItsTurn = useDeferredValue(true, isSeen);
  return isSeen || hasItsTurn ? children : null;
}
