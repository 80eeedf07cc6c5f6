import { NativeModules } from 'react-native';
import { keychain } from '@/platform/keychain/keychain';

test('the key store is tried at each start without making a key pair each time', async () => {
  const keyPairs = new Set<string>();
  let made = 0;
  let isSpoilt = false;
  Object.assign(NativeModules.RNKeychainManager, {
    getSupportedBiometryType: async () => 'Fingerprint',
    async setGenericPasswordForOptions({ service }: { service: string }) {
      if (isSpoilt) throw new Error('Unknown error encrypting data');
      if (!keyPairs.has(service)) made += 1;
      keyPairs.add(service);
      return { service };
    },
    async resetGenericPasswordForOptions({ service }: { service: string }) {
      isSpoilt = false;
      return keyPairs.delete(service);
    },
  });
  await keychain.testKeyPairGeneration();
  await keychain.testKeyPairGeneration();
  expect(made).toBe(1);

  // The key pair no longer works, as after removing the phone's screen lock. Without a new one, the app could never
  // offer biometric sign-in again.
  isSpoilt = true;
  await keychain.testKeyPairGeneration();
  expect(made).toBe(2);
});
