/*
 * Checks the stack factories and the wrapper for older screens, first through the computed options
 * alone and then by rendering real stacks in a container. The rendered tests pass
 * `navigationService.init` as the container's ref, so the service drives the stack under test and
 * reports its current route. State changes run inside `act`, so that React has applied each one
 * before the next expectation reads it.
 */
import { NavigationContainer, type ParamListBase, type RouteProp } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { fakeClock } from '@/ui/fakeClock';
import { type LegacyNavigationProp, withLegacyTransformation } from './legacyNavigation';
import { navigationService } from './navigationService';
import {
  createDefaultScreenOptions,
  createEnhancedStackComponent,
  createModalStack,
} from './stackFactories';

/**
 * The cast lets a bare key and name stand in for a route: the margin depends on the name alone.
 */
const route = { key: 'a', name: 'Shipping' } as RouteProp<ParamListBase>;

// The margin is 32 if the stack has a `headerLeft`, or if its initial route is known and differs
// from this one. "Profile Main" differs from "Shipping", so it gives 32; a missing initial route
// counts as no difference and gives 0.
test.each([
  { inputs: {}, margin: 0 },
  { inputs: { initialRouteName: 'Shipping' }, margin: 0 },
  { inputs: { initialRouteName: 'Profile Main' }, margin: 32 },
  { inputs: { screenOptions: { headerLeft: () => null } }, margin: 32 },
])('the title of a stack with $inputs starts at $margin', ({ inputs, margin }) => {
  expect(createDefaultScreenOptions(inputs, route).headerTitleContainerStyle).toEqual({
    marginLeft: margin,
  });
});

/**
 * Both stacks are created once, outside any component: a navigator created during a render would
 * be a new component type each time, and React would remount its screens.
 */
const Outer = createEnhancedStackComponent();
const Form = createModalStack();

const Page = () => <Text>Page</Text>;

/**
 * `headerShown: true` is needed because the default options hide the header, and the close button
 * is rendered in it.
 */
const EditShipping = () => (
  <Form.Navigator>
    <Form.Screen name="Form" component={Page} options={{ headerShown: true }} />
  </Form.Navigator>
);

fakeClock();

// The form is the only screen in its stack, so `goBack` passes to the outer stack and closes
// "Edit". If the second press also went back, "Second" would close too and the current route would
// be "First".
test('a form in a modal stack closes with its button, and a second quick press does nothing', () => {
  render(
    <NavigationContainer ref={navigationService.init}>
      <Outer.Navigator screenOptions={{ animation: 'none' }}>
        <Outer.Screen name="First" component={Page} />
        <Outer.Screen name="Second" component={Page} />
        <Outer.Screen name="Edit" component={EditShipping} />
      </Outer.Navigator>
    </NavigationContainer>,
  );
  // This reads the innermost focused route, hence "Form" and not "Edit" while the form is open.
  const current = () => navigationService.getCurrentRoute()?.name;
  // No route here is called "Main", so `openRoute` finds no path or holder and navigates by the
  // plain name.
  act(() => navigationService.open('Second'));
  act(() => navigationService.open('Edit'));
  expect(current()).toBe('Form');

  const close = screen.getByRole('button', { name: 'Close' });
  // Each press has its own `act`, so the first has already closed the form when the second
  // arrives. The button is looked up beforehand for the same reason.
  act(() => close.click());
  act(() => close.click());
  expect(current()).toBe('Second');
});

test('an older screen gets its parameters, its listeners and its way on in the older form', () => {
  let navigation: LegacyNavigationProp | undefined;
  const seen = jest.fn();
  const Older = withLegacyTransformation((inputs) => {
    // The wrapper must hand over `navigation` alone, without the `route` that React Navigation
    // also gives a screen.
    expect(Object.keys(inputs)).toEqual(['navigation']);
    navigation = inputs.navigation;
    return null;
  });
  const { Navigator, Screen } = createEnhancedStackComponent();
  render(
    <NavigationContainer ref={navigationService.init}>
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen name="Collection" component={Older} initialParams={{ query: null, page: 0 }} />
        <Screen name="Weight Log" component={withLegacyTransformation()} />
      </Navigator>
    </NavigationContainer>,
  );
  // The default replaces a parameter that is null, but not one that is 0: `page` stays 0 although
  // the default is 5.
  expect(navigation?.getParam('query', 'all')).toBe('all');
  expect(navigation?.getParam('page', 5)).toBe(0);
  expect(navigation?.state).toMatchObject({ routeName: 'Collection', params: { page: 0 } });

  // The screen already has focus when the listeners are added, so the push sets off only
  // `willBlur`, and the return sets off `didFocus` as the second call.
  const listeners = ['willBlur', 'didFocus'].map((name) => navigation?.addListener(name, seen));
  act(() => navigation?.push('Weight Log'));
  expect(seen).toHaveBeenCalledTimes(1);
  act(() => navigationService.goBack());
  const named = { routeName: 'Collection' };
  // Both events name the screen that listens, even on blur, when another screen is about to take
  // its place.
  expect(seen.mock.calls).toEqual([
    [{ state: named, lastState: named }],
    [{ state: named, lastState: named }],
  ]);
  for (const listener of listeners) listener?.remove();
  act(() => navigation?.navigate('Weight Log'));
  // Leaving the screen again would raise the count to 3 if `remove` had left the `willBlur`
  // listener in place.
  expect(seen).toHaveBeenCalledTimes(2);
});
