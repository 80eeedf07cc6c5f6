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

/** Creates the stack inside one of the bottom tabs. The first route is its initial screen. */
export function createTabStack(tab: RouteName, routes: TabRoute[]) {
  const { Navigator, Screen } = createEnhancedStackComponent();
  tabScreens.set(
    tab,
    routes.map(({ name }) => name),
  );

  // biome-ignore lint/correctness/noComponentHookFactories: each tab creates its stack once, when its module loads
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
