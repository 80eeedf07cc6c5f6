import { useEffect, useRef } from 'react';

/** Long enough for the second of two quick taps. */
const SECOND_TAP_MS = 400;

/**
 * Returns the handler of a tap outside, which closes a sheet, dialog or banner. It ignores taps just after the opening:
 * a quick second tap is still meant for what was there before.
 */
export function useTapOutside(isOpen: boolean, close: () => void): () => void {
  const isReady = useRef(false);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => {
      isReady.current = true;
    }, SECOND_TAP_MS);
    return () => {
      clearTimeout(timer);
      isReady.current = false;
    };
  }, [isOpen]);
  return () => {
    if (isReady.current) close();
  };
}
