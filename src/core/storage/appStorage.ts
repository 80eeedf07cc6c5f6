import { keyValueStorage } from '@/platform/keyValueStorage/keyValueStorage';

class AppStorage {
  getItem(key: string): Promise<string | null> {
    return keyValueStorage.getItem(key);
  }

  setItem(key: string, text: string): Promise<void> {
    return keyValueStorage.setItem(key, text);
  }

  removeItem(key: string): Promise<void> {
    return keyValueStorage.removeItem(key);
  }

  getKeys(): Promise<readonly string[]> {
    return keyValueStorage.getAllKeys();
  }
}

/** The phone's key-value store. By convention, callers serialise their values as JSON. */
export const appStorage = new AppStorage();

/** Reads a stored flag. One that was never written is null, which is not the same as false. */
export async function getBooleanItemFromStorage(key: string): Promise<boolean | null> {
  const text = await appStorage.getItem(key);
  return text ? JSON.parse(text) || false : null;
}
