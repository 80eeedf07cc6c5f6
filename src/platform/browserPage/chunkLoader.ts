/** The same time-out as for a sign-in request. */
const TIMEOUT_MS = 62_000;

const underWay = new Map<string, Promise<void>>();
const tries = new Map<string, number>();

function runScript(address: string): Promise<void> {
  const script = document.createElement('script');
  const earlierTries = tries.get(address) ?? 0;
  // With the same URL, the browser would return the same broken response, or go on waiting for it.
  script.src = earlierTries === 0 ? address : `${address}?try=${earlierTries}`;
  tries.set(address, earlierTries + 1);
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error(`${address} could not be loaded`));
    script.onload = () => resolve();
    script.onerror = fail;
    setTimeout(fail, TIMEOUT_MS);
    document.head.append(script);
  });
}

/** An `import()` calls this only while its module is missing: an earlier response, if any, was not the script. */
async function load([address, next]: [address: string, next?: string]): Promise<void> {
  const script = underWay.get(address) ?? runScript(address);
  underWay.set(address, script);
  try {
    await script;
  } finally {
    underWay.delete(address);
  }
  // Load the next chunk before a screen needs it. If this fails, that screen requests it again.
  if (next) load([next]).catch(() => undefined);
}

/**
 * Loads the later chunks of `plugins/webChunks.js`. Expo's own loader has no time-out, and never retries after a
 * response that was cut off or was a hotel network's page.
 */
export function installChunkLoader(): void {
  // The development server has a script for each `import()`, and a loader that reports their faults.
  if (!__DEV__) Object.assign(globalThis, { __loadBundleAsync: load });
}
