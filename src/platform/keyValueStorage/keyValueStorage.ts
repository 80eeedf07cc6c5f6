import type { KeyValueStorage } from './types';

/** Keeps these keys apart from the secure store's and the device's, which share the browser's storage. */
const PREFIX = 'storage/';

export const keyValueStorage: KeyValueStorage = {
  async getItem(key) {
    return window.localStorage.getItem(PREFIX + key);
  },
  async setItem(key, value) {
    window.localStorage.setItem(PREFIX + key, value);
  },
  async removeItem(key) {
    window.localStorage.removeItem(PREFIX + key);
  },
  async getAllKeys() {
    return Object.keys(window.localStorage)
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length));
  },
  async multiGet(keys) {
    return keys.map((key) => [key, window.localStorage.getItem(PREFIX + key)] as const);
  },
};
