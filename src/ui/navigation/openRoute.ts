import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { structuredScreens } from './structuredScreens';

export type Navigator = NavigationState | PartialState<NavigationState>;

interface Sender {
  navigate?: (name: string, params: object | undefined, options: { pop: boolean }) => void;
  dispatch: (action: NavigationAction) => void;
}

const MAIN = structuredScreens.main.root;
const TABS = structuredScreens.main.tabs.root;

/** The screens in each tab's stack. The navigation state doesn't have them until the tab has been opened. */
export const tabScreens = new Map<string, string[]>();

export function tabHolding(name: string | undefined): string | undefined {
  return [...tabScreens].find(([, names]) => name && names.includes(name))?.[0];
}

/** True for one level of a path from `findNestedPath`, which always has both properties. */
function isStep(params: unknown): params is { screen: string; params: unknown } {
  return typeof params === 'object' && params !== null && 'screen' in params && 'params' in params;
}

/** Returns the route names on the path below "Main", and the parameters for the last one. */
function readPath(params: unknown): { steps: string[]; parameters: unknown } {
  const steps: string[] = [];
  let parameters = params;
  while (isStep(parameters)) {
    // For a group without a navigator of its own, the path contains the screen twice.
    if (parameters.screen !== steps.at(-1)) steps.push(parameters.screen);
    parameters = parameters.params;
  }
  return { steps, parameters };
}

/** Adds the path to a screen in a tab that has its group's name: `findNestedPath` returns none for such a screen. */
function pathIntoTab(name: string, parameters: unknown, main: Navigator | undefined) {
  const tab = main && tabHolding(name);
  return { steps: tab ? [TABS, tab, name] : [], parameters };
}

function stateOf(navigator: Navigator | undefined, name: string): Navigator | undefined {
  return navigator?.routes.findLast((route) => route.name === name)?.state;
}

/** Returns the innermost navigator that registers the name, among those around the visible screen. */
function nearestNavigator(main: Navigator | undefined, name: string): Navigator | undefined {
  let nearest: Navigator | undefined;
  for (let navigator = main; navigator; ) {
    if (navigator.routeNames?.includes(name)) nearest = navigator;
    navigator = navigator.routes[navigator.index ?? navigator.routes.length - 1]?.state;
  }
  return nearest;
}

/** Adapts a path to the open navigators: `structuredScreens` also has levels that only group screens by feature. */
function realSteps(
  steps: string[],
  navigator: Navigator | undefined,
  names = navigator?.routeNames,
): string[] {
  const [step, ...further] = steps;
  const screen = steps.at(-1);
  if (step === undefined || screen === undefined) return [];
  if (names?.includes(screen)) return [screen];
  if (names && !names.includes(step)) {
    // The screen may be a tab inside an open screen, as the journey profile is in "Home Main". The path leaves that
    // open screen out.
    const holder = navigator?.routes.find(({ state }) => state?.routeNames?.includes(screen));
    return holder ? [holder.name, screen] : realSteps(further, navigator, names);
  }
  return [step, ...realSteps(further, stateOf(navigator, step), tabScreens.get(step))];
}

/** `pop: true` returns to a screen that is already open. `initial: false` puts a navigator's first screen beneath. */
function nest(steps: string[], parameters: unknown): unknown {
  return steps.reduceRight<unknown>(
    (params, screen) => ({ screen, params, pop: true, initial: false }),
    parameters,
  );
}

/**
 * True if returning to the open screen of this name would close an entry form, or load another entry into it. This
 * happens if a deep link has led the member on from a form that is half filled in.
 */
function liesUnderForm(name: string, main: Navigator): boolean {
  const place = main.routes.findLastIndex((route) => route.name === name);
  const isForm = ({ params }: { params?: object }) => params !== undefined && 'onSubmit' in params;
  return place >= 0 && main.routes.slice(place).some(isForm);
}

/** Adds `pop` if the caller's own parameters name a screen inside a navigator. */
function returning(params: unknown): unknown {
  const namesScreen = typeof params === 'object' && params !== null && 'screen' in params;
  return namesScreen ? { ...params, pop: true } : params;
}

/**
 * Opens a route by its name or by a path from `findNestedPath`, in whichever navigator registers it. The screen gets
 * the parameters object itself, not a copy. If no navigator registers the screen, the member stays on the current one.
 */
export function openRoute(
  sender: Sender,
  routeName: string,
  params: unknown,
  root: Navigator | undefined,
): void {
  const main = stateOf(root, MAIN);
  const { steps, parameters } =
    routeName === MAIN ? readPath(params) : pathIntoTab(routeName, returning(params), main);
  const screen = steps.at(-1);

  const name = screen ?? routeName;
  const ownParameters = screen === undefined ? returning(params) : parameters;
  const holder = nearestNavigator(main, name);
  if (holder && holder === main && liesUnderForm(name, main)) {
    sender.dispatch({ ...StackActions.push(name, ownParameters as object), target: main.key });
    const isUnderLink = root?.routes.at(-1)?.name !== MAIN;
    if (isUnderLink) sender.dispatch({ ...StackActions.popToTop(), target: root?.key });
    return;
  }
  if (holder?.key !== undefined) {
    const action = CommonActions.navigate(name, ownParameters as object, { pop: true });
    sender.dispatch({ ...action, target: holder.key });
    return;
  }

  const road = realSteps(steps, main);
  // No navigator on the path registers the screen.
  if (road.at(-1) !== screen) return;
  const [target, sent] = road.length > 0 ? [MAIN, nest(road, parameters)] : [name, ownParameters];
  if (sender.navigate) sender.navigate(target, sent as object, { pop: true });
  else sender.dispatch(CommonActions.navigate(target, sent as object, { pop: true }));
}
