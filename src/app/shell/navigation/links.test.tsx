/*
 * Runs the real navigation, start-up saga and login saga against a fake app, with the screens
 * replaced by small mocks, to check where deep links lead. `start` opens the app and holds it at
 * the loading screen; a test then calls `goOn`, and `signIn` or `tap` where it needs them. The
 * outcome is read from the root stack's routes through `shown`, and from the focused route where
 * the screen lies deeper in the signed-in app.
 */
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, renderHook, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import type { Task } from 'redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { deepLinking } from '@/app/session/deepLinking';
import { accessToken, fakeApp } from '@/app/session/fakeApp';
import { LOGIN } from '@/app/session/signIn/actions';
import { listenForLogin } from '@/app/session/signIn/sagas';
import { logOut } from '@/app/session/signOut/logOut';
import { logout, tokenUtils } from '@/app/session/tokens/tokenUtils';
import { listenForInitialization } from '@/app/shell/startUp/initializationSaga';
import { APP_VERSION_KEY } from '@/app/shell/startUp/updateAppVersion';
import { appStorage } from '@/core/storage/appStorage';
import { deviceInfo } from '@/platform/device/device';
import { links } from '@/platform/links/links';
import { remoteConfigService } from '@/platform/remoteConfig/remoteConfigService';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { navigationService } from '@/ui/navigation/navigationService';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { Navigation } from './Navigation';

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

function MockEmpty() {
  return null;
}

/** Like the real linked screens, it breaks without a member. */
function MockLinked() {
  // Throwing makes a test fail if the guard around the member's screens lets one render after a
  // sign-out.
  return <Text>{useSelector(getCurrentUser) ? 'For a member' : fail()}</Text>;
}

function fail(): never {
  throw new Error('Drawn without a member.');
}

/**
 * The tabs come first and are therefore the initial screen, to which Back leads in the end.
 */
const mainScreens = [
  'Client Tabbar Root',
  'Order Details',
  'Meal Tracker',
  'Meal History',
  'New Meal Entry',
  'Units',
];

/** Some linked routes have namesakes among the screens of the signed-in app. */
function MockMain() {
  return (
    <Navigator>
      {mainScreens.map((name) => (
        <Screen key={name} name={name} component={MockEmpty} />
      ))}
    </Navigator>
  );
}

jest.mock('./MainStackNavigator', () => ({ MainStackNavigator: MockMain }));
jest.mock('@/app/session/login/LoginScreen', () => ({ LoginScreen: () => null }));
// Jest lifts these mocks above the imports, so this factory can run before the constants of this
// module have values. `MockEmpty` and `MockLinked` work there because they are function
// declarations; as arrow functions in constants they would not be ready. Jest also demands the
// `Mock` prefix for outside names used in a factory.
jest.mock('./rootRoutes', () => ({
  publicRoutes: [{ name: 'Country Code Modal', component: MockEmpty }],
  memberRoutes: ['Order Details', 'Meal Tracker', 'Whats New'].map((name) => ({
    name,
    component: MockLinked,
  })),
}));

/**
 * `%2F` is a slash inside the order's id. `readLinkedRoute` splits the path first and decodes
 * afterwards, so the id arrives as "12/3"; decoded first, it would count as a surplus segment and
 * open nothing.
 */
const ORDER = 'kelvora://kapp/order/12%2F3';
const MEAL = 'kelvora://kapp/meal';

/** The routes of the root stack; the visible one is the last. */
function shown(): string[] | undefined {
  // Undefined until the container is mounted. Each route becomes its name followed by its
  // parameter values, such as "Order Details 12/3".
  const routes = navigationService.getNavigationRef()?.getRootState()?.routes;
  return routes?.map(({ name, params }: Partial<RouteProp<ParamListBase>>) =>
    Object.values({ name, ...params }).join(' '),
  );
}

const shows = (...routes: string[]) => waitFor(() => expect(shown()).toEqual(routes));

