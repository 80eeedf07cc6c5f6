import { reloadAppAsync } from 'expo';
import { appState } from '@/platform/appState/appState';

let hasWindow = false;

/**
 * Android may build the app's window anew, as for a larger text, or open another after Back, and keep the JavaScript.
 * What that has measured, asked and listens to belongs to the window that is gone, so the app starts anew.
 */
export function startsAnew(): boolean {
  if (!hasWindow) {
    hasWindow = true;
    return false;
  }
  const restart = () => {
    reloadAppAsync('The window has changed');
  };
  // The phone starts it through the window in front.
  if (appState.isActive()) restart();
  else appState.onActive(restart);
  return true;
}
