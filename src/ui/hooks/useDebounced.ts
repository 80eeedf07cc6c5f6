import { useEffect, useRef } from 'react';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** Runs the handler once the calls have stopped for a while, unless the component has gone by then. */
export function useDebounced(handler: () => void, waitMs: number) {
  const run = useLatestHandler(handler);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, waitMs);
  };
}
