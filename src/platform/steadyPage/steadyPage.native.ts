/** A phone's own app has no page around it. */
export function installSteadyPage(): void {}
