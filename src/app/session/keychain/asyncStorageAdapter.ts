import { appStorage } from '@/core/storage/appStorage';
import { Logger } from '@/core/telemetry/Logger';
import type { StoredCredentials } from '@/platform/keychain/types';
import type { CredentialStore } from './keychainAdapter';

const PREFIX = 'ASYNC_STORAGE_ADAPTER::';
const GENERIC_PASSWORD_KEY = `${PREFIX}GENERIC_PASSWORD_KEY`;

async function read(key: string): Promise<StoredCredentials | false> {
  const text = await appStorage.getItem(key);
  return text !== null && JSON.parse(text);
}

async function write(key: string, credentials: StoredCredentials) {
  await appStorage.setItem(key, JSON.stringify(credentials));
  return { service: 'Stub', storage: 'AsyncStorage' };
}

async function remove(key: string): Promise<boolean> {
  await appStorage.removeItem(key).catch(Logger.log);
  return true;
}

/** Replaces `keychainAdapter` on Android phones whose key store fails. The app keeps running, without biometrics. */
class AsyncStorageAdapter implements CredentialStore {
  getGenericPassword = () => read(GENERIC_PASSWORD_KEY);
  setGenericPassword = (username: string, password: string) =>
    write(GENERIC_PASSWORD_KEY, { username, password });
  resetGenericPassword = () => remove(GENERIC_PASSWORD_KEY);

  getInternetCredentials = (server: string) => read(PREFIX + server);
  setInternetCredentials = (server: string, username: string, password: string) =>
    write(PREFIX + server, { username, password });
  resetInternetCredentials = (server: string) => remove(PREFIX + server);
}

export const asyncStorageAdapter = new AsyncStorageAdapter();
