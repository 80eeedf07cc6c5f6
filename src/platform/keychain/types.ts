export type BiometryType = 'FaceID' | 'TouchID' | 'Face' | 'Fingerprint' | 'Iris';

/** The texts of the phone's own prompt for a finger or a face. */
export interface BiometricPrompt {
  title: string;
  description: string;
  cancel: string;
}

export interface StoredCredentials {
  username: string;
  password: string;
}

/** Where a secret went; false when the phone did not take it. */
export type StoreResult = { service: string; storage: string } | false;

/** Secrets behind a finger or a face; secureStore keeps those that the app reads by itself. */
export interface Keychain {
  /** Null where the phone has no biometry, or the member has set none up. */
  getSupportedBiometryType(): Promise<BiometryType | null>;
  /** Rejects on an Android phone whose key store cannot make the keys that biometry guards. */
  testKeyPairGeneration(): Promise<void>;

  /** Asks for the finger or the face; rejects when it is refused or cancelled. */
  getGenericPassword(prompt: BiometricPrompt): Promise<StoredCredentials | false>;
  setGenericPassword(username: string, password: string): Promise<StoreResult>;
  resetGenericPassword(): Promise<boolean>;

  /** Reads the credentials of a server, without asking for a finger or a face. */
  getInternetCredentials(server: string): Promise<StoredCredentials | false>;
  setInternetCredentials(server: string, username: string, password: string): Promise<StoreResult>;
  resetInternetCredentials(server: string): Promise<void>;
}
