import type { ComponentType } from 'react';
import { insideErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { tabScreens } from './openRoute';
import { createEnhancedStackComponent } from './stackFactories';
import type { RouteName } from './structuredScreens';

/** The stack inside one of the bottom tabs; the first row is its first screen. */
export function createTabStack(
  tab: RouteName,
  routes: { name: RouteName; component: ComponentType<object> }[],
) {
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
