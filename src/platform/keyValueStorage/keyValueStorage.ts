import { browserStorage } from './browserStorage';
import type { KeyValueStorage } from './types';

const PREFIX = 'storage/';

export const keyValueStorage: KeyValueStorage = {
  ...browserStorage(PREFIX),
  async getAllKeys() {
    return Object.keys(window.localStorage)
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length));
  },
  async multiGet(keys) {
    return keys.map((key) => [key, window.localStorage.getItem(PREFIX + key)] as const);
  },
  followOtherTabs(takeOver) {
    window.addEventListener('storage', ({ key, newValue }) => {
      if (key?.startsWith(PREFIX)) takeOver(key.slice(PREFIX.length), newValue);
    });
  },
};
