/** A phone's own app has no page around it, and its build carries the fonts (app.config.ts). */
export function installBrowserPage(_later: (work: () => void) => void): void {}
