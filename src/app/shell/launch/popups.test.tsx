/*
 * Checks both popups inside real stack navigators: after two quick taps on a way out, the member
 * must be on the expected screen, with the expected version in storage. The popups sit in the root
 * stack, beside a nested stack of empty screens, so closing one uncovers whatever that inner stack
 * shows.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { pretendApp } from '@/app/session/pretendApp';
import { navigationService } from '@/ui/navigation/navigationService';
import { styledTheme } from '@/ui/theme/styledTheme';
import { NewFeaturePopup } from './NewFeaturePopup';
import { getNewFeaturePopupVersionFromStorage } from './newFeatureSagas';
import { WhatsNew } from './WhatsNew';

const Root = createStackNavigator();
const Main = createStackNavigator();
const Empty = () => null;

/**
 * The three routes give each outcome its own name: Weight Log after one close, Units after the
 * redirect, and Client Tabbar Root if a second close went through.
 */
const MainStack = () => (
  <Main.Navigator screenOptions={{ animation: 'none' }}>
    <Main.Screen name="Client Tabbar Root" component={Empty} />
    <Main.Screen name="Weight Log" component={Empty} />
    <Main.Screen name="Units" component={Empty} />
  </Main.Navigator>
);

const message = {
  title: 'Meal reminders',
  description: 'Up to six times a day',
  buttonName: 'Show me',
  redirectScreens: ['Units'],
  appVersion: '2.9.0',
};

const press = {
  'the close button': () => screen.getByRole('button', { name: 'Close' }),
  'its own button': () => screen.getByText('Show me'),
  'the backdrop': () => screen.getByTestId('popup-backdrop'),
  'Got it': () => screen.getByText('Got it'),
};

// The closed version is null for the backdrop, which stores nothing, and for the release notes,
// whose button doesn't touch the announcement's key.
test.each([
  { popup: 'New Feature Popup', way: 'the close button', closed: '2.9.0', lands: 'Weight Log' },
  { popup: 'New Feature Popup', way: 'its own button', closed: '2.9.0', lands: 'Units' },
  { popup: 'New Feature Popup', way: 'the backdrop', closed: null, lands: 'Weight Log' },
  { popup: 'Whats New', way: 'Got it', closed: null, lands: 'Weight Log' },
] as const)('$popup after two taps on $way', async ({ popup, way, closed, lands }) => {
  // Storage is shared by the cases; a version left from one of them would break those that expect
  // null.
  window.localStorage.clear();
  const { store } = pretendApp();
  // The child option lets navigate find Weight Log inside Main by its bare name. The cast is
  // needed because the popup's type requires a route, which the navigator supplies at run time.
  render(
    <Provider store={store}>
      <ThemeProvider theme={styledTheme}>
        <NavigationContainer ref={navigationService.init} navigationInChildEnabled>
          <Root.Navigator screenOptions={{ animation: 'none' }}>
            <Root.Screen name="Main" component={MainStack} />
            <Root.Screen name="Whats New" component={WhatsNew} />
            <Root.Screen name="New Feature Popup" component={NewFeaturePopup as ComponentType} />
          </Root.Navigator>
        </NavigationContainer>
      </ThemeProvider>
    </Provider>,
  );
  act(() => navigationService.navigate('Weight Log'));
  act(() => navigationService.navigate(popup, message));
  const element = press[way]();
  fireEvent.click(element);
  // Taps the same element again, without a new lookup, since the popup may be gone by now.
  fireEvent.click(element);
  expect(navigationService.getNavigationRef()?.getCurrentRoute()?.name).toBe(lands);
  expect(await getNewFeaturePopupVersionFromStorage()).toBe(closed);
});
