import { appState } from '@/platform/appState/appState';
import { reloadApp } from '@/platform/reloadApp/reloadApp';
import type { AppWindow } from './types';

let isSecond = false;

export const appWindow: AppWindow = {
  /**
   * The window may be replaced while the JavaScript keeps running: on Android for a larger text, for example, or when
   * the app is opened again after Back, and on an iPhone when memory is short and the app is in the background. What
   * the JavaScript has measured, requested and subscribed to belongs to the old window.
   */
  reloadsApp() {
    if (!isSecond) {
      isSecond = true;
      return false;
    }
    // Wait until the app is active: the phone reloads it through the window in front.
    appState.whenActive(() => reloadApp('The window has changed'));
    return true;
  },

  /** On Android, a status bar height that is read before the first frame is 0, and stays 0. */
  whenMeasured: () =>
    new Promise((resolve) => {
      requestAnimationFrame(() => requestAnimationFrame(() => resolve()));
    }),
};
