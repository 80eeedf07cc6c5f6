import { NativeModules } from 'react-native';

// Requests go through the same code as on a phone, up to the native module.
jest.mock('axios', () => jest.requireActual('axios/dist/browser/axios.cjs'));
globalThis.XMLHttpRequest = jest.requireActual(
  'react-native/Libraries/Network/XMLHttpRequest',
).default;

test('the phone ends a request without an answer, later than the app gives it up', async () => {
  const ends: number[] = [];
  const sent = new Promise<void>((resolve) => {
    NativeModules.Networking.sendRequest = (...request: unknown[]) => {
      ends.push(request[7] as number);
      if (ends.length === 2) resolve();
    };
  });
  const { eAPI } = await import('@/core/http/clients');
  const { legacyEAPI } = await import('@/core/http/legacyClients');
  eAPI.post('https://shop.example/user');
  legacyEAPI.get('https://shop.example/orders');
  await sent;

  const longestWaitMs = 62_000;
  expect(Math.min(...ends)).toBeGreaterThan(longestWaitMs);
});
