import {
  ACCESS_CONTROL,
  BIOMETRY_TYPE,
  getGenericPassword,
  getInternetCredentials,
  getSupportedBiometryType,
  resetGenericPassword,
  resetInternetCredentials,
  STORAGE_TYPE,
  setGenericPassword,
  setInternetCredentials,
} from 'react-native-keychain';
import { appState } from '@/platform/appState/appState';
import type { BiometryType, Keychain } from './types';

/** Once a new finger or face is enrolled, nobody can read the item any more (on Android since version 11). */
const guarded = {
  accessControl: ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
  storage: STORAGE_TYPE.RSA,
};

const TEST_SERVICE = 'key-pair-test';

const biometryTypes = new Map<BIOMETRY_TYPE, BiometryType>([
  [BIOMETRY_TYPE.FACE_ID, 'FaceID'],
  [BIOMETRY_TYPE.TOUCH_ID, 'TouchID'],
  [BIOMETRY_TYPE.FACE, 'Face'],
  [BIOMETRY_TYPE.FINGERPRINT, 'Fingerprint'],
  [BIOMETRY_TYPE.IRIS, 'Iris'],
]);

export const keychain: Keychain = {
  async getSupportedBiometryType() {
    const type = await getSupportedBiometryType();
    return (type && biometryTypes.get(type)) ?? null;
  },

  async testKeyPairGeneration() {
    // The key pair needs an enrolled finger or face: a phone without one has not failed the test.
    if (!(await getSupportedBiometryType())) return;
    const options = { ...guarded, service: TEST_SERVICE };
    const tryKeyPair = () => setGenericPassword('test', 'test', options);
    // Keep the test's key pair: otherwise each start-up would generate another, which takes seconds on some phones.
    await tryKeyPair().catch(async () => {
      // The key pair of an earlier start-up may be lost, for example after a change of the phone's lock.
      await resetGenericPassword(options);
      await tryKeyPair();
    });
  },

  async getGenericPassword(authenticationPrompt) {
    // While another app is in front, an iPhone reports a refusal by the member, and Android doesn't respond at all: the
    // package would wait until the app ends, and keep the tokens locked meanwhile.
    await new Promise<void>(appState.whenActive);
    return getGenericPassword({ accessControl: guarded.accessControl, authenticationPrompt });
  },
  setGenericPassword: (username, password) => setGenericPassword(username, password, guarded),
  resetGenericPassword: () => resetGenericPassword(),

  getInternetCredentials: (server) => getInternetCredentials(server),
  setInternetCredentials: (server, username, password) =>
    setInternetCredentials(server, username, password, { storage: STORAGE_TYPE.AES_GCM_NO_AUTH }),
  async resetInternetCredentials(server) {
    // iPhones know the item by its server, Android phones by its service.
    await resetInternetCredentials({ server, service: server });
  },
};
