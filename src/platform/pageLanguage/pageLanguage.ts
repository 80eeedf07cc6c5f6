/** Sets the page's language, so that screen readers pronounce it correctly and browsers don't offer to translate it. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}
