import { useState } from 'react';
import { useModalTurn } from './useModalTurn';

/**
 * A modal window is drawn from its opening until it has slid away: most of a screen's windows never open, and in a
 * browser the one that was drawn last lies on top.
 */
export function useModalPresence(isVisible: boolean) {
  const [isPresent, setIsPresent] = useState(isVisible);
  if (isVisible && !isPresent) setIsPresent(true);
  const { isOpen, onGone } = useModalTurn(isVisible);
  return {
    isPresent,
    isOpen,
    onDismiss() {
      setIsPresent(false);
      onGone();
    },
  };
}
