import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { pretendMember } from '@/app/member/pretendMember';
import { listenForUnitsSettings } from '@/app/member/units/sagas';
import { forgetCalls, recordedCalls } from '@/platform/callLog/callLog';
import { styledTheme } from '@/ui/theme/styledTheme';
import { UnitsSettings } from './UnitsSettings';

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

const Empty = () => null;
const sheet = { name: 'Units', params: { screenName: 'weight_settings' } };

const choose = (system: string) => fireEvent.click(screen.getByText(system));
const close = () => fireEvent.click(screen.getByTestId('close-button'));
const pressBeside = () => fireEvent.click(screen.getByTestId('BSC0'));

beforeEach(() => {
  jest.useFakeTimers();
  forgetCalls();
});

afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

test.each([
  { way: 'closes it', steps: [close], events: [['dismiss', null]], asked: [] },
  { way: 'presses beside it', steps: [pressBeside], events: [['abandon', null]], asked: [] },
  {
    way: 'presses the system in use, then the other one, and closes it',
    steps: [() => choose('Imperial'), () => choose('Metric'), close],
    events: [['edit', 'metric']],
    asked: [{ is_imperial: false }],
  },
])('a member who $way', async ({ steps, events, asked }) => {
  const { store, requests } = pretendMember({
    workflows: [listenForUnitsSettings],
    answers: { 'PATCH user/': { data: { data: { is_imperial: false } } } },
  });
  render(
    <Provider store={store}>
      <ThemeProvider theme={styledTheme}>
        <NavigationContainer initialState={{ routes: [{ name: 'Settings' }, sheet] }}>
          <Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Screen name="Settings" component={Empty} />
            <Screen name="Units" component={UnitsSettings} />
          </Navigator>
        </NavigationContainer>
      </ThemeProvider>
    </Provider>,
  );
  for (const step of steps) {
    step();
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }

  const reported = recordedCalls('tagManagement').map(({ values: [call] }) => call);
  expect(reported).toEqual(
    events.map(([action, newUnits]) => ({
      type: 'event',
      eventName: 'user_preference',
      dataLayer: {
        auralis_status: 'non-auralis',
        action,
        preference_type: 'unit_of_measurement',
        screen_name: 'weight_settings',
        original_value: 'imperial',
        set_value: newUnits,
      },
    })),
  );
  expect(requests.map(({ body }) => body)).toEqual(asked);
  expect(store.getState().unitsSettings.is_imperial).toBe(asked.length === 0);
});
