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

/** Follows the form on screen: before its save is answered, a link may cover it, or the member leave it. */
export function watchForm() {
  const key = navigationService.getCurrentRoute()?.key;
  return {
    isForemost: () => navigationService.getCurrentRoute()?.key === key,

    /** Also from under other screens, and no other in its place. */
    close() {
      const navigation = navigationService.getNavigationRef();
      let removal: NavigationAction | undefined;
      let navigator: Navigator | undefined = navigation?.getRootState();
      while (navigator) {
        const place = navigator.routes.findIndex((route) => holds(route, key));
        const route: Route | undefined = navigator.routes[place];
        // Where the form is the first screen of a stack of its own, that stack goes.
        if (place > 0)
          removal = { ...StackActions.pop(), target: navigator.key, source: route?.key };
        navigator = route?.state;
      }
      if (removal) navigation?.dispatch(removal);
    },
  };
}
