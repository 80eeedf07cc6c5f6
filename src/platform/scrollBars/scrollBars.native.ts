/** A phone's own lie over what scrolls. */
export function installScrollBars(): void {}
