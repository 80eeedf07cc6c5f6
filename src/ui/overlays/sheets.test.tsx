import { act, fireEvent, screen } from '@testing-library/react';
import { type ComponentType, createRef } from 'react';
import { fakeClock, pass } from '@/ui/fakeClock';
import { CancelButton } from '@/ui/headers/CancelButton';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { AppLeaveMessage } from './AppLeaveMessage';
import { BottomConfirmation } from './BottomConfirmation';
import { BottomSheetContainer, type BottomSheetHandle } from './BottomSheetContainer';

// In tests, react-native-web's animations jump to their end. These tests are about timing, so they use the real ones.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

fakeClock();

const Empty = () => null;

/** Opens a sheet over two other screens, so that a test notices if more than the sheet closes. */
async function open(component: ComponentType<never>, params?: object, ageMs = 1000) {
  const navigation = renderScreens({
    Profile: Empty,
    Address: Empty,
    Sheet: { screen: component, options: { animation: 'default' } },
  });
  act(() => navigation.navigate('Address'));
  act(() => navigation.navigate('Sheet', params));
  await pass(ageMs);
  return () => navigation.getRootState()?.routes.map(({ name }) => name);
}

const pressOutside = () => fireEvent.click(screen.getByTestId('BSC0'));
const pressEscape = () => fireEvent.keyUp(document, { key: 'Escape' });

test.each([
  { way: 'a tap outside', close: pressOutside, handled: false, calls: ['outside', 'closed'] },
  { way: 'a tap outside', close: pressOutside, handled: true, calls: ['outside'] },
  { way: 'the back button', close: pressEscape, handled: false, calls: ['closed'] },
  { way: 'its own button', close: undefined, handled: true, calls: ['closed'] },
])(
  '$way closes a sheet once, also when asked twice ($calls)',
  async ({ close, handled, calls }) => {
    const made: string[] = [];
    const sheet = createRef<BottomSheetHandle>();
    const screens = await open(() => (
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
    await pass(2000);
    expect(screens()).toEqual(['Profile', 'Address', 'Sheet']);

    const ask = close ?? (() => act(() => sheet.current?.dismiss()));
    ask();
    act(() => sheet.current?.dismiss());
    pressEscape();
    await pass(2000);
    expect(made).toEqual(calls);
    expect(screens()).toEqual(['Profile', 'Address']);
  },
);

test('a confirmed question leaves first and acts afterwards, once', async () => {
  const onConfirm = jest.fn();
  const params = {
    title: 'Go back?',
    content: '',
    confirmText: 'Yes',
    cancelText: 'No',
    onConfirm,
  };
  const screens = await open(BottomConfirmation, params);
  const yes = screen.getByText('Yes');
  fireEvent.click(yes);
  fireEvent.click(yes);
  expect(screens()).toEqual(['Profile', 'Address']);
  expect(onConfirm).not.toHaveBeenCalled();
  await pass();
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

const leaveParams = { title: 'View in Browser', confirmText: 'Leave App', cancelText: 'Stay Here' };
const pressOutsideCard = () =>
  fireEvent.click(screen.getByTestId('deeplink-window').previousElementSibling as Element);

test.each([
  { way: 'Leave App', answer: () => fireEvent.click(screen.getByText('Leave App')), call: 'left' },
  {
    way: 'Stay Here',
    answer: () => fireEvent.click(screen.getByText('Stay Here')),
    call: 'stayed',
  },
  { way: 'the back button', answer: pressEscape, call: 'stayed' },
  { way: 'a tap beside the card', answer: pressOutsideCard, call: 'stayed' },
])('the first answer counts when the member chooses $way', async ({ answer, call }) => {
  const made: string[] = [];
  const screens = await open(AppLeaveMessage, {
    ...leaveParams,
    onConfirm: () => made.push('left'),
    onCancel: () => made.push('stayed'),
  });
  answer();
  expect(made).toEqual([]);
  fireEvent.click(screen.getByText('Leave App'));
  fireEvent.click(screen.getByText('Stay Here'));
  await pass();
  expect(made).toEqual([call]);
  expect(screens()).toEqual(['Profile', 'Address']);
});

test('a second tap on the link that asks before it leaves the app is no answer', async () => {
  const screens = await open(AppLeaveMessage, leaveParams, 200);
  pressOutsideCard();
  await pass();
  expect(screens()).toEqual(['Profile', 'Address', 'Sheet']);
});

test('a second press on Cancel, while the form still slides away, closes nothing more', async () => {
  const screens = await open(CancelButton);
  const cancel = screen.getByRole('button', { name: 'Cancel' });
  fireEvent.click(cancel);
  await pass(50);
  fireEvent.click(cancel);
  await pass();
  expect(screens()).toEqual(['Profile', 'Address']);
});
