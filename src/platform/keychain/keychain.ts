import { Alert } from '@/platform/alert/Alert';
import type { BiometricPrompt, BiometryType, Keychain, StoredCredentials } from './types';

const GENERIC_PASSWORD = 'keychain/genericPassword';
const BIOMETRY = 'biometry';

function isBiometryType(value: string | null): value is BiometryType {
  return value !== null && /^(FaceID|TouchID|Face|Fingerprint|Iris)$/.test(value);
}

function read(key: string): StoredCredentials | false {
  const text = window.localStorage.getItem(key);
  return text !== null && JSON.parse(text);
}

function write(key: string, credentials: StoredCredentials) {
  window.localStorage.setItem(key, JSON.stringify(credentials));
  return { service: key, storage: 'localStorage' };
}

/** Stands in for the phone's biometric prompt: whoever uses the browser chooses the outcome. */
function askForBiometry({ title, description, cancel }: BiometricPrompt): Promise<void> {
  return new Promise((resolve, reject) => {
    const endWith = (reason: string) => () => reject(new Error(reason));
    const onDismiss = endWith('Biometric check cancelled');
    const buttons = [
      { text: cancel, style: 'cancel' as const, onPress: onDismiss },
      { text: 'Not recognised', onPress: endWith('Biometric check failed') },
      { text: 'Recognised', onPress: resolve },
    ];
    Alert.alert(title, description, buttons, { onDismiss });
  });
}

export const keychain: Keychain = {
  /** Returns the biometry that the page's URL names, as in `?biometry=FaceID`. The tab remembers it. Null if none. */
  async getSupportedBiometryType() {
    const named = new URLSearchParams(window.location.search).get(BIOMETRY);
    if (named !== null) window.sessionStorage.setItem(BIOMETRY, named);
    const type = window.sessionStorage.getItem(BIOMETRY);
    return isBiometryType(type) ? type : null;
  },
  async testKeyPairGeneration() {},

  async getGenericPassword(prompt) {
    const credentials = read(GENERIC_PASSWORD);
    if (credentials) await askForBiometry(prompt);
    return credentials;
  },
  setGenericPassword: async (username, password) => write(GENERIC_PASSWORD, { username, password }),
  async resetGenericPassword() {
    window.localStorage.removeItem(GENERIC_PASSWORD);
    return true;
  },

  getInternetCredentials: async (server) => read(`keychain/${server}`),
  setInternetCredentials: async (server, username, password) =>
    write(`keychain/${server}`, { username, password }),
  async resetInternetCredentials(server) {
    window.localStorage.removeItem(`keychain/${server}`);
  },
};
