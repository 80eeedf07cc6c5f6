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

/** The screens in each tab's stack, which can't tell them itself until the tab was opened. */
export const tabScreens = new Map<string, string[]>();

export function tabHolding(name: string | undefined): string | undefined {
  return [...tabScreens].find(([, names]) => name && names.includes(name))?.[0];
}

/** One level of a resolved path; both entries are always there. */
function isStep(params: unknown): params is { screen: string; params: unknown } {
  return typeof params === 'object' && params !== null && 'screen' in params && 'params' in params;
}

/** The screens on the way into "Main", and what the last one is to receive. */
function readPath(params: unknown): { steps: string[]; parameters: unknown } {
  const steps: string[] = [];
  let parameters = params;
  while (isStep(parameters)) {
    // A group without a navigator names its screen twice.
    if (parameters.screen !== steps.at(-1)) steps.push(parameters.screen);
    parameters = parameters.params;
  }
  return { steps, parameters };
}

/** A screen that gives its group the name comes without a path, though it may lie in a tab. */
function pathIntoTab(name: string, parameters: unknown, main: Navigator | undefined) {
  const tab = main && tabHolding(name);
  return { steps: tab ? [TABS, tab, name] : [], parameters };
}

function stateOf(navigator: Navigator | undefined, name: string): Navigator | undefined {
  return navigator?.routes.findLast((route) => route.name === name)?.state;
}

/** From the screen that the member sees outwards, the first navigator that registers the name. */
function nearestNavigator(main: Navigator | undefined, name: string): Navigator | undefined {
  let nearest: Navigator | undefined;
  for (let navigator = main; navigator; ) {
    if (navigator.routeNames?.includes(name)) nearest = navigator;
    navigator = navigator.routes[navigator.index ?? navigator.routes.length - 1]?.state;
  }
  return nearest;
}

/** The table groups screens by feature; open navigators tell which of the steps they really have. */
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
    // The table doesn't know the tabs inside a screen.
    const holder = navigator?.routes.find(({ state }) => state?.routeNames?.includes(screen));
    return holder ? [holder.name, screen] : realSteps(further, navigator, names);
  }
  return [step, ...realSteps(further, stateOf(navigator, step), tabScreens.get(step))];
}

/** `pop` returns to a screen that is open already; `initial` puts a navigator's first screen beneath. */
function nest(steps: string[], parameters: unknown): unknown {
  return steps.reduceRight<unknown>(
    (params, screen) => ({ screen, params, pop: true, initial: false }),
    parameters,
  );
}

/**
 * Whether returning to the open screen of this name would close an entry form, or give it to another entry. It happens
 * where a link has led on from a form that is half filled in.
 */
function liesUnderForm(name: string, main: Navigator): boolean {
  const place = main.routes.findLastIndex((route) => route.name === name);
  const isForm = ({ params }: { params?: object }) => params !== undefined && 'onSubmit' in params;
  return place >= 0 && main.routes.slice(place).some(isForm);
}

/** Callers may name the screen inside a navigator themselves. */
function returning(params: unknown): unknown {
  const namesScreen = typeof params === 'object' && params !== null && 'screen' in params;
  return namesScreen ? { ...params, pop: true } : params;
}

/**
 * Opens a route by its name, or by the path that `findNestedPath` gave, wherever the app's
 * navigators hold it, and hands its screen the parameters themselves, not a copy.
 * A screen that is registered nowhere leaves the member where they are.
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
  // No navigator on the way has the screen.
  if (road.at(-1) !== screen) return;
  const [target, sent] = road.length > 0 ? [MAIN, nest(road, parameters)] : [name, ownParameters];
  if (sender.navigate) sender.navigate(target, sent as object, { pop: true });
  else sender.dispatch(CommonActions.navigate(target, sent as object, { pop: true }));
}
