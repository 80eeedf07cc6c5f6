export type BiometryType = 'FaceID' | 'TouchID' | 'Face' | 'Fingerprint' | 'Iris';

/** The texts of the phone's biometric prompt. */
export interface BiometricPrompt {
  title: string;
  description: string;
  cancel: string;
}

export interface StoredCredentials {
  username: string;
  password: string;
}

/** Where the credentials were stored, or false if the phone didn't store them. */
export type StoreResult = { service: string; storage: string } | false;

/** Credentials that biometrics protect. The session's tokens, which the app reads by itself, are in `secureStore`. */
export interface Keychain {
  /** Null if the phone has no biometrics, or the member hasn't enrolled any. */
  getSupportedBiometryType(): Promise<BiometryType | null>;
  /** Rejects on an Android phone whose key store can't generate keys that biometrics protect. */
  testKeyPairGeneration(): Promise<void>;

  /** Shows the biometric prompt if credentials are stored. Rejects if the check fails or is cancelled. */
  getGenericPassword(prompt: BiometricPrompt): Promise<StoredCredentials | false>;
  setGenericPassword(username: string, password: string): Promise<StoreResult>;
  resetGenericPassword(): Promise<boolean>;

  /** Reads the credentials of a server, without a biometric prompt. */
  getInternetCredentials(server: string): Promise<StoredCredentials | false>;
  setInternetCredentials(server: string, username: string, password: string): Promise<StoreResult>;
  resetInternetCredentials(server: string): Promise<void>;
}
