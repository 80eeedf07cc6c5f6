/*
 * Adapts React Navigation's `navigation` and `route` to one older object. The two wrappers at the
 * end feed a component through `transformToLegacyNavigationProp`, one from hooks and the other
 * from the props of a screen. Calls to navigate first look up the nested path of the name, then
 * pass it to `openRoute` with the current root state.
 */
import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation as useKitNavigation,
  useRoute,
} from '@react-navigation/native';
import { type ComponentType, useMemo } from 'react';
import { findNestedPath } from './findNestedPath';
import { navigationService } from './navigationService';
import { openRoute } from './openRoute';
import type { Navigate } from './ScreenParameters';

type ScreenNavigation = NavigationProp<ParamListBase>;
type ScreenRoute = RouteProp<ParamListBase>;

interface FocusChange {
  state: { routeName: string };
  lastState: { routeName: string };
}

/** An older form of the `navigation` prop, for screens that are written for it. */
export interface LegacyNavigationProp extends Omit<ScreenNavigation, 'navigate' | 'addListener'> {
  navigate: Navigate;
  push: Navigate;
  pop: () => void;
  state: { key: string; name: string; routeName: string; params: object };
  getParam: <Value>(name: string, fallback?: Value) => Value | undefined;
  addListener: (event: string, callback: (change: FocusChange) => void) => { remove: () => void };
}

interface LegacyInputs {
  navigation: LegacyNavigationProp;
}

/**
 * The older pairs collapse into one event each, so callbacks for `willFocus` and `didFocus` run at
 * the same moment.
 */
const events = new Map([
  ['willFocus', 'focus'],
  ['didFocus', 'focus'],
  ['willBlur', 'blur'],
  ['didBlur', 'blur'],
]);

export function transformToLegacyNavigationProp(
  navigation: ScreenNavigation,
  route: ScreenRoute,
): LegacyNavigationProp {
  const params = (route.params ?? {}) as Record<string, unknown>;

  const navigate: Navigate = (name, ...[parameters]) => {
    const target = findNestedPath({ path: name, params: parameters });
    const { screen, params: inner } = (target.params ?? {}) as { screen?: string; params?: object };
    // For a screen in an outermost group without a root, the lookup returns the screen's own name
    // twice: `{path: 'X', params: {screen: 'X', params: {id: 1}}}`. The inner parameters are
    // unwrapped here, so that X gets `{id: 1}`.
    openRoute(
      navigation,
      target.path ?? name,
      screen !== undefined && screen === target.path ? inner : target.params,
      navigationService.getNavigationRef()?.getRootState?.(),
    );
  };

  // The spread comes first, so that the older `navigate` and `addListener` replace the current
  // ones.
  return {
    ...navigation,
    navigate,
    push: navigate,
    pop: () => navigation.goBack(),
    state: { ...route, params, routeName: route.name },
    // The fallback also replaces null, but not other falsy values: with `{count: 0}`,
    // `getParam('count', 5)` returns 0.
    getParam: <Value,>(name: string, fallback?: Value) =>
      (params[name] as Value | undefined | null) ?? fallback,
    addListener: (event, callback) => {
      const routeName = route.name;
      // Both states name this screen, so a callback can't learn from them which screen had the
      // focus before.
      const notify = () => callback({ state: { routeName }, lastState: { routeName } });
      return { remove: navigation.addListener((events.get(event) ?? event) as 'focus', notify) };
    },
  };
}

/** For a component inside a screen: hands it the screen's navigation in the older form. */
export function withLegacyNavigationAPI<Props extends LegacyInputs>(
  Component: ComponentType<Props>,
) {
  return function WithLegacyNavigation(props: Omit<Props, 'navigation'>) {
    const current = useKitNavigation<ScreenNavigation>();
    const route = useRoute<ScreenRoute>();
    // Keeps the object's identity until the navigation or the route changes, so that effects that
    // depend on it don't run at each render.
    const navigation = useMemo(
      () => transformToLegacyNavigationProp(current, route),
      [current, route],
    );
    return <Component {...(props as Props)} navigation={navigation} />;
  };
}

/** For a whole screen, which gets the older navigation and nothing else. */
export function withLegacyTransformation(Component?: ComponentType<LegacyInputs>) {
  return function LegacyScreen({
    navigation,
    route,
  }: {
    navigation: ScreenNavigation;
    route: ScreenRoute;
  }) {
    return Component ? (
      <Component navigation={transformToLegacyNavigationProp(navigation, route)} />
    ) : null;
  };
}
