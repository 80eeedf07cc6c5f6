import { useEffect, useRef } from 'react';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** Debounces the handler: it runs `waitMs` after the last call, unless the component has unmounted by then. */
export function useDebounced(handler: () => void, waitMs: number) {
  const run = useLatestHandler(handler);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, waitMs);
  };
}
