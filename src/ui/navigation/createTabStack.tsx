import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { insideErrorBoundary } from '@/ui/failure/ErrorBoundary';
import type { StackScreen } from '@/ui/headers/backHeader';
import { tabScreens } from './openRoute';
import { createEnhancedStackComponent } from './stackFactories';
import type { RouteName } from './structuredScreens';

interface TabRoute {
  name: RouteName;
  component: ComponentType<object>;
  options?: (screen: StackScreen) => StackNavigationOptions;
}

/** The stack inside one of the bottom tabs; the first row is its first screen. */
export function createTabStack(tab: RouteName, routes: TabRoute[]) {
  const { Navigator, Screen } = createEnhancedStackComponent();
  tabScreens.set(
    tab,
    routes.map(({ name }) => name),
  );

  // biome-ignore lint/correctness/noComponentHookFactories: each tab makes its own once, as its module loads
  return function TabStack() {
    return (
      <Navigator screenLayout={insideErrorBoundary}>
        {routes.map((route) => (
          <Screen key={route.name} {...route} />
        ))}
      </Navigator>
    );
  };
}
