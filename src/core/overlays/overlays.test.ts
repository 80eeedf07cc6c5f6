/*
 * Checks how the two overlay objects pass calls on to whatever is mounted in their shared
 * `myComponentInstance` fields.
 */
import { MaintenanceMessageContent } from './MaintenanceMessageContent';
import { Message } from './Message';

test('calls are dropped until an overlay is mounted, and then reach the newest one', () => {
  const [earlier, banner, overlay] = [
    { show: jest.fn() },
    { show: jest.fn() },
    { show: jest.fn() },
  ];
  Message.showAlert('too early');
  MaintenanceMessageContent.show('too early');
  Message.myComponentInstance = earlier;
  // Mounting again replaces the instance, so `earlier` must receive nothing.
  Message.myComponentInstance = banner;
  MaintenanceMessageContent.myComponentInstance = overlay;

  // Sagas pass these methods on as plain functions.
  const { showAlert, showInfo } = Message;
  showAlert(' as it is ');
  // The banner gets even an empty text, while the maintenance overlay below skips undefined and
  // ''.
  showInfo('', true, 'bottom');
  for (const text of [undefined, '', 'Back at noon']) MaintenanceMessageContent.show(text);

  expect(earlier.show).not.toHaveBeenCalled();
  expect(banner.show.mock.calls).toEqual([
    [' as it is ', undefined, undefined, 'red'],
    ['', true, 'bottom', 'green'],
  ]);
  expect(overlay.show.mock.calls).toEqual([['Back at noon']]);
});
