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
    // The member has left the app again, so there is no window to reload. Allow another call at the next return.
    hasBegun = false;
  });
}
