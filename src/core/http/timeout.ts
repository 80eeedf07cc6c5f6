export const TIMEOUT = 'Timeout';

/**
 * After this time, a request is aborted: nobody waits for it any more. Android would keep it open for ever, and has no
 * more than five requests to the same back end in flight.
 */
export const REQUEST_END_MS = 65_000;

/** The time-out of most requests. */
export const USUAL_WAIT_MS = 30_000;

/** Stops waiting after a while. The operation itself runs on, and its late outcome is ignored. */
export function timeout<Outcome>(
  operation: Promise<Outcome>,
  timeoutMs = USUAL_WAIT_MS,
): Promise<Outcome> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(TIMEOUT), timeoutMs);
    operation.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
