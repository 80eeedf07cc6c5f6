import { i18nService } from '@/core/i18n/i18nService';

/**
 * Memoises a screen's options until its parameters or the language change. React Navigation asks for the options at
 * every change of screen, and re-renders each header and tab whose options contain a new function or style.
 */
export function memoizedScreenOptions<Screen extends { route: object }, Options>(
  optionsOf: (screen: Screen) => Options,
): (screen: Screen) => Options {
  const kept = new WeakMap<object, { language: string; options: Options }>();
  return (screen) => {
    const language = i18nService.getCurrentLanguage();
    const known = kept.get(screen.route);
    if (known && known.language === language) return known.options;
    const options = optionsOf(screen);
    kept.set(screen.route, { language, options });
    return options;
  };
}
