import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, TextInput } from 'react-native';
import { ThemeProvider } from 'styled-components/native';
import { EditModal } from '@/ui/forms/EditModal';
import { styledTheme } from '@/ui/theme/styledTheme';

type Field = InstanceType<typeof TextInput>;

const { Commands: phone } = jest.requireActual(
  'react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent',
);
/** React Native's own account of the focus, of which its stand-in for a field knows nothing. */
const { focusTextInput, blurTextInput, currentlyFocusedInput } = jest.requireActual(
  'react-native/Libraries/Components/TextInput/TextInputState',
).default;

Object.assign(TextInput.prototype, {
  focus(this: Field) {
    focusTextInput(this);
  },
  blur(this: Field) {
    blurTextInput(this);
  },
  isFocused(this: Field) {
    return currentlyFocusedInput() === this;
  },
});

const tell = (event: string) =>
  act(async () => {
    const endCoordinates = { screenX: 0, screenY: 500, width: 400, height: 300 };
    DeviceEventEmitter.emit(event, { duration: 0, easing: 'keyboard', endCoordinates });
  });

test('a press beside a number brings back the keyboard that the back button has put away', async () => {
  const focus = jest.spyOn(phone, 'focus').mockImplementation();
  const blur = jest.spyOn(phone, 'blur').mockImplementation();
  const texts = { title: 'Steps', buttonName: 'Save', inputText: 'steps', value: '500' };
  render(
    <ThemeProvider theme={styledTheme}>
      <EditModal visible {...texts} onSave={jest.fn()} onClose={jest.fn()} />
    </ThemeProvider>,
  );
  await waitFor(() => expect(focus).toHaveBeenCalledTimes(1));

  await tell('keyboardDidShow');
  fireEvent.press(screen.getByText('steps'));
  expect(blur).not.toHaveBeenCalled();

  await tell('keyboardDidHide');
  fireEvent.press(screen.getByText('steps'));
  expect(focus).toHaveBeenCalledTimes(2);
});
