import { reloadAppAsync } from 'expo';

let hasBegun = false;

/**
 * Reloads a phone's JavaScript. Ignores a second call meanwhile: two reloads at one return to the app could crash it on
 * iOS.
 */
export function reloadApp(reason: string): void {
  if (hasBegun) return;
  hasBegun = true;
  reloadAppAsync(reason).catch(() => {
    // The window is gone again. Allow the next window to call this again.
    hasBegun = false;
  });
}
