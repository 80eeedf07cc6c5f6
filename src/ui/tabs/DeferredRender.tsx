import { type PropsWithChildren, useDeferredValue } from 'react';
import { useIsScreenFocused } from '@/ui/navigation/useIsScreenFocused';

/** For a tab beside the open one: its content is drawn when nothing else is to do, or as soon as it is chosen. */
export function DeferredRender({ children }: PropsWithChildren) {
  const isSeen = useIsScreenFocused();
  const hasItsTurn = useDeferredValue(true, isSeen);
  return isSeen || hasItsTurn ? children : null;
}
