import { useState } from 'react';
import { useLanguageChange } from '@/core/i18n/useLanguageChange';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

type Stage = 'loading' | 'failed' | 'loaded';

/**
 * Tracks the load of a screen's first page, and refetches it after a language change. Once a page has loaded, it stays
 * on the screen during later loads and after their failures. `fetchFirstPage` rejects after a failure; if a newer load
 * has overtaken it, it settles as that one does.
 */
export function useLoad(fetchFirstPage: () => unknown) {
  const [stage, setStage] = useState<Stage>('loading');
  const unlessLoaded = (next: Stage) => setStage((now) => (now === 'loaded' ? now : next));

  const load = useLatestHandler(async () => {
    unlessLoaded('loading');
    try {
      await fetchFirstPage();
      setStage('loaded');
    } catch {
      unlessLoaded('failed');
    }
  });
  useLanguageChange(load);

  return { loading: stage === 'loading', hasFailed: stage === 'failed', load };
}
