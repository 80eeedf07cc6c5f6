import {
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { navigationService } from '@/ui/navigation/navigationService';

type Navigator = NavigationState | PartialState<NavigationState>;
type Route = Navigator['routes'][number];

function holds(route: Route, key: string | undefined): boolean {
  return route.key === key || Boolean(route.state?.routes.some((inner) => holds(inner, key)));
}

/** Takes the screen out of its stack. Where it is the only one there, the stack itself goes. */
function removalOf(
  key: string | undefined,
  navigator: Navigator | undefined,
): NavigationAction | undefined {
  const place = navigator?.routes.findIndex((route) => holds(route, key)) ?? -1;
  const route = navigator?.routes[place];
  if (!route) return undefined;
  const removal = { ...StackActions.pop(), source: route.key, target: navigator?.key };
  return removalOf(key, route.state) ?? (place > 0 ? removal : undefined);
}

/** Follows the form on screen: before its save is answered, a link may cover it, or the member leave it. */
export function watchForm() {
  const key = navigationService.getCurrentRoute()?.key;
  return {
    isForemost: () => navigationService.getCurrentRoute()?.key === key,

    /** Also from under other screens, and no other in its place. */
    close() {
      const navigation = navigationService.getNavigationRef();
      const removal = removalOf(key, navigation?.getRootState());
      if (removal) navigation?.dispatch(removal);
    },
  };
}
