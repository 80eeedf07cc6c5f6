import { Logger } from '@/core/telemetry/Logger';
import { appStorage, getBooleanItemFromStorage } from './appStorage';

/** What a full phone hasn't taken. It holds until the app ends: each refresh of Today reads the switches anew. */
const unkept = new Map<string, boolean>();

/**
 * A flag that belongs to the device, whoever is signed in. Null is one that was never written. A phone that is full, or
 * can't read it, is reported and holds up nothing: what follows a flag matters more than the flag.
 */
export function deviceFlag(key: string, readStored = getBooleanItemFromStorage) {
  return {
    read: (): Promise<boolean | null> =>
      readStored(key)
        .catch((failure) => {
          Logger.error(failure);
          return null;
        })
        .then((stored) => unkept.get(key) ?? stored),
    write: async (value: boolean): Promise<void> => {
      try {
        await appStorage.setItem(key, JSON.stringify(value));
        unkept.delete(key);
      } catch (failure) {
        Logger.error(failure);
        unkept.set(key, value);
      }
    },
  };
}
