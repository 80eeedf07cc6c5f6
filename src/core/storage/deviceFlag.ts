import { Logger } from '@/core/telemetry/Logger';
import { syncStorage } from './syncStorage';

/**
 * A flag that belongs to the device, whoever is signed in. It is null if it was never written or can't be read. If the
 * phone's storage is full, `write` reports that instead of rejecting, so that its caller goes on; the value holds until
 * the app ends.
 */
export function deviceFlag(key: string) {
  return {
    read: (): boolean | null => {
      // Phones have both forms stored: the boolean and the string.
      const stored = String(syncStorage.get(key));
      if (stored === 'true') return true;
      return stored === 'false' ? false : null;
    },
    write: (value: boolean): Promise<void> => syncStorage.set(key, value).catch(Logger.error),
  };
}
