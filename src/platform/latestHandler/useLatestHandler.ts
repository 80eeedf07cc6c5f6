import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Returns a stable function that calls the handler of the latest render; for effects, timers and listeners. React's own
 * `useEffectEvent` keeps calling the first handler inside a `memo` component.
 */
export function useLatestHandler<Arguments extends unknown[], Result>(
  handler: (...args: Arguments) => Result,
): (...args: Arguments) => Result {
  const latest = useRef(handler);
  // Insertion effects run before all layout effects and effects, also the children's.
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args) => latest.current(...args), []);
}
