import { fireEvent, screen } from '@testing-library/react';
import { Alert } from './Alert';

const onPress = jest.fn();
const onDismiss = jest.fn();

afterEach(() => {
  jest.clearAllMocks();
  document.body.replaceChildren();
});

const ok = { text: 'OK', onPress: () => onPress('OK') };
const cancel = { text: 'Cancel', style: 'cancel' as const, onPress: () => onPress('Cancel') };

const pressEscape = (dialog: HTMLElement) => fireEvent.keyUp(dialog, { key: 'Escape' });
const pressOk = () => fireEvent.click(screen.getByText('OK'));
const tapOutside = (dialog: HTMLElement) => fireEvent.click(dialog);
/** Does what the back gesture of an Android browser does. */
const closeFromOutside = (dialog: HTMLElement) => fireEvent(dialog, new Event('close'));

test.each([
  { act: pressOk, buttons: [cancel, ok], pressed: ['OK'] },
  { act: pressEscape, buttons: [cancel, ok], pressed: ['Cancel'] },
  { act: pressEscape, buttons: [ok], isOpen: true },
  { act: pressEscape, buttons: [ok], cancelable: true, dismissals: 1 },
  { act: tapOutside, buttons: [cancel, ok], isOpen: true },
  { act: tapOutside, buttons: [cancel, ok], cancelable: true, dismissals: 1 },
  { act: closeFromOutside, buttons: [ok], dismissals: 1 },
])('$act.name, cancelable: $cancelable, $buttons.length buttons', (example) => {
  const { act, buttons, cancelable, pressed = [], dismissals = 0, isOpen = false } = example;
  Alert.alert('Sure?', undefined, buttons, { cancelable, onDismiss });
  expect(document.activeElement?.textContent).toBe('OK');
  act(screen.getByRole('alertdialog'));
  expect(onPress.mock.calls.flat()).toEqual(pressed);
  expect(onDismiss).toHaveBeenCalledTimes(dismissals);
  expect(screen.queryByRole('alertdialog') !== null).toBe(isOpen);
});
