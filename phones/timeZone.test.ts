import { appState } from '@/platform/appState/appState';

let mockZone = 'America/New_York';
jest.mock('expo-localization', () => ({
  ...jest.requireActual('expo-localization'),
  getCalendars: () => [{ timeZone: mockZone }],
}));

test('the app starts anew when the member comes back to it in another time zone', async () => {
  const reload = jest.fn();
  globalThis.expo.reloadAppAsync = reload;
  const onActive = jest.spyOn(appState, 'onActive');
  await import('@/app/shell/App');
  const comeBack = onActive.mock.calls[0]?.[0];

  comeBack?.();
  expect(reload).not.toHaveBeenCalled();

  mockZone = 'America/Los_Angeles';
  comeBack?.();
  expect(reload).toHaveBeenCalledTimes(1);
});
