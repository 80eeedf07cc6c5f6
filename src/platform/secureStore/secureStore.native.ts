import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  STORAGE_TYPE,
  setGenericPassword,
} from 'react-native-keychain';
import type { SecureStore } from './types';

export const secureStore: SecureStore = {
  async getItem(key) {
    const credentials = await getGenericPassword({ service: key });
    return credentials ? credentials.password : null;
  },

  async setItem(key, value) {
    const stored = await setGenericPassword(key, value, {
      service: key,
      accessible: ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
      // The storage type that needs no biometric prompt.
      storage: STORAGE_TYPE.AES_GCM_NO_AUTH,
    });
    if (!stored) throw new Error(`The secure store did not take ${key}`);
  },

  async removeItem(key) {
    await resetGenericPassword({ service: key });
  },
};
