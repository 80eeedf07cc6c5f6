/*
 * Checks where navigation lands and what lies beneath, in a tree of navigators that imitates the
 * app's. Each test starts from a fresh container that has been reset, moves with `go` or the
 * navigation service, and compares the chain of focused route names from the root inwards. Screens
 * built from `Leaf` also record the parameters of their first render, which shows whether these
 * arrive in time. The last table calls `findNestedPath` directly and uses no navigator.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createStaticNavigation,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type RouteProp,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, render, renderHook } from '@testing-library/react';
import { createTabStack } from './createTabStack';
import { findNestedPath } from './findNestedPath';
import { navigationService } from './navigationService';
import type { ParametersOf } from './ScreenParameters';
import type { RouteName } from './structuredScreens';
import { useNavigation } from './useNavigation';

/** The parameters of each screen on its first render: many screens use them right then to load their data. */
const firstParameters = new Map<string, unknown>();

/**
 * Only the first render counts, even if it had no parameters: `has` is true for a recorded
 * undefined, so parameters that arrive later can't hide that they were late.
 */
function Leaf({ route }: { route: RouteProp<ParamListBase> }) {
  if (!firstParameters.has(route.name)) firstParameters.set(route.name, route.params);
  return null;
}

const Empty = () => null;

/** Screens and nested navigators: React Navigation takes both in one object. */
type Screens = Record<string, typeof Leaf>;
const screenOptions = { headerShown: false, animation: 'none' } as const;
const stack = (screens: object) =>
  createStackNavigator({ screens: screens as Screens, screenOptions });
const tabs = (screens: object) =>
  createBottomTabNavigator({ screens: screens as Screens, screenOptions });
/**
 * The order of the names matters: a navigator starts on its first screen unless told otherwise.
 */
const leaves = (...names: RouteName[]) => Object.fromEntries(names.map((name) => [name, Leaf]));

/**
 * Some names are registered at two levels, such as 'Notifications' in the Profile stack and in the
 * main stack, so that the tests can check which one is chosen from where. The tabs made with
 * `createTabStack` enter their screens in `tabScreens` as soon as this constant is built, before
 * those tabs have rendered.
 */
const Main = stack({
  'Client Tabbar Root': tabs({
    Home: stack({ 'Home Main': tabs(leaves('Home Main', 'Journey Profile Main')) }),
    Verdalo: createTabStack('Verdalo', [
      { name: 'Verdalo Main', component: Empty },
      { name: 'Collection', component: Empty },
    ]),
    'Orders Tab': createTabStack('Orders Tab', [
      { name: 'Orders', component: Empty },
      { name: 'Auralis', component: Leaf as typeof Empty },
      { name: 'Cancelled Auralis', component: Empty },
    ]),
    Profile: stack(leaves('Profile Main', 'Shipping', 'Order History', 'Notifications')),
  }),
  'Order Details Root': stack({
    ...leaves('Order Details', 'Select Items', 'Select Reason'),
    'Report Problem': stack(leaves('Select Problem', 'Replacement State')),
  }),
  'Order History': tabs(leaves('History', 'Returns')),
  Search: stack({
    'Search Nested': stack(leaves('Search Internal', 'Search Results')),
    ...leaves('Recipe Details'),
  }),
  ...leaves('Recipe Details', 'Meal Tracker', 'Meal Settings', 'New Weight Entry', 'TEE Details'),
  ...leaves('TEE Activity Level', 'TEE Result', 'Notifications', 'Units', 'Mind Tracker Main'),
});

const App = createStaticNavigation(
  stack({
    ...leaves('Loading', 'Auth'),
    Main,
    ...leaves('Country Code Modal', 'AppLeaveMessage', 'Whats New', 'New Feature Popup'),
    ...leaves('Order Details', 'Meal Tracker'),
  }),
);

type State = NavigationState | PartialState<NavigationState> | undefined;

function shownRoute() {
  const names: string[] = [];
  let params: unknown;
  // Follows the focused route of each level until one has no nested state. `params` is overwritten
  // on the way, so the innermost route's remain. Without a container the loop doesn't run, and
  // `names` stays empty.
  for (let state = navigationService.getNavigationRef()?.getRootState() as State; state; ) {
    // A partial state may lack an index. The last route then counts as the focused one.
    const route = state.routes[state.index ?? state.routes.length - 1];
    if (!route) break;
    names.push(route.name);
    params = route.params;
    state = route.state;
  }
  return { names, params };
}

const shown = () => shownRoute().names.join(' > ');
/**
 * The functions are taken once, before a container exists, and serve each test's new container.
 * They therefore have to find the container at the time of the call.
 */
const { navigate, redirect, setNavigationRef } = renderHook(() => useNavigation()).result.current;
/** The screens of this test take any parameters. */
const go = (name: string, params?: unknown) =>
  act(() => navigate(name as 'Units', params as undefined));
const back = () => act(() => navigationService.goBack());

