import { returnToApp } from './memberAway';

let mockZone = 'America/New_York';
jest.mock('expo-localization', () => ({
  ...jest.requireActual('expo-localization'),
  getCalendars: () => [{ timeZone: mockZone }],
}));

test('the app starts anew when the member comes back to it in another time zone', async () => {
  const reload = jest.fn();
  globalThis.expo.reloadAppAsync = reload;
  await import('@/app/shell/App');

  returnToApp();
  expect(reload).not.toHaveBeenCalled();

  mockZone = 'America/Los_Angeles';
  returnToApp();
  expect(reload).toHaveBeenCalledTimes(1);
});
