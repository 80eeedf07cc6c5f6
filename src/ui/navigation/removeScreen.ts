import { type NavigationAction, StackActions } from '@react-navigation/native';
import { navigationService } from './navigationService';
import type { Navigator } from './openRoute';

type Route = Navigator['routes'][number];
type Test = (route: Route) => boolean;

const holds = (isWanted: Test, route: Route): boolean =>
  isWanted(route) || Boolean(route.state?.routes.some((inner) => holds(isWanted, inner)));

export function isScreenOpen(isWanted: Test): boolean {
  const root = navigationService.getNavigationRef()?.getRootState();
  return Boolean(root?.routes.some((route) => holds(isWanted, route)));
}

/** The first screen of a stack can't be popped from it: the action then removes the stack itself. */
function removalOf(isWanted: Test, navigator: Navigator | undefined): NavigationAction | undefined {
  const place = navigator?.routes.findIndex((route) => holds(isWanted, route)) ?? -1;
  const route = navigator?.routes[place];
  if (!route) return undefined;
  const removal = { ...StackActions.pop(), source: route.key, target: navigator.key };
  return removalOf(isWanted, route.state) ?? (place > 0 ? removal : undefined);
}

/**
 * Closes a screen, even if another covers it: a deep link may have opened over a form before the form was saved. Does
 * nothing if the screen has already closed.
 */
export function removeScreen(isWanted: Test): void {
  const navigation = navigationService.getNavigationRef();
  const removal = removalOf(isWanted, navigation?.getRootState());
  if (removal) navigation?.dispatch(removal);
}
