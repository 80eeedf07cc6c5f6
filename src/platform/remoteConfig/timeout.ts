/**
 * The splash screen waits for the response. On a stalled connection, the usual time-out of one minute would look like a
 * dead app.
 */
export const TIMEOUT_MS = 10_000;
