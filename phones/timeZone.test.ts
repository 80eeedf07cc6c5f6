import { appWindow } from '@/platform/appWindow/appWindow';
import { leaveApp, returnToApp } from './memberAway';

let mockZone = 'America/New_York';
jest.mock('expo-localization', () => ({
  ...jest.requireActual('expo-localization'),
  getCalendars: () => [{ timeZone: mockZone }],
}));

test('the app starts anew, and only once, when the member comes back to it in another time zone', async () => {
  const reload = jest.fn(async () => {});
  globalThis.expo.reloadAppAsync = reload;
  await import('@/app/shell/App');

  returnToApp();
  expect(reload).not.toHaveBeenCalled();

  mockZone = 'America/Los_Angeles';
  leaveApp();
  // After a long flight the phone may also give the app another window.
  appWindow.startsAnew();
  expect(appWindow.startsAnew()).toBe(true);
  returnToApp();
  expect(reload).toHaveBeenCalledTimes(1);
});