// `deepLinking.url` belongs to a module and outlives a test, so a link left there could open a
// screen in the next one.
beforeEach(async () => {
  await logout();
  await appStorage.setItem(APP_VERSION_KEY, deviceInfo.readableVersion);
  deepLinking.url = null;
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

const sagas: Task[] = [];

// `splice(0)` empties the list while it hands out the tasks, so none is cancelled again after a
// later test.
afterEach(() => {
  cleanup();
  // A start-up that is still running would sign out the member of the next test.
  for (const workflow of sagas.splice(0)) workflow.cancel();
});

interface Start {
  link?: string;
  isSignedIn?: boolean;
  /** True if the session wasn't used for so long that it can't be renewed. */
  hasExpired?: boolean;
}

/** Opens the app, by a tap on a deep link if there is one. It stays at its first screen until `goOn`. */
async function start({ link = '', isSignedIn = false, hasExpired = false }: Start) {
  // The link is encoded once more for the query: `%2F` turns into `%252F` and is `%2F` again after
  // the query is decoded. It has to be in the address before the app renders.
  window.history.replaceState(null, '', link ? `?link=${encodeURIComponent(link)}` : '?');
  if (isSignedIn) {
    // For an expired session, the stored token is past its time and the token request below
    // answers 400, so the start-up can't renew it.
    const oktaToken = accessToken(hasExpired ? -60 : 60);
    await tokenUtils.setAccessTokensToStorage({ oktaToken, refreshToken: 'r' });
  }
  let goOn = () => {};
  // The executor runs at once, so `goOn` is already the real `resolve` when it is returned. Until
  // a test calls it, loading the remote configuration stays pending and the start-up can't get
  // past it.
  const configuration = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  jest.spyOn(remoteConfigService, 'load').mockReturnValue(configuration);
  const { store, run } = fakeApp({
    answers: hasExpired ? { 'GET /token': { status: 400 } } : {},
  });
  // Both sagas must listen before the render, because `StartUp` dispatches its trigger as soon as
  // it mounts and an action that no saga awaits is lost.
  sagas.push(run(listenForInitialization), run(listenForLogin));
  renderWithProviders(<Navigation />, store);
  await waitFor(() => expect(shown()).toHaveLength(1));
  const signIn = () =>
    act(async () => {
      store.dispatch(LOGIN.TRIGGER({ email: 'mira@kelvora.example', password: 'secret' }));
    });
  return { goOn, signIn };
}

const tap = (link: string) => act(() => links.open(link));

// `kept` shows that storing and opening are separate decisions. The prefix alone decides what is
// stored, so "recipes", an order without an id and an order with a segment too many are kept but
// open nothing. For "meal/?from=mail", the query is cut off and the empty segment after the slash
// dropped, which leaves "meal".
test.each([
  { link: ORDER, after: ['Main', 'Order Details 12/3'], kept: ORDER },
  { link: MEAL, after: ['Main', 'Meal Tracker'], kept: MEAL },
  {
    link: 'kelvora://kapp/recipes',
    after: ['Main'],
    kept: 'kelvora://kapp/recipes',
  },
  { link: 'kelvora://kapp/order', after: ['Main'], kept: 'kelvora://kapp/order' },
  {
    link: 'kelvora://kapp/meal/?from=mail',
    after: ['Main', 'Meal Tracker'],
    kept: 'kelvora://kapp/meal/?from=mail',
  },
  { link: `${ORDER}/4`, after: ['Main'], kept: `${ORDER}/4` },
  { link: 'https://kapp/meal', after: ['Main'], kept: null },
])('$link starts the app of a signed-in member', async ({ link, after, kept }) => {
  const { goOn } = await start({ link, isSignedIn: true });
  expect(shown()).toEqual(['Loading']);
  goOn();
  // The splash screen call serves as the sign that the start-up has got far enough. Waiting for
  // the routes alone could pass at "Main", before a wrong screen is opened on top.
  await waitFor(() => expect(recordedSdkCalls('splashScreen')).toHaveLength(1));
  expect(shown()).toEqual(after);
  expect(deepLinking.url).toBe(kept);
});

// Two ways to reach the login screen: no session at all, and one that can't be renewed.
test.each([{ isSignedIn: false }, { isSignedIn: true, hasExpired: true }])(
  'a link that starts the app waits for the sign-in: %j',
  async (phone) => {
    const { goOn, signIn } = await start({ link: ORDER, ...phone });
    goOn();
    await shows('Auth');
    await signIn();
    await shows('Main', 'Order Details 12/3');
  },
);

test('a link that comes during the start waits until the app is there', async () => {
  const { goOn } = await start({ isSignedIn: true });
  await tap(MEAL);
  expect(shown()).toEqual(['Loading']);
  goOn();
  await shows('Main', 'Meal Tracker');
});

test('a link that comes at the login screen waits for the sign-in', async () => {
  const { goOn, signIn } = await start({});
  goOn();
  await shows('Auth');
  await tap(MEAL);
  // A foreign link must not replace the one that is waiting: after the sign-in, the meal tracker
  // still opens.
  await tap('https://kapp/order/1');
  expect(shown()).toEqual(['Auth']);
  await signIn();
  await shows('Main', 'Meal Tracker');
});

test('a sign-out takes the linked screen away and drops the link', async () => {
  const { goOn, signIn } = await start({ isSignedIn: true });
  goOn();
  await shows('Main');
  await tap(ORDER);
  expect(shown()).toEqual(['Main', 'Order Details 12/3']);
  expect(screen.getByText('For a member')).toBeTruthy();
  await act(logOut);
  await shows('Auth');
  expect(screen.queryByText('For a member')).toBeNull();
  // The second sign-in proves that the link is gone, as a remembered one would open the order
  // again.
  await signIn();
  await shows('Main');
  expect(deepLinking.url).toBeNull();
});

/**
 * Taken once, outside any navigation container, and shared by the tests below.
 */
const { navigate } = renderHook(() => useNavigation()).result.current;

test("nothing opens a member's screen over the login screen", async () => {
  const { goOn } = await start({});
  goOn();
  await shows('Auth');

  // "Units" exists just inside the signed-in app and "Meal Tracker" also in the root stack;
  // neither may open. The public country code screen does, which shows that `navigate` itself
  // works here.
  act(() => navigate('Units'));
  act(() => navigate('Meal Tracker'));
  act(() => navigate('Country Code Modal'));
  await tap(ORDER);

  expect(shown()).toEqual(['Auth', 'Country Code Modal']);
});

test('from a linked screen, one of the main stack opens in the app beneath, and Back leads to the tabs', async () => {
  const { goOn } = await start({ link: MEAL, isSignedIn: true });
  const current = () => navigationService.getCurrentRoute()?.name;
  goOn();
  await shows('Main', 'Meal Tracker');
  // The main stack reports its state only once it is mounted. The test waits for that, so that
  // "Units" has a stack to open in.
  await waitFor(() =>
    expect(navigationService.getNavigationRef()?.getRootState()?.routes[0]?.state).toBeDefined(),
  );

  act(() => navigate('Units'));
  expect([shown(), current()]).toEqual([['Main'], 'Units']);
  act(navigationService.goBack);
  expect(current()).toBe('Client Tabbar Root');
});

test('a link to the tracker that is open already leaves the member there', async () => {
  const { goOn } = await start({ isSignedIn: true });
  goOn();
  await shows('Main');
  // This opens the namesake inside the main stack, so the root stack still has one route. The link
  // must then recognize the open tracker instead of adding the one of the root stack.
  act(() => navigate('Meal Tracker'));
  await tap(MEAL);
  expect([shown(), navigationService.getCurrentRoute()?.name]).toEqual([['Main'], 'Meal Tracker']);
});

test('release notes stay on top of the screen to which a link leads in the app beneath', async () => {
  const { goOn } = await start({ isSignedIn: true });
  goOn();
  await shows('Main');
  await tap(ORDER);
  act(() => navigationService.navigate('Whats New'));
  // The same order is linked again while the release notes cover it. It must neither appear twice
  // nor move above them.
  await tap(ORDER);
  expect(shown()).toEqual(['Main', 'Order Details 12/3', 'Whats New']);
  await tap(MEAL);
  // "Meal History" belongs to the main stack, so the linked screen between it and the notes has to
  // go. The notes hide the change, and the last step uncovers it.
  act(() => navigate('Meal History'));
  expect(shown()).toEqual(['Main', 'Whats New']);
  act(() => navigate('Units'));
  expect(shown()).toEqual(['Main', 'Whats New']);
  act(navigationService.goBack);
  expect(navigationService.getCurrentRoute()?.name).toBe('Units');
});

test('a form that is half filled in stays open beneath all that a linked screen leads to', async () => {
  const { goOn } = await start({ isSignedIn: true });
  const current = () => navigationService.getCurrentRoute();
  goOn();
  await shows('Main');
  act(() => navigate('Meal History'));
  act(() => navigationService.open('New Meal Entry', { onSubmit() {} }));
  // The route object is kept to compare by identity, since a second form would have the same name.
  const form = current();
  await tap(MEAL);

  // Both names are already in the main stack beneath. Going back to those entries would discard
  // the form, so `open` has to add new ones: the tabs, history, form, then a second history and a
  // second form. Two steps back from there end at the first form.
  for (const name of ['Meal History', 'New Meal Entry']) {
    act(() => navigationService.open(name));
    expect([shown(), current()?.name]).toEqual([['Main'], name]);
    expect(current()).not.toBe(form);
  }
  act(navigationService.goBack);
  expect(current()?.name).toBe('Meal History');
  act(navigationService.goBack);
  expect(current()).toBe(form);
});
