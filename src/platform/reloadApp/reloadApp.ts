import { reloadAppAsync } from 'expo';

let hasBegun = false;

/** Has the JavaScript of a phone begin once more. Asked twice at one return, an iPhone could end the app instead. */
export function reloadApp(reason: string): void {
  if (hasBegun) return;
  hasBegun = true;
  reloadAppAsync(reason).catch(() => {
    // The window is gone again. The next one asks anew.
    hasBegun = false;
  });
}
