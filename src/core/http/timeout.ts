export const TIMEOUT = 'Timeout';

/** Stops waiting after a while. The operation itself runs on, and its late outcome is ignored. */
export function timeout<Outcome>(
  operation: Promise<Outcome>,
  timeoutMs = 30_000,
): Promise<Outcome> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(TIMEOUT), timeoutMs);
    operation.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
