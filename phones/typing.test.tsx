import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { FETCH_ORDER_DETAILS } from '@/app/member/profile/actions';
import { profileReducer } from '@/app/member/profile/reducer';
import { REPORT_MISSING_PACKAGE } from '@/orders/details/report/actions';
import { RefundRequest } from '@/orders/details/report/RefundRequest';
import { reportProblemReducer } from '@/orders/details/report/reducer';
import { GET_SHIPPING_ADDRESSES } from '@/profile/shipping/actions';
import { shippingReducer } from '@/profile/shipping/reducer';
import { Search } from '@/recipes/search/Search';
import { EditModal } from '@/ui/forms/EditModal';
import { EditTextModal } from '@/ui/forms/EditTextModal';
import { type FormFieldHandle, FormTextInput } from '@/ui/forms/FormTextInput';
import { renderWithProviders } from './renderWithProviders';

// While the app is busy, key presses and taps are queued. A phone then delivers all of them before the next render.

const field = (name: string) => screen.getByLabelText(name).props;

test('a number is saved with its last digit, and only once', () => {
  const onSave = jest.fn();
  renderWithProviders(
    <EditModal visible title="Steps" buttonName="Save" onSave={onSave} onClose={jest.fn()} />,
  );
  act(() => field('Steps').onChangeText('850'));
  act(() => {
    field('Steps').onChangeText('8500');
    field('Steps').onSubmitEditing();
    fireEvent.press(screen.getByText('Save'));
  });
  expect(onSave.mock.calls).toEqual([[8500]]);
});

test.each([
  { takes: 'whole numbers', regexp: undefined, keyboard: 'number-pad' },
  { takes: 'fractions', regexp: /^\d{1,3}(\.\d?)?$/, keyboard: 'decimal-pad' },
])('a field that takes $takes gets the keyboard $keyboard', async ({ regexp, keyboard }) => {
  const texts = { title: 'Amount', buttonName: 'Save' };
  renderWithProviders(
    <EditModal visible {...texts} regexp={regexp} onSave={jest.fn()} onClose={jest.fn()} />,
  );
  // An iPhone shows the dialog once the previous window is gone.
  const amount = await screen.findByLabelText('Amount', {}, { timeout: 3000 });
  expect(amount).toHaveProp('keyboardType', keyboard);
});

test('a note is saved with its last word, and only once', async () => {
  const onSave = jest.fn();
  renderWithProviders(
    <EditTextModal visible title="Note" buttonName="Save" onSave={onSave} onClose={jest.fn()} />,
  );
  await screen.findByLabelText('Note', {}, { timeout: 3000 });
  act(() => field('Note').onChangeText('after'));
  act(() => {
    field('Note').onChangeText('after breakfast');
    fireEvent.press(screen.getByText('Save'));
    fireEvent.press(screen.getByText('Save'));
  });
  expect(onSave.mock.calls).toEqual([['after breakfast']]);
});

test('a form reads a field with its last letter', () => {
  const password = createRef<FormFieldHandle>();
  renderWithProviders(<FormTextInput ref={password} title="Password" />);
  act(() => {
    field('Password field').onChangeText('secret');
    expect(password.current?.value).toBe('secret');
  });
});

test('a claim names the phone number that was filled in last', () => {
  const store = configureStore({
    reducer: {
      profile: profileReducer,
      reportProblem: reportProblemReducer,
      shipping: shippingReducer,
    },
  });
  const phone = { phoneFormNumber: '(212) 555-0123', phoneFormCountry: 'US' };
  store.dispatch(FETCH_ORDER_DETAILS.COMPLETED({ orderNumber: '70' }));
  store.dispatch(GET_SHIPPING_ADDRESSES.COMPLETED([{ addressId: 'a1', default: true, ...phone }]));
  const dispatch = jest.spyOn(store, 'dispatch');
  const { Navigator, Screen } = createStackNavigator();
  renderWithProviders(
    <Provider store={store}>
      <NavigationContainer>
        <Navigator>
          <Screen name="Refund Request" component={RefundRequest} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => {
    field('Phone number field-required').onChangeText('6465550188');
    fireEvent.press(screen.getByText('Submit refund request'));
  });
  const claim = { orderNumber: '70', phoneNumber: '+1 (646) 555-0188', refundRequested: true };
  expect(dispatch.mock.calls).toEqual([[REPORT_MISSING_PACKAGE.STARTED(claim)]]);
});

test('recipes are looked for by the whole word', async () => {
  const { Navigator, Screen } = createStackNavigator<{
    Search: undefined;
    'Search Results': { query: string };
  }>();
  renderWithProviders(
    <NavigationContainer>
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen name="Search" component={Search} />
        <Screen name="Search Results">
          {({ route }) => <Text>{`Recipes: ${route.params.query}`}</Text>}
        </Screen>
      </Navigator>
    </NavigationContainer>,
  );
  act(() => field('What do you want to eat?').onChangeText('sou'));
  act(() => {
    field('What do you want to eat?').onChangeText('soup');
    field('What do you want to eat?').onSubmitEditing({ nativeEvent: { text: 'soup' } });
  });
  expect(await screen.findByText('Recipes: soup')).toBeTruthy();
});