// The order matters. `reset` needs the mounted container, and both steps may render leaves, whose
// records have to be gone before the test opens anything.
beforeEach(() => {
  // `navigationInChildEnabled` lets the container's own `navigate` reach a screen by its bare name
  // inside a nested navigator that is already mounted.
  render(<App ref={setNavigationRef} navigationInChildEnabled />);
  act(() => navigationService.reset());
  firstParameters.clear();
});

afterEach(() => {
  cleanup();
});

/**
 * 'Home Main' names both the inner tab navigator and its first tab, so `home` ends with it twice.
 */
const today = 'Main > Client Tabbar Root > Home > Home Main';
const home = `${today} > Home Main`;
const orders = 'Main > Client Tabbar Root > Orders Tab';
const profile = 'Main > Client Tabbar Root > Profile';

/**
 * `from` lists the screens opened beforehand, in order, and `back` is what shows after one step
 * back. 'Notifications' opens in the main stack from home, but inside the Profile tab from
 * 'Profile Main'. 'Select Items' gets 'Order Details' beneath it although nobody opened that.
 * Going to 'Order Details' from 'Report Problem' returns to the entry that exists, so one step
 * back leads home. 'Cancelled Auralis' opened over 'Units' has 'Orders' beneath it: 'Units' is
 * gone.
 */
const calls: { open: string; from?: string[]; lands: string; back: string }[] = [
  { open: 'New Weight Entry', lands: 'Main > New Weight Entry', back: home },
  { open: 'Units', lands: 'Main > Units', back: home },
  {
    open: 'Journey Profile Main',
    from: ['Shipping'],
    lands: `${today} > Journey Profile Main`,
    back: home,
  },
  { open: 'Shipping', lands: `${profile} > Shipping`, back: `${profile} > Profile Main` },
  {
    open: 'Notifications',
    from: ['Profile Main'],
    lands: `${profile} > Notifications`,
    back: `${profile} > Profile Main`,
  },
  { open: 'Notifications', lands: 'Main > Notifications', back: home },
  {
    open: 'Order History',
    from: ['Profile Main'],
    lands: `${profile} > Order History`,
    back: `${profile} > Profile Main`,
  },
  { open: 'Order History', lands: 'Main > Order History > History', back: home },
  { open: 'Order Details', lands: 'Main > Order Details Root > Order Details', back: home },
  {
    open: 'Select Items',
    lands: 'Main > Order Details Root > Select Items',
    back: 'Main > Order Details Root > Order Details',
  },
  {
    open: 'Order Details',
    from: ['Order Details', 'Report Problem'],
    lands: 'Main > Order Details Root > Order Details',
    back: home,
  },
  {
    open: 'Recipe Details',
    from: ['Collection'],
    lands: 'Main > Recipe Details',
    back: 'Main > Client Tabbar Root > Verdalo > Collection',
  },
  {
    open: 'Recipe Details',
    from: ['Search Results'],
    lands: 'Main > Search > Recipe Details',
    back: 'Main > Search > Search Nested > Search Results',
  },
  { open: 'Auralis', lands: `${orders} > Auralis`, back: `${orders} > Orders` },
  {
    open: 'Auralis',
    from: ['Orders', 'Profile Main', 'Order History'],
    lands: `${orders} > Auralis`,
    back: `${orders} > Orders`,
  },
  {
    open: 'Cancelled Auralis',
    from: ['Orders', 'Auralis'],
    lands: `${orders} > Cancelled Auralis`,
    back: `${orders} > Auralis`,
  },
  {
    open: 'Cancelled Auralis',
    from: ['Orders', 'Units'],
    lands: `${orders} > Cancelled Auralis`,
    back: `${orders} > Orders`,
  },
  {
    open: 'TEE Details',
    from: ['TEE Details', 'TEE Activity Level', 'TEE Result'],
    lands: 'Main > TEE Details',
    back: home,
  },
  { open: 'Meal Tracker', lands: 'Main > Meal Tracker', back: home },
];

// Each call runs twice, the second time from beneath a popup of the root stack. The expectations
// are the same, so the popup must neither cover the new screen nor reappear on the way back. The
// empty `from` comes before the spread, so a row's own list replaces it.
test.each(
  ['none', 'AppLeaveMessage'].flatMap((overlay) =>
    calls.map((call) => ({ from: [], ...call, overlay })),
  ),
)('"$open" from $from, overlay $overlay', ({ open, from, overlay, lands, back: beneath }) => {
  for (const name of from) go(name);
  if (overlay !== 'none') go(overlay);
  const parameters = { entry: { id: 7 } };

  go(open, parameters);

  expect(shown()).toBe(lands);
  // Skipped after other steps, since these may have rendered the same screen without parameters:
  // the first 'TEE Details' in a `from` list records undefined. Names that render no `Leaf`, such
  // as 'Cancelled Auralis', have no record. `toBe` demands the very object that was passed, not a
  // copy.
  if (from.length === 0 && firstParameters.has(open)) {
    expect(firstParameters.get(open)).toBe(parameters);
  }
  back();
  expect(shown()).toBe(beneath);
});

