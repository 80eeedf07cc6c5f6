import { useState } from 'react';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { useDebounced } from '@/ui/hooks/useDebounced';

interface Pages {
  hasMore: boolean;
  /** True while a page is loading that the screen requested itself, as in a refresh. */
  isLoading?: boolean;
  /** Loads the next page. Its promise rejects after a failure. */
  fetchMore?: () => unknown;
  /** How long the list has to rest at its end, so that one fling asks for one page. */
  debounceMs: number;
}

/** Infinite scroll: requests a list's next page when its end is reached, one page at a time. */
export function useFurtherPages({ hasMore, isLoading, fetchMore, debounceMs }: Pages) {
  const [ownStage, setStage] = useState<'resting' | 'loading' | 'failed'>('resting');
  const stage = isLoading ? 'loading' : ownStage;

  const loadNext = useLatestHandler(async () => {
    if (!hasMore || ownStage === 'loading') return;
    if (isLoading) {
      // The list may not report its end again, so offer the next page as a retry after this load.
      setStage('failed');
      return;
    }
    setStage('loading');
    try {
      await fetchMore?.();
      setStage('resting');
    } catch {
      setStage('failed');
    }
  });

  const onEndReached = useDebounced(loadNext, debounceMs);

  return { stage, onEndReached, loadNext };
}
