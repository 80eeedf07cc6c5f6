import { useLayoutEffect, useRef, useState } from 'react';
import type { QueuedModal } from './useModalQueue';

/** A window that unmounts together with its screen doesn't report that it has slid away. After this time, it has. */
const LEAVING_MS = 1000;

/** The queue. Each function opens one window: first comes the one that is present, then those that wait. */
const windows = new Set<() => void>();

function openFirst() {
  const [open] = windows;
  open?.();
}

/**
 * iOS refuses to open a modal window while another is open or sliding away. React Native considers the refused window
 * open all the same, so it would never show. Each window therefore waits until the one before it has gone.
 */
export function useModalQueue(isVisible: boolean): QueuedModal {
  const [hasTurn, setHasTurn] = useState(false);
  const onGone = useRef(() => {});

  // A layout effect, so that the window opens in the same frame that asks for it if no other is open.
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
