/** The shop's times are milliseconds since 1970. */
export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** "2026-03-12T14:00:00Z" */
export const timestamp = (time: number) => `${new Date(time).toISOString().slice(0, 19)}Z`;

/** When the shop places a day's membership orders. At 10:00 UTC, it is the same day from Honolulu to Singapore. */
export const processingTime = (day: string) => Date.parse(`${day}T10:00:00Z`);
