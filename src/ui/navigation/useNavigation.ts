import {
  type EventArg,
  type EventMapCore,
  type NavigationAction,
  NavigationContext,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { useContext, useState } from 'react';
import { findNestedPath } from './findNestedPath';
import { navigationService } from './navigationService';
import type { Navigate } from './ScreenParameters';
import { structuredScreens } from './structuredScreens';

type ScreenNavigation = NavigationProp<ParamListBase>;
type ScreenEvent = Exclude<keyof EventMapCore<NavigationState>, 'state'>;
type ScreenListener = (
  event: EventArg<ScreenEvent, true, { action: NavigationAction } | undefined>,
) => void;

interface NavigationFacade {
  navigate: Navigate;
  goBack: () => void;
  pop: () => void;
  setParams: (params: object) => void;
  addListener: (event: ScreenEvent, callback: ScreenListener) => { remove: () => void };
  getNavigationRef: typeof navigationService.getNavigationRef;
  setNavigationRef: typeof navigationService.init;
  /** Leaves the tabs with these screens over them, the last one shown. */
  redirect: (names: string[]) => void;
}

const shared = {
  getNavigationRef: navigationService.getNavigationRef,
  setNavigationRef: navigationService.init,
  redirect: (names: string[]) =>
    navigationService.redirect(
      [structuredScreens.main.tabs.root, ...names].map((name) => ({ name })),
    ),
};

const wholeApp: NavigationFacade = {
  ...shared,
  navigate: (name, ...[params]) => {
    const target = findNestedPath({ path: name, params: params ?? {} });
    navigationService.open(target.path ?? name, target.params);
  },
  goBack: navigationService.goBack,
  pop: navigationService.goBack,
  setParams: navigationService.setParams,
  addListener: () => ({ remove: () => {} }),
};

function ownNavigator(navigation: ScreenNavigation | undefined): NavigationFacade {
  const goBack = () => navigation?.goBack();
  return {
    ...shared,
    navigate: (name, ...[params]) =>
      navigation?.navigate<string>(name, params as object, { pop: true }),
    goBack,
    pop: goBack,
    setParams: (params) => navigation?.setParams(params),
    addListener: (event, callback) => ({
      remove: navigation?.addListener(event, callback as () => void) ?? (() => {}),
    }),
  };
}

/**
 * How components change screen: anywhere in the app, or with the flag inside the navigator of the
 * screen they stand on. The answer is the same object at every draw.
 */
export function useNavigation(isOwnNavigator = false): NavigationFacade {
  // The kit's hook throws outside the container, where banners and sheets of the app stand.
  const navigation = useContext(NavigationContext);
  const [facade] = useState(() => (isOwnNavigator ? ownNavigator(navigation) : wholeApp));
  return facade;
}
