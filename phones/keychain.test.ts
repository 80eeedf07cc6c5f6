import { AppState, NativeModules } from 'react-native';
import { appState } from '@/platform/appState/appState';
import { keychain } from '@/platform/keychain/keychain';

test('a member who left during the sign-in is asked for the finger or face on coming back', async () => {
  const ask = jest.fn(async () => ({ username: 'mira@kelvora.example', password: 'token' }));
  NativeModules.RNKeychainManager.getGenericPasswordForOptions = ask;
  const onActive = jest.spyOn(appState, 'onActive');
  AppState.currentState = 'background';
  const answer = keychain.getGenericPassword({ title: 'Sign in', description: '', cancel: 'No' });
  await new Promise((resolve) => setTimeout(resolve));
  expect(ask).not.toHaveBeenCalled();

  onActive.mock.calls[0]?.[0]();
  expect(await answer).toMatchObject({ password: 'token' });
  expect(ask).toHaveBeenCalledTimes(1);
});
