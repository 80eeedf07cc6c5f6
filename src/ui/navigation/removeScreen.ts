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

/** Where the screen is the only one of its stack, the stack itself goes. */
function removalOf(isWanted: Test, navigator: Navigator | undefined): NavigationAction | undefined {
  const place = navigator?.routes.findIndex((route) => holds(isWanted, route)) ?? -1;
  const route = navigator?.routes[place];
  if (!route) return undefined;
  const removal = { ...StackActions.pop(), source: route.key, target: navigator.key };
  return removalOf(isWanted, route.state) ?? (place > 0 ? removal : undefined);
}

/** Closes a form once it is saved, also under a link that covers it by then. One that is gone leaves no trace. */
export function removeScreen(isWanted: Test): void {
  const navigation = navigationService.getNavigationRef();
  const removal = removalOf(isWanted, navigation?.getRootState());
  if (removal) navigation?.dispatch(removal);
}
