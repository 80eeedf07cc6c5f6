import { Logger } from '@/core/telemetry/Logger';
import { keyValueStorage } from '@/platform/keyValueStorage/keyValueStorage';

/** Switches that have to be read synchronously, most of them during render. */
export const KELVORA_KEYS = {
  BC_BMI_IS_NOT_ACTIVE: 'BC_BMI_IS_NOT_ACTIVE',
  BC_BODY_FAT_IS_NOT_ACTIVE: 'BC_BODY_FAT_IS_NOT_ACTIVE',
  BC_LEAN_BODY_MASS_IS_NOT_ACTIVE: 'BC_LEAN_BODY_MASS_IS_NOT_ACTIVE',
  APPLE_HEALTH: 'KELVORA::APPLE_HEALTH_ON',
} as const;

/** Reads the phone's key-value store synchronously: `init` loads it into memory, `set` and `remove` change both. */
class SyncStorage {
  private data = new Map<string, unknown>();
  private loading = true;

  constructor() {
    // Otherwise a browser tab could write its stale value back over a switch that was changed in another tab.
    keyValueStorage.followOtherTabs?.((key, text) => this.data.set(key, decode(text)));
  }

  /** Completes after a failure too, so that the app can start without its switches. */
  async init(): Promise<void> {
    try {
      const keys = await keyValueStorage.getAllKeys();
      const pairs = await keyValueStorage.multiGet(keys).catch(() => readOneByOne(keys));
      this.data = new Map(pairs.map(([key, text]) => [key, decode(text)]));
      this.loading = false;
    } catch (error) {
      Logger.error(error);
    }
  }

  get(key: string): unknown {
    this.reportEarlyUse();
    return this.data.get(key);
  }

  async set(key: string, value: unknown): Promise<void> {
    this.reportEarlyUse();
    this.data.set(key, value);
    await keyValueStorage.setItem(key, JSON.stringify(value));
  }

  getBool(key: string, fallback = false): boolean {
    const value = this.get(key);
    return value === undefined ? fallback : value === 'true';
  }

  setBool(key: string, flag: boolean): Promise<void> {
    return this.set(key, String(flag));
  }

  async remove(key: string): Promise<void> {
    this.reportEarlyUse();
    this.data.delete(key);
    await keyValueStorage.removeItem(key);
  }

  private reportEarlyUse(): void {
    if (!this.loading) return;
    Logger.error(new Error('SyncStorage is not loaded yet. Please wait for init() to finish.'));
  }
}

/** If one value can't be read, such as a string that has grown too long, `multiGet` fails for all keys. */
function readOneByOne(keys: readonly string[]) {
  const read = async (key: string) => {
    const text = await keyValueStorage.getItem(key).catch(Logger.error);
    return [key, text ?? null] as const;
  };
  return Promise.all(keys.map(read));
}

function decode(text: string | null): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

export const syncStorage = new SyncStorage();
