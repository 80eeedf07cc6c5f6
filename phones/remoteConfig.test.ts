import { NativeModules } from 'react-native';
import { remoteConfigService } from '@/platform/remoteConfig/remoteConfigService';

test('the launch screen waits ten seconds for the parameters', async () => {
  const answer = async () => ({ result: null, constants: {} });
  const setConfigSettings = jest.fn(answer);
  NativeModules.NativeRNFBTurboConfig = {
    getConstants: () => ({}),
    setDefaults: answer,
    setConfigSettings,
    fetchAndActivate: answer,
  };

  await remoteConfigService.load({ defaults: {}, skipCache: false });
  await remoteConfigService.load({ defaults: {}, skipCache: true });

  const halfADay = 12 * 60 * 60;
  expect(setConfigSettings.mock.calls).toEqual([
    ['[DEFAULT]', { fetchTimeout: 10, minimumFetchInterval: halfADay }],
    ['[DEFAULT]', { fetchTimeout: 10, minimumFetchInterval: 0 }],
  ]);
});
