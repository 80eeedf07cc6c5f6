/** Small texts that outlive the app's run, readable by whoever holds the unlocked phone's files. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
  multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]>;
  /** Tells what another tab of the browser changes. A phone runs the app once. */
  followOtherTabs?(takeOver: (key: string, text: string | null) => void): void;
}
