import type { AppWindow } from './types';

/** Only on phones can the window appear after the JavaScript has started, or disappear while it still runs. */
export const appWindow: AppWindow = {
  reloadsApp: () => false,
  whenMeasured: async () => {},
};
