/** A phone presses what has the focus by itself, whatever its role. */
export function installPressKeys(): void {}
