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
  /** Resets navigation to the tabs with these screens over them. The last one is shown. */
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
 * Lets a component navigate to any screen of the app or, with `isOwnNavigator`, within the navigator of its own screen.
 * Returns the same object on every render.
 */
export function useNavigation(isOwnNavigator = false): NavigationFacade {
  // React Navigation's own hook throws outside the navigation container, where the app renders banners and sheets.
  const navigation = useContext(NavigationContext);
  const [facade] = useState(() => (isOwnNavigator ? ownNavigator(navigation) : wholeApp));
  return facade;
}
