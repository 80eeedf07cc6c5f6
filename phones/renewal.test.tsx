import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { FETCH_AUTOSHIP_DETAILS } from '@/app/member/profile/actions';
import { profileReducer } from '@/app/member/profile/reducer';
import { RenewAuralis } from '@/orders/membership/cancelled/RenewAuralis';
import { templateRequestReducer } from '@/orders/membership/reducer';
import { shippingReducer } from '@/profile/shipping/reducer';
import { renderWithProviders } from './renderWithProviders';

// Phones also call `onLayout` when only the position changes, not the size.
test('the page of a renewal scrolls to the terms when they appear, and not when a kit above them opens', () => {
  const store = configureStore({
    reducer: {
      profile: profileReducer,
      shipping: shippingReducer,
      templateRequest: templateRequestReducer,
    },
  });
  const template = { nextAutoshipDate: '2026-03-24', shippingAddress: {} };
  store.dispatch(FETCH_AUTOSHIP_DETAILS.COMPLETED(template));
  const { Navigator, Screen } = createStackNavigator();
  renderWithProviders(
    <Provider store={store}>
      <NavigationContainer>
        <Navigator>
          <Screen
            name="Renew Auralis"
            component={RenewAuralis as ComponentType}
            initialParams={{ nextDate: '2026-04-02' }}
          />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const { scrollToEnd } = screen.UNSAFE_getByType(ScrollView).instance;
  fireEvent.press(screen.getByText('Continue'));
  for (const y of [900, 1300]) {
    const layout = { x: 16, y, width: 358, height: 320 };
    fireEvent(screen.getByText('Join KELVORA Auralis'), 'layout', { nativeEvent: { layout } });
    expect(scrollToEnd).toHaveBeenCalledTimes(1);
  }
});
