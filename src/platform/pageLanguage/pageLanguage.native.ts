/** A phone's screen reader speaks the language of the phone. */
export function setPageLanguage(_language: string): void {}
