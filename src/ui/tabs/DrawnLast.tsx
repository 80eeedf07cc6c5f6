import { type PropsWithChildren, useDeferredValue } from 'react';
import { useIsSeen } from '@/ui/navigation/useIsSeen';

/** For a tab beside the open one: its content is drawn when nothing else is to do, or as soon as it is chosen. */
export function DrawnLast({ children }: PropsWithChildren) {
  const isSeen = useIsSeen();
  const hasItsTurn = useDeferredValue(true, isSeen);
  return isSeen || hasItsTurn ? children : null;
}
