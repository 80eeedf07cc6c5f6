/*
 * Renders a two-step flow inside a `StepSheet` and checks what the sheet does with the heights its
 * steps report and with attempts to go back. The sheet is a screen above `Order`, and its steps
 * are a stack nested within it. Layout events are sent by hand, and the fake clock is moved on
 * after each one, so that the height animation has ended before an assertion reads it.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import type { BottomSheetHandle } from '@/ui/overlays/BottomSheetContainer';
import { SheetStep } from './SheetStep';
import { StepSheet, sheetStepOptions } from './StepSheet';

fakeClock();

// react-native-web takes the window's height from `clientHeight` and reads it again on a resize.
// With 844 and a `maxShare` of 0.5 the steps may be 422 high, so the heights used below, 300, 310
// and 120, aren't capped.
beforeAll(() => {
  Object.defineProperty(document.documentElement, 'clientHeight', { value: 844 });
  window.dispatchEvent(new Event('resize'));
});

const Steps = createStackNavigator();
const sheet = createRef<BottomSheetHandle>();

const Step = ({ route }: { route: { name: string } }) => (
  <SheetStep>
    <Text>{route.name}</Text>
  </SheetStep>
);

const Flow = () => (
  <StepSheet ref={sheet} maxShare={0.5} header={<Text>Cancel order</Text>}>
    <Steps.Navigator screenOptions={sheetStepOptions}>
      <Steps.Screen name="Reason" component={Step} />
      <Steps.Screen name="Requested" component={Step} />
    </Steps.Navigator>
  </StepSheet>
);

async function open() {
  const navigation = renderScreens({ Order: () => null, Flow });
  act(() => navigation.navigate('Flow'));
  await pass();
  return navigation;
}

/** Tests have no layout: this calls the `onLayout` handler that react-native-web keeps on the element. */
async function layOut(step: string, height: number) {
  const content = screen.getByText(step).parentElement as unknown as {
    __reactLayoutHandler: (event: object) => void;
  };
  act(() => content.__reactLayoutHandler({ nativeEvent: { layout: { height } } }));
  await pass();
}

const stepsHeight = () =>
  (screen.getByText('Cancel order').nextSibling as HTMLElement).style.height;

test('the sheet follows the step in front, not the one beneath it', async () => {
  const navigation = await open();
  await layOut('Reason', 300);
  expect(stepsHeight()).toBe('300px');

  act(() => navigation.navigate('Requested'));
  await layOut('Requested', 120);
  // The covered step has lost the focus, so its new height must not reach the sheet: it stays at
  // 120 and doesn't become 310.
  await layOut('Reason', 310);
  expect(stepsHeight()).toBe('120px');
  expect(document.activeElement?.textContent).toBe('Requested');
});

test('going back leaves neither a step nor the sheet; dismissing it does', async () => {
  const navigation = await open();
  // `Reason` is the stack's first step, so going back from it would remove the whole sheet; from
  // `Requested` it would only return to `Reason`. Both must be refused.
  for (const step of ['Reason', 'Requested']) {
    act(() => navigation.navigate(step));
    act(() => navigation.goBack());
    expect(navigation.getCurrentRoute()?.name).toBe(step);
  }
  // Dismissing only starts the slide out. The screen is removed when that has ended, hence the
  // wait before the routes are read.
  act(() => sheet.current?.dismiss());
  await pass();
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Order']);
});
