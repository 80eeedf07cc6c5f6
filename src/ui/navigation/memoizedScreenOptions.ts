import { i18nService } from '@/core/i18n/i18nService';

/**
 * Works a screen's options out anew only for other parameters or another language. The kit asks for them at
 * every change of screen, and draws each header and tab again whose options hold a new function or style.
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
