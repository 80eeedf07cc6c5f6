import { Logger } from '@/core/telemetry/Logger';
import { syncStorage } from './syncStorage';

/**
 * A flag that belongs to the device, whoever is signed in. Null is one that was never written. What a full phone doesn't
 * take is reported and holds until the app ends: what follows a flag matters more than the flag.
 */
export function deviceFlag(key: string) {
  return {
    read: (): boolean | null => {
      // Phones hold both the word and its text.
      const stored = String(syncStorage.get(key));
      if (stored === 'true') return true;
      return stored === 'false' ? false : null;
    },
    write: (value: boolean): Promise<void> => syncStorage.set(key, value).catch(Logger.error),
  };
}
