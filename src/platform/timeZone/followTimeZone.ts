/** A browser's dates follow a change of the time zone by themselves. */
export function followTimeZone(): void {}
