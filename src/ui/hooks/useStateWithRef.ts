import { useCallback, useRef, useState } from 'react';

/**
 * A value to draw, its setter, and the same value ahead of the next draw: a busy phone hands over the last key and the
 * press on Save after it in one go, and two wheels that roll on turn between the same two draws.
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
