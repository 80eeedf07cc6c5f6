import { createStackNavigator } from '@react-navigation/stack';
import { act, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { pretendMember } from '@/app/member/pretendMember';
import { FETCH_ORDER_DETAILS } from '@/app/member/profile/actions';
import { environmentConfig } from '@/core/configuration/environmentConfig';
import type { PretendAnswer } from '@/core/http/pretendServer';
import { drawScreens } from '@/ui/navigation/drawScreens';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { pass, press, pretendClock } from '@/ui/pretendClock';
import { CancelOrderScreen } from './CancelOrderScreen';
import { QACancelRequested } from './CancelRequested';
import { QASelectReason } from './SelectReason';
import { listenForCancelOrderSaga } from './sagas';

const { orderDetails, tabs } = structuredScreens.main;
const CASE = 'POST user/order/70/case/cancelOrder';
const RELOAD = 'GET user/order/70';
const accepted: PretendAnswer = { data: { success: true } };

pretendClock();
afterEach(() => jest.restoreAllMocks());

const Stack = createStackNavigator();
const Order = () => null;

const OrderStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={orderDetails.main} component={Order} />
    <Stack.Screen name={orderDetails.cancelOrder} component={CancelOrderScreen} />
  </Stack.Navigator>
);

const Main = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={orderDetails.root} component={OrderStack} />
    <Stack.Screen name={tabs.qaAutomation.selectReason} component={QASelectReason} />
    <Stack.Screen
      name={tabs.qaAutomation.cancelRequested}
      component={QACancelRequested as ComponentType}
    />
  </Stack.Navigator>
);

async function openSheet(answer: PretendAnswer | Promise<PretendAnswer>) {
  const { store, requests, banners } = pretendMember({
    workflows: [listenForCancelOrderSaga],
    answers: { [CASE]: answer },
  });
  store.dispatch(FETCH_ORDER_DETAILS.COMPLETED({ orderNumber: '70' }));
  const navigation = drawScreens({ Main }, store);
  act(() => navigation.navigate(orderDetails.cancelOrder));
  await pass();
  return {
    navigation,
    banners,
    sent: () => requests.map(({ method, path }) => `${method} ${path}`),
    shown: () => navigation.getCurrentRoute()?.name,
  };
}

const button = (name: string) => screen.getAllByRole('button', { name }).at(-1) as HTMLElement;

async function askToCancel() {
  await press(screen.getByRole('radio', { name: 'Other' }));
  await press(button('Request order cancelation'));
  await pass();
}

test.each([
  { server: 'accepts it', answer: accepted, step: 'Cancelation Requested' },
  { server: 'refuses it', answer: { status: 409 }, step: 'Cancel Order Error' },
  { server: 'says nothing', answer: { data: '' }, step: 'Cancel Order Error' },
])('a request when the server $server', async ({ answer, step }) => {
  const app = await openSheet(answer);
  await askToCancel();
  expect(app.shown()).toBe(step);
  expect(app.banners.length > 0).toBe(answer !== accepted);
  expect(app.sent()).toEqual([CASE]);

  await press(button('Close'));
  expect(app.shown()).toBe(orderDetails.main);
  expect(app.sent()).toEqual([CASE, RELOAD]);
});

test.each([
  { answer: accepted, isTold: false },
  { answer: { status: 503 }, isTold: true },
])('the late answer $answer is not the outcome of a later sheet', async ({ answer, isTold }) => {
  const app = await openSheet(new Promise((resolve) => setTimeout(resolve, 20_000, answer)));
  await askToCancel();
  act(() => app.navigation.navigate(orderDetails.main, undefined, { pop: true }));
  await pass();
  act(() => app.navigation.navigate(orderDetails.cancelOrder));
  await pass(20_000);

  expect(screen.getByRole('radio', { name: 'Other', checked: false })).toBeTruthy();
  expect(app.banners.length > 0).toBe(isTold);
});

describe('in a build for automation', () => {
  beforeEach(() => {
    // The navigator warns of the function among a screen's parameters.
    jest.spyOn(console, 'warn').mockImplementation();
    const { getVariable } = environmentConfig;
    jest
      .spyOn(environmentConfig, 'getVariable')
      .mockImplementation((key) => (key === 'QA_AUTOMATION_BUILD' ? 'TRUE' : getVariable(key)));
  });

  test('closing the reasons leaves no sheet and sends nothing', async () => {
    const app = await openSheet(accepted);
    expect(app.shown()).toBe('QA Select Reason');
    await press(button('Close'));
    expect(app.shown()).toBe(orderDetails.main);
    expect(app.sent()).toEqual([]);
  });

  test('a slow request goes out once, and Done returns to the reloaded order', async () => {
    const app = await openSheet(new Promise((answer) => setTimeout(answer, 20_000, accepted)));
    await askToCancel();
    await askToCancel();
    await pass(20_000);
    await pass();
    expect(app.shown()).toBe('QA Cancel Requested');

    await press(button('Done'));
    expect(app.shown()).toBe(orderDetails.main);
    expect(app.sent()).toEqual([CASE, RELOAD]);
  });

  test('a failure returns to the sheet', async () => {
    const app = await openSheet({ status: 503 });
    await askToCancel();
    expect(app.shown()).toBe('Cancel Order Error');
    expect(screen.getByText(/contact Client Support/).contains(screen.getByRole('link'))).toBe(
      false,
    );
  });
});
