import { useEffect, useRef } from 'react';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { i18nService } from './i18nService';

/** For an open screen with texts from a back end, which have to be refetched when the language changes. */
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
