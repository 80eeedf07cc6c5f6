import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * One function for the component's whole life that runs the handler of its last draw; for effects, timers and
 * listeners. React's own `useEffectEvent` stays with the first handler inside a `memo` component.
 */
export function useLatestHandler<Arguments extends unknown[], Result>(
  handler: (...args: Arguments) => Result,
): (...args: Arguments) => Result {
  const latest = useRef(handler);
  // Ahead of every other effect, also of the children's.
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args) => latest.current(...args), []);
}
