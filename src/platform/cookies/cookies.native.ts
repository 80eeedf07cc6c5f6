import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { Cookies } from './types';

/** React Native's own HTTP client, which its published types leave out. */
interface Networking extends TurboModule {
  clearCookies: (onCleared: () => void) => void;
}

export const cookies: Cookies = {
  clear: () =>
    new Promise((resolve) => {
      TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => resolve());
    }),
};
