/** As long as a sign-in waits for its back end. */
const TIMEOUT_MS = 62_000;

let underWay: Promise<void> | undefined;
let tries = 0;

function runScript(address: string): Promise<void> {
  const script = document.createElement('script');
  // Under the same address the browser would give the same spoilt answer, or go on waiting for it.
  script.src = tries === 0 ? address : `${address}?try=${tries}`;
  tries += 1;
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error(`${address} could not be loaded`));
    script.onload = () => resolve();
    script.onerror = fail;
    setTimeout(fail, TIMEOUT_MS);
    document.head.append(script);
  });
}

/** Asked only by an `import()` whose module isn't there: whatever came before was not the script. */
function load(address: string): Promise<void> {
  underWay ??= runScript(address).finally(() => {
    underWay = undefined;
  });
  return underWay;
}

/**
 * For the second script of `plugins/twoScripts.js`. Expo's own loader waits without end, and never
 * asks again after an answer that was cut off or was a hotel network's page.
 */
export function installScriptLoader(): void {
  // The development server has a script for each `import()`, and a loader that reports their faults.
  if (!__DEV__) Object.assign(globalThis, { __loadBundleAsync: load });
}
