/*
 * Puts one interface over the places that can hold sign-in credentials and implements it with the
 * phone's keychain. Reading the generic password is wrapped, to add the prompt's texts, while the
 * remaining operations are the platform's own functions.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { keychain as phoneKeychain } from '@/platform/keychain/keychain';
import type { StoredCredentials, StoreResult } from '@/platform/keychain/types';

/** Where credentials are kept: the phone's keychain, or what stands in for it. */
export interface CredentialStore {
  getGenericPassword(): Promise<StoredCredentials | false>;
  setGenericPassword(username: string, password: string): Promise<StoreResult>;
  /** Returns whether it succeeded. */
  resetGenericPassword(): Promise<boolean>;
  getInternetCredentials(server: string): Promise<StoredCredentials | false>;
  setInternetCredentials(server: string, username: string, password: string): Promise<StoreResult>;
  resetInternetCredentials(server: string): Promise<unknown>;
}

/** The phone's keychain, with its biometric prompt in the member's language. */
class KeychainAdapter implements CredentialStore {
  /**
   * Looks the texts up at each call, not once at load, so the prompt follows the language set at
   * that time.
   */
  getGenericPassword() {
    return phoneKeychain.getGenericPassword({
      title: i18nService.t('biometrics.title'),
      description: i18nService.t('biometrics.description'),
      cancel: i18nService.t('common.cancel'),
    });
  }

  setGenericPassword = phoneKeychain.setGenericPassword;
  resetGenericPassword = phoneKeychain.resetGenericPassword;
  getInternetCredentials = phoneKeychain.getInternetCredentials;
  setInternetCredentials = phoneKeychain.setInternetCredentials;
  resetInternetCredentials = phoneKeychain.resetInternetCredentials;
  /**
   * Not part of `CredentialStore`, so `Keychain.initialize` calls it on this adapter and not
   * through `secureStorage`.
   */
  testKeyPairGeneration = phoneKeychain.testKeyPairGeneration;
}

export const keychainAdapter = new KeychainAdapter();
