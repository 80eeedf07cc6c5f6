/** The launch screen stays until the answer: on a stalled connection the minute that is usual would look like a dead app. */
export const TIMEOUT_MS = 10_000;
