/** A phone has all its code in one bundle. */
export function installScriptLoader(): void {}
