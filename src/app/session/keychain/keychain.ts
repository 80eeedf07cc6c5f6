import { isIos } from '@/core/configuration/operatingSystem';
import { appStorage } from '@/core/storage/appStorage';
import { Logger, LoggerEvents } from '@/core/telemetry/Logger';
import { keychain as phoneKeychain } from '@/platform/keychain/keychain';
import type { BiometryType } from '@/platform/keychain/types';
import { asyncStorageAdapter } from './asyncStorageAdapter';
import { type CredentialStore, keychainAdapter } from './keychainAdapter';
import { UsageMode } from './UsageMode';

/** Stored on the phone for biometric sign-in. */
export interface AuthCredentials {
  /** The e-mail address. */
  username: string;
  /** The refresh token. */
  secret: string;
}

interface RenderableBiometry {
  /** Also its translation key under "biometrics". */
  name: string;
  /** A glyph of `Icon`. */
  asset: 'Face' | 'Fingerprint';
}

const biometricsList: Record<BiometryType, RenderableBiometry> = {
  FaceID: { name: 'Face ID', asset: 'Face' },
  TouchID: { name: 'Touch ID', asset: 'Fingerprint' },
  Face: { name: 'Facial Recognition', asset: 'Face' },
  Fingerprint: { name: 'Finger Recognition', asset: 'Fingerprint' },
  Iris: { name: 'Iris unlock', asset: 'Face' },
};

const BIOMETRICS_MODE = 'BIOMETRICS_MODE';
const BIOMETRICS_MEMBER = 'BIOMETRICS_MEMBER';

class Keychain {
  readonly IS_DEVICE_SUPPORTS_LIB = 'KEYCHAIN::IS_DEVICE_SUPPORTS_LIB';
  isDeviceSupportsLibrary = true;
  secureStorage: CredentialStore = keychainAdapter;

  /** Tests the key store, which fails on some Android phones. From then on they do without biometrics. */
  readonly initialize = async (): Promise<void> => {
    if (isIos()) return;
    const known = await appStorage.getItem(this.IS_DEVICE_SUPPORTS_LIB);
    if (known) {
      if (known !== 'true') this.doWithoutBiometrics();
      return;
    }
    try {
      await keychainAdapter.testKeyPairGeneration();
      Logger.fullAnalyticsLog(LoggerEvents.KeychainInit, JSON.stringify({ status: 'OK' }));
    } catch (failure) {
      const { message, code } = failure as Error & { code?: string };
      Logger.fullAnalyticsLog(LoggerEvents.KeychainInit, JSON.stringify({ message, code }));
      this.doWithoutBiometrics();
      await appStorage.setItem(this.IS_DEVICE_SUPPORTS_LIB, 'false');
    }
  };

  readonly getAvailableBiometrics = async (): Promise<BiometryType | null> =>
    this.isDeviceSupportsLibrary ? phoneKeychain.getSupportedBiometryType() : null;

  readonly toRenderableVersion = (
    type: BiometryType | null | undefined,
  ): RenderableBiometry | null =>
    this.isDeviceSupportsLibrary && type ? biometricsList[type] : null;

  readonly saveAuthCredentials = async ({ username, secret }: AuthCredentials): Promise<void> => {
    if (!(await this.getAvailableBiometrics())) return;
    if (await this.secureStorage.resetGenericPassword()) {
      await this.secureStorage.setGenericPassword(username, secret);
      return;
    }
    Logger.manualSplunkLog({
      message: 'Resetting the biometric credentials answered false',
      severity: 'NORMAL',
      loginType: 'password',
    });
  };

  /** Shows the biometric prompt if credentials are stored. Rejects if the check fails or is cancelled. */
  readonly getAuthCredentials = async (): Promise<AuthCredentials | null> => {
    if (!(await this.getAvailableBiometrics())) return null;
    const stored = await this.secureStorage.getGenericPassword();
    return stored ? { username: stored.username, secret: stored.password } : null;
  };

  readonly resetCredentials = async (): Promise<void> => {
    await this.secureStorage.resetGenericPassword();
  };

  readonly getBiometricsPersistedStatus = async (): Promise<UsageMode> =>
    ((await appStorage.getItem(BIOMETRICS_MODE)) as UsageMode | null) ?? UsageMode.NEVER_USED;

  /**
   * The `userId` of the member whose answer `getBiometricsPersistedStatus` returns. Earlier versions didn't store it.
   */
  readonly getBiometricsMember = (): Promise<string | null> =>
    appStorage.getItem(BIOMETRICS_MEMBER);

  readonly setBiometricsPersistedStatus = async (mode: UsageMode, userId = ''): Promise<void> => {
    // After a check by the Today screen, `mode` may be the status that is already stored. That is no new answer, so
    // keep the member who gave it.
    if (mode === (await this.getBiometricsPersistedStatus())) return;
    await appStorage.setItem(BIOMETRICS_MODE, mode);
    await appStorage.setItem(BIOMETRICS_MEMBER, userId);
  };

  private doWithoutBiometrics(): void {
    this.isDeviceSupportsLibrary = false;
    this.secureStorage = asyncStorageAdapter;
  }
}

export const keychain = new Keychain();
