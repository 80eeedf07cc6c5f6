import type { SecureStore } from './types';

/** A browser has no keychain; the prefix at least keeps secrets out of the key-value store's lists. */
const PREFIX = 'secure/';

export const secureStore: SecureStore = {
  async getItem(key) {
    return window.localStorage.getItem(PREFIX + key);
  },
  async setItem(key, value) {
    window.localStorage.setItem(PREFIX + key, value);
  },
  async removeItem(key) {
    window.localStorage.removeItem(PREFIX + key);
  },
};
