import { appState } from '@/platform/appState/appState';
import { reloadApp } from '@/platform/reloadApp/reloadApp';
import type { AppWindow } from './types';

let isSecond = false;

export const appWindow: AppWindow = {
  /**
   * Android may build the window anew, as for a larger text, or open one after Back, and keep the JavaScript. An
   * iPhone takes the window from an app in the background when memory is short. What the JavaScript has measured, asked
   * and listens to belongs to the window that is gone.
   */
  reloadsApp() {
    if (!isSecond) {
      isSecond = true;
      return false;
    }
    // The phone starts the app through the window in front.
    appState.whenActive(() => reloadApp('The window has changed'));
    return true;
  },

  /** Android tells who asks before the first frame that the bar with its clock has no height, once and for all. */
  whenMeasured: () =>
    new Promise((resolve) => {
      requestAnimationFrame(() => requestAnimationFrame(() => resolve()));
    }),
};