test.each([
  { name: 'My Plan', belongs: 'to the open tab' },
  { name: 'Favorites', belongs: 'to a tab that was never opened' },
  { name: 'Calendar', belongs: 'to the main stack' },
])('"$name", which belongs $belongs but is registered nowhere, does nothing', ({ name }) => {
  // Starting away from home makes an unwanted switch to the tabs visible in the comparison too.
  go('Units');
  const before = navigationService.getNavigationRef()?.getRootState();
  go(name);
  expect(navigationService.getNavigationRef()?.getRootState()).toEqual(before);
});

test('parameters that name a screen arrive as well', () => {
  // The target is a navigator here. The screen to show inside it comes from the `screen`
  // parameter, and `parentScreen` must not disturb that.
  go('Orders Tab', { screen: 'Auralis', parentScreen: 'Order History' });
  expect(shown()).toBe(`${orders} > Auralis`);
});

test('a worker moves the sheet that is open by the bare name of its step', () => {
  go('Report Problem');
  // The three navigators around the step have to stay as they are, and its parameters have to
  // arrive bare, not wrapped in `{screen, params}`.
  act(() => navigationService.open('Replacement State', { hideLoading: true }));

  const sheet = ['Main', 'Order Details Root', 'Report Problem'];
  expect(shownRoute()).toEqual({
    names: [...sheet, 'Replacement State'],
    params: { hideLoading: true },
  });
});

test('from an order that a link opened, a return has the order beneath it', () => {
  // The container's own `navigate` bypasses the path lookup and lands on the 'Order Details' of
  // the root stack, outside Main.
  act(() => navigationService.getNavigationRef()?.navigate?.('Order Details', { orderId: '1' }));
  expect(shown()).toBe('Order Details');

  // This moves into Main, where the sheet has its own 'Order Details'. The second step back then
  // reaches home, so the order from the link no longer lies in between.
  go('Select Items');
  back();
  expect(shown()).toBe('Main > Order Details Root > Order Details');
  back();
  expect(shown()).toBe(home);
});

test('a popup redirects the main stack, though another popup lies beneath', () => {
  go('Whats New');
  go('New Feature Popup');
  back();
  // The names run from bottom to top. The popup stays open above them: the next step back closes
  // it and uncovers 'Meal Tracker', with 'Units' still beneath.
  act(() => redirect(['Units', 'Meal Tracker']));
  back();
  expect(shown()).toBe('Main > Meal Tracker');
  back();
  expect(shown()).toBe('Main > Units');
  back();
  expect(shown()).toBe(home);
});

test('a workflow waits for what the screen hands back', async () => {
  const answered = jest.fn();
  act(() => {
    navigationService
      .navigateWithScreenResult('Mind Tracker Main', { question: 'A or B?' })
      .then(answered);
  });
  // The call above passes only `question`. The service adds `onResult`, and the leaf's record is
  // the way to get hold of it.
  const { onResult } = firstParameters.get(
    'Mind Tracker Main',
  ) as ParametersOf<'Mind Tracker Main'>;
  // Only the first answer may count, so the second call must have no effect.
  onResult('A');
  onResult('B');
  // The callback of `then` runs in a microtask. Without this wait, `answered` would still have no
  // calls.
  await act(async () => {});
  expect(answered.mock.calls).toEqual([['A']]);
});

test('without a container nothing happens', () => {
  cleanup();
  expect(navigationService.getNavigationRef()).toBeUndefined();
  // Nothing is expected after these calls: the test passes if none of them throws.
  navigationService.navigate('Units');
  navigationService.reset();
  navigationService.goBack();
  navigationService.setParams({});
  redirect([]);
});

const P = { id: 1 };
const inMain = (screen: string, params: unknown) => ({ path: 'Main', params: { screen, params } });

// A group without a root adds a level that repeats the screen's name. For 'Select Reason' the
// group returns no path, only `{screen: 'Select Reason', params: P}`. The level above falls back
// to the target's name for its own `screen` and keeps that object as `params`, so the name appears
// twice. 'History' passes through two such groups, one on either side of 'Order History'.
// 'Nowhere' isn't found and comes back as it was.
test.each([
  ['Order Details', inMain('Order Details Root', { screen: 'Order Details', params: P })],
  [
    'Home Main',
    inMain('Client Tabbar Root', { screen: 'Home', params: { screen: 'Home Main', params: P } }),
  ],
  ['Recipe Details', inMain('Search', { screen: 'Recipe Details', params: P })],
  ['Units', inMain('Units', P)],
  [
    'Select Reason',
    inMain('Order Details Root', {
      screen: 'Select Reason',
      params: { screen: 'Select Reason', params: P },
    }),
  ],
  [
    'History',
    inMain('History', {
      screen: 'Order History',
      params: { screen: 'History', params: { screen: 'History', params: P } },
    }),
  ],
  ['Orders Tab', { path: 'Orders Tab', params: P }],
  ['Meal Tracker', { path: 'Meal Tracker', params: P }],
  ['Nowhere', { path: 'Nowhere', params: P }],
])('the path to "%s"', (path, expected) => {
  expect(findNestedPath({ path, params: P })).toEqual(expected);
});
