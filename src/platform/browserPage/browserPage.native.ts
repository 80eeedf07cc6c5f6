/** A phone's own app has no page around it. */
export function installBrowserPage(): void {}
