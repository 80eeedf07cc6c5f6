import { useEffect, useState } from 'react';

/** By then a closed window has slid away. */
const LEAVING_MS = 700;

/** Each opens one window: first the one that is there, then those that wait. */
const windows = new Set<() => void>();

function openFirst() {
  const [open] = windows;
  open?.();
}

/**
 * An iPhone refuses a modal window while another is open or sliding away, and React Native then takes it for open all
 * the same: nothing would bring it back. So each waits until the one before has gone.
 */
export function useModalTurn(isVisible: boolean): boolean {
  const [hasTurn, setHasTurn] = useState(false);

  useEffect(() => {
    if (!isVisible) return;
    let isLeaving = false;
    const open = () => {
      if (!isLeaving) setHasTurn(true);
    };
    windows.add(open);
    openFirst();
    return () => {
      isLeaving = true;
      setHasTurn(false);
      setTimeout(() => {
        windows.delete(open);
        openFirst();
      }, LEAVING_MS);
    };
  }, [isVisible]);

  return isVisible && hasTurn;
}
