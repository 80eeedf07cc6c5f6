import { useEffect, useRef } from 'react';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { i18nService } from './i18nService';

/** For an open screen that shows a back end's words, which have to be asked for again. */
export function useLanguageChange(onChange: () => void): void {
  const { language } = i18nService.useTranslation().i18n;
  const shown = useRef(language);
  const follow = useLatestHandler(onChange);
  useEffect(() => {
    if (shown.current === language) return;
    shown.current = language;
    follow();
  }, [language]);
}
