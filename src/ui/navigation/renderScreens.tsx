import {
  createNavigationContainerRef,
  createStaticNavigation,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { Store } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { navigationService } from './navigationService';

type Component = ComponentType<never>;
type Options = StackNavigationOptions | ((screen: never) => StackNavigationOptions);
type Screens = Record<string, Component | { screen: Component; options: Options }>;

const createStack = (screens: Screens) =>
  createStackNavigator({
    screens: screens as Record<string, ComponentType>,
    screenOptions: { headerShown: false, animation: 'none' },
  });

/** For tests: a nested stack for `renderScreens`. React Navigation accepts it wherever it accepts a screen. */
export const innerStack = (screens: Screens) => createStack(screens) as unknown as Component;

/** For tests: renders a stack of these screens with the first one open. Returns the ref that opens the others. */
export function renderScreens(screens: Screens, store?: Store) {
  const App = createStaticNavigation(createStack(screens));
  const navigation = createNavigationContainerRef<ParamListBase>();
  navigationService.init(navigation);
  renderWithProviders(<App ref={navigation} navigationInChildEnabled />, store);
  return navigation;
}
