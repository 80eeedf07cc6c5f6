import type { AppWindow } from './types';

/** Only on phones does the window come later than the JavaScript, or go before it. */
export const appWindow: AppWindow = {
  reloadsApp: () => false,
  whenMeasured: async () => {},
};
