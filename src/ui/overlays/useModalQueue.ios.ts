import { useLayoutEffect, useRef, useState } from 'react';
import type { QueuedModal } from './useModalQueue';

/** A window that goes together with its screen doesn't tell when it has slid away. By then it has. */
const LEAVING_MS = 1000;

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
export function useModalQueue(isVisible: boolean): QueuedModal {
  const [hasTurn, setHasTurn] = useState(false);
  const onGone = useRef(() => {});

  // Where none is open, the window comes with the frame that asks for it.
  useLayoutEffect(() => {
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
      onGone.current = () => {
        windows.delete(open);
        openFirst();
      };
      setTimeout(onGone.current, LEAVING_MS);
    };
  }, [isVisible]);

  return { isOpen: isVisible && hasTurn, onGone: () => onGone.current() };
}
