/** So that screen readers pronounce the page, and browsers don't offer to translate it. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}
