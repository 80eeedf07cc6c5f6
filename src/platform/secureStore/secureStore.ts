import { browserStorage } from '@/platform/keyValueStorage/browserStorage';
import type { SecureStore } from './types';

export const SECRET_PREFIX = 'secure/';

/** A browser has no keychain; the prefix at least keeps secrets out of the key-value store's lists. */
export const secureStore: SecureStore = browserStorage(SECRET_PREFIX);
