import { useCallback, useRef, useState } from 'react';

/**
 * Like `useState`, plus a ref that has the new value before the next render. A busy phone may deliver the last key and
 * the press on Save before React re-renders, and two wheels that are still rolling may both turn between two renders.
 */
export function useStateWithRef<Value>(initial: Value | (() => Value)) {
  const [drawn, setDrawn] = useState(initial);
  const newest = useRef(drawn);
  const set = useCallback((value: Value) => {
    newest.current = value;
    setDrawn(value);
  }, []);
  return [drawn, set, newest] as const;
}
