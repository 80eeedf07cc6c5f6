import { useRef, useState } from 'react';
import { useLanguageChange } from '@/core/i18n/useLanguageChange';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

type Stage = 'loading' | 'failed' | 'loaded';

/**
 * Follows the load of a screen's first page, which fails by rejecting. Once a page has come, later
 * loads run behind what is shown, and their failures leave it there. A change of language is one of them.
 */
export function useLoad(fetchFirstPage: () => unknown) {
  const [stage, setStage] = useState<Stage>('loading');
  const newest = useRef(0);
  const unlessLoaded = (next: Stage) => setStage((now) => (now === 'loaded' ? now : next));

  const load = useLatestHandler(async () => {
    const number = ++newest.current;
    unlessLoaded('loading');
    try {
      await fetchFirstPage();
      // The answer to an overtaken load may have been dropped.
      if (number === newest.current) setStage('loaded');
    } catch {
      if (number === newest.current) unlessLoaded('failed');
    }
  });
  useLanguageChange(load);

  return { loading: stage === 'loading', hasFailed: stage === 'failed', load };
}
