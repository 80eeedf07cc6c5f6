import type { ComponentProps, ComponentType } from 'react';
import { insideErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { tabScreens } from './openRoute';
import { createEnhancedStackComponent } from './stackFactories';
import type { RouteName } from './structuredScreens';

type Stack = ReturnType<typeof createEnhancedStackComponent>;

interface TabRoute extends Pick<ComponentProps<Stack['Screen']>, 'options'> {
  name: RouteName;
  component: ComponentType<object>;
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
