import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentType, createRef } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { CancelButton } from '@/ui/headers/CancelButton';
import { styledTheme } from '@/ui/theme/styledTheme';
import { AppLeaveMessage } from './AppLeaveMessage';
import { BottomConfirmation } from './BottomConfirmation';
import { BottomSheetContainer, type BottomSheetHandle } from './BottomSheetContainer';

// In tests the kit's animations jump to their end; here their time is what counts.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Stack = createStackNavigator();
const Empty = () => null;
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** Opens a sheet two screens up, so that a second screen lost would be noticed. */
function open<Props>(component: ComponentType<Props>, params?: object) {
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <ThemeProvider theme={styledTheme}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'default' }}>
          <Stack.Screen name="Profile" component={Empty} />
          <Stack.Screen name="Address" component={Empty} />
          <Stack.Screen name="Sheet" component={component as ComponentType} />
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
  );
  act(() => navigation.navigate('Address'));
  act(() => navigation.navigate('Sheet', params));
  pass(1000);
  return () => navigation.getRootState()?.routes.map(({ name }) => name);
}

const pressOutside = () => fireEvent.click(screen.getByTestId('BSC0'));
const pressEscape = () => fireEvent.keyUp(document, { key: 'Escape' });

test.each([
  { way: 'a tap outside', close: pressOutside, handled: false, calls: ['outside', 'closed'] },
  { way: 'a tap outside', close: pressOutside, handled: true, calls: ['outside'] },
  { way: 'the back button', close: pressEscape, handled: false, calls: ['outside', 'closed'] },
  { way: 'its own button', close: undefined, handled: true, calls: ['closed'] },
])('$way closes a sheet once, also when asked twice ($calls)', ({ close, handled, calls }) => {
  const made: string[] = [];
  const sheet = createRef<BottomSheetHandle>();
  const screens = open(() => (
    <BottomSheetContainer
      ref={sheet}
      onClose={() => made.push('closed')}
      onCloseClickingOutside={() => {
        made.push('outside');
        return handled;
      }}
    />
  ));
  fireEvent.click(screen.getByTestId('BSC1'));
  pass(2000);
  expect(screens()).toEqual(['Profile', 'Address', 'Sheet']);

  const ask = close ?? (() => act(() => sheet.current?.dismiss()));
  ask();
  act(() => sheet.current?.dismiss());
  pressEscape();
  pass(2000);
  expect(made).toEqual(calls);
  expect(screens()).toEqual(['Profile', 'Address']);
});

test('a confirmed question leaves first and acts afterwards, once', () => {
  const onConfirm = jest.fn();
  const params = {
    title: 'Go back?',
    content: '',
    confirmText: 'Yes',
    cancelText: 'No',
    onConfirm,
  };
  const screens = open(BottomConfirmation, params);
  const yes = screen.getByText('Yes');
  fireEvent.click(yes);
  fireEvent.click(yes);
  expect(screens()).toEqual(['Profile', 'Address']);
  expect(onConfirm).not.toHaveBeenCalled();
  pass(1000);
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test.each([
  { way: 'Leave App', answer: () => fireEvent.click(screen.getByText('Leave App')), call: 'left' },
  {
    way: 'Stay Here',
    answer: () => fireEvent.click(screen.getByText('Stay Here')),
    call: 'stayed',
  },
  { way: 'the back button', answer: pressEscape, call: 'stayed' },
])('the first answer counts when the member chooses $way', ({ answer, call }) => {
  const made: string[] = [];
  const screens = open(AppLeaveMessage, {
    title: 'View in Browser',
    content: '',
    confirmText: 'Leave App',
    cancelText: 'Stay Here',
    onConfirm: () => made.push('left'),
    onCancel: () => made.push('stayed'),
  });
  answer();
  expect(made).toEqual([]);
  fireEvent.click(screen.getByText('Leave App'));
  fireEvent.click(screen.getByText('Stay Here'));
  pass(1000);
  expect(made).toEqual([call]);
  expect(screens()).toEqual(['Profile', 'Address']);
});

test('a second press on Cancel, while the form still slides away, closes nothing more', () => {
  const screens = open(CancelButton);
  const cancel = screen.getByRole('button', { name: 'Cancel' });
  fireEvent.click(cancel);
  pass(50);
  fireEvent.click(cancel);
  pass(1000);
  expect(screens()).toEqual(['Profile', 'Address']);
});
