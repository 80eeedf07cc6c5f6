import { appStorage, getBooleanItemFromStorage } from './appStorage';

/** A flag that belongs to the device, whoever is signed in. Null is one that was never written. */
export function deviceFlag(key: string) {
  return {
    read: () => getBooleanItemFromStorage(key),
    write: (value: boolean) => appStorage.setItem(key, JSON.stringify(value)),
  };
}
