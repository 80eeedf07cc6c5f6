import { NativeModules } from 'react-native';
import { keychain } from '@/platform/keychain/keychain';
import { leaveApp, returnToApp } from './memberAway';

test('a member who left during the sign-in is asked for the finger or face on coming back', async () => {
  const ask = jest.fn(async () => ({ username: 'mira@kelvora.example', password: 'token' }));
  NativeModules.RNKeychainManager.getGenericPasswordForOptions = ask;
  leaveApp();
  const answer = keychain.getGenericPassword({ title: 'Sign in', description: '', cancel: 'No' });
  await new Promise((resolve) => setTimeout(resolve));
  expect(ask).not.toHaveBeenCalled();

  returnToApp();
  expect(await answer).toMatchObject({ password: 'token' });
  expect(ask).toHaveBeenCalledTimes(1);
});
