import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, TextInput } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { EditModal } from '@/ui/forms/EditModal';
import { VisibleArea } from '@/ui/screen/VisibleArea';
import { StepSheet } from '@/ui/sheets/StepSheet';
import { phoneViews } from './phoneViews';
import { renderWithProviders } from './renderWithProviders';

jest.mock('@/ui/navigation/useCloseScreen', () => ({ useCloseScreen: () => jest.fn() }));

type Field = InstanceType<typeof TextInput>;

const { Commands: phone } = jest.requireActual(
  'react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent',
);
/** React Native's real focus state, which its mock of `TextInput` doesn't use. */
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
  renderWithProviders(<EditModal visible {...texts} onSave={jest.fn()} onClose={jest.fn()} />);
  await waitFor(() => expect(focus).toHaveBeenCalledTimes(1));

  await tell('keyboardDidShow');
  fireEvent.press(screen.getByText('steps'));
  expect(blur).not.toHaveBeenCalled();

  await tell('keyboardDidHide');
  fireEvent.press(screen.getByText('steps'));
  expect(focus).toHaveBeenCalledTimes(2);
});

test("an order's sheet rises as far as the keyboard", async () => {
  const layout = { x: 0, y: 0, width: 400, height: 800 };
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  render(
    <SafeAreaProvider initialMetrics={{ frame: layout, insets }}>
      <VisibleArea>
        <StepSheet ref={null} header={null} maxShare={0.9}>
          {null}
        </StepSheet>
      </VisibleArea>
    </SafeAreaProvider>,
  );
  const places = phoneViews().filter(({ props }) => props.onLayout);
  await act(async () => {
    for (const place of places) place.props.onLayout({ nativeEvent: { layout }, persist() {} });
  });

  await tell('keyboardDidShow');
  const rises = places.map(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom ?? 0);
  expect(rises.reduce((sum, rise) => sum + rise)).toBe(300);
});
