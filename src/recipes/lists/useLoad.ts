import { useState } from 'react';
import { useLanguageChange } from '@/core/i18n/useLanguageChange';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

type Stage = 'loading' | 'failed' | 'loaded';

/**
 * Follows the load of a screen's first page, which fails by rejecting; one that is overtaken ends as the newer does.
 * Once a page has come, later loads run behind what is shown, and their failures leave it there. A change of
 * language is one of them.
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
