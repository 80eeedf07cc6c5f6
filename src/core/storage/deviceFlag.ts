import { Logger } from '@/core/telemetry/Logger';
import { appStorage, getBooleanItemFromStorage } from './appStorage';

/**
 * A flag that belongs to the device, whoever is signed in. Null is one that was never written. A phone that is full, or
 * can't read it, is reported and holds up nothing: what follows a flag matters more than the flag.
 */
export function deviceFlag(key: string) {
  return {
    read: (): Promise<boolean | null> =>
      getBooleanItemFromStorage(key).catch((failure) => {
        Logger.error(failure);
        return null;
      }),
    write: (value: boolean): Promise<void> =>
      appStorage.setItem(key, JSON.stringify(value)).catch(Logger.error),
  };
}
