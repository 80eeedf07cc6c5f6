export const TIMEOUT = 'Timeout';

/**
 * Ends a request for which nobody waits any more. Android would keep it for ever, and sends a back end no sixth one
 * while five are under way.
 */
export const REQUEST_END_MS = 65_000;

/** As long as most callers wait. */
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
