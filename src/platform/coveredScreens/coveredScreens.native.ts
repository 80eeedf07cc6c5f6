/** A phone reaches only the open screen by itself. */
export function installCoveredScreens(_later: (work: () => void) => void): void {}
