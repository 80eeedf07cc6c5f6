import { appWindow } from '@/platform/appWindow/appWindow';
import { leaveApp, returnToApp } from './memberAway';

let mockZone = 'America/New_York';
jest.mock('expo-localization', () => ({
  ...jest.requireActual('expo-localization'),
  getCalendars: () => [{ timeZone: mockZone }],
}));

test('the app starts anew once when the member comes back to it in another time zone, and again if that failed', async () => {
  const reload = jest.fn(async () => {});
  globalThis.expo.reloadAppAsync = reload;
  await import('@/app/shell/App');

  returnToApp();
  expect(reload).not.toHaveBeenCalled();

  mockZone = 'America/Los_Angeles';
  leaveApp();
  // After a long flight the phone may also give the app another window.
  appWindow.reloadsApp();
  expect(appWindow.reloadsApp()).toBe(true);
  reload.mockRejectedValueOnce(new Error('The member has left again'));
  returnToApp();
  expect(reload.mock.calls).toEqual([['The time zone has changed']]);

  await new Promise((resolve) => setTimeout(resolve));
  leaveApp();
  returnToApp();
  expect(reload).toHaveBeenCalledTimes(2);
});
