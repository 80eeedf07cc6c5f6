/** Small strings that are kept when the app ends. Unencrypted: whoever has the unlocked phone's files can read them. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
  multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]>;
  /** Calls back with what another browser tab changes. Missing on phones, which run the app only once. */
  followOtherTabs?(takeOver: (key: string, text: string | null) => void): void;
}
