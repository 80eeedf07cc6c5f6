/*
 * Renders Today in jsdom on top of a fake home store and checks both what the member sees and
 * which requests go out. `open` mounts the screen with canned answers, and `stayAway` plays an
 * absence from the app. Several tests give an answer as a function over a local variable or
 * object: they change that data after the first load, and the next request picks the change up, as
 * if another phone or the shop had made it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { ana } from '@/app/member/fakeMember';
import { AutoShipStatus } from '@/app/member/profile/membershipStatus';
import { getKnownIsImperial } from '@/app/member/units/selectors';
import type { FakeResponse } from '@/core/http/fakeServer';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { fakeHome } from '@/home/fakeHome';
import { listenForFetchAutoshipDetailsSaga } from '@/orders/membership/sagas';
import { leaveApp, returnToApp } from '@/platform/appState/memberAway';
import { healthData } from '@/platform/healthData/healthData';
import { mealDashboard, mealLog } from '@/trackers/meal/fakeMeals';
import { getNewMealTrackerMealLogs } from '@/trackers/meal/selectors';
import { ENABLE_DISABLE_GOOGLE_FIT } from '@/trackers/motion/actions';
import { motionDashboard, motionLog } from '@/trackers/motion/fakeMotion';
import { waterDashboard } from '@/trackers/water/fakeWater';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { Today } from './Today';

// In jsdom, the window's width is 0.
jest.mock('@/ui/theme/screenMetrics', () => ({
  ...jest.requireActual('@/ui/theme/screenMetrics'),
  screenWidth: 390,
}));

/**
 * Compared exactly with the path of a request, so the leading slash matters.
 */
const START_DATE = '/user/journeyProfile/startDate';

async function open(options?: Parameters<typeof fakeHome>[0]) {
  const home = fakeHome(options);
  // Waits for what is loaded at once.
  const navigation = await act(async () => renderScreens({ 'Home Main': Today }, home.store));
  return { ...home, navigation };
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
});

// The last case has no first name: its place stays empty, and no "undefined" appears.
test.each([
  { user: { hasPurchasedKit: true }, welcome: 'Welcome Ana' },
  { user: { hasPurchasedKit: false }, welcome: 'Welcome to KELVORA, Ana!' },
  { user: { firstName: undefined }, welcome: 'Welcome to KELVORA, !' },
])('$welcome', async ({ user, welcome }) => {
  await open({ user });
  expect(screen.getByTestId('dashboard-welcome-label').textContent).toBe(welcome);
});

test('a pull brings the units that the member has chosen on another phone', async () => {
  // Read anew at each request, because the answer is a function. The test first waits for true, so
  // the false at the end can only come from the pull.
  let is_imperial = true;
  const answers = { 'GET user/': () => ({ data: { data: { is_imperial } } }) };
  const { store } = await open({ answers });
  await waitFor(() => expect(getKnownIsImperial(store.getState())).toBe(true));

  is_imperial = false;
  // The trackers wait up to two seconds for the back ends' responses.
  const page = await screen.findByText('Tracking', {}, { timeout: 5000 });
  // A drag from 100 down to 200, so 100 px, is the pull that starts the refresh.
  fireEvent.mouseDown(page, { clientY: 100 });
  fireEvent.mouseUp(page, { clientY: 200 });
  await waitFor(() => expect(getKnownIsImperial(store.getState())).toBe(false));
});

/**
 * The member leaves while the clock is still right, and `Date.now` jumps before the return, so the
 * app measures an absence of about `ms`. `Date.now` then stands still at that time. Timers aren't
 * replaced: the 100 ms really pass, which gives responses time to arrive inside `act`.
 */
async function stayAway(ms: number) {
  leaveApp();
  const returnedAt = Date.now() + ms;
  jest.spyOn(Date, 'now').mockReturnValue(returnedAt);
  returnToApp();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
}

// "Anna" doesn't match /Ana/, so the second case proves that the old name is still there. The
// profile's answer says Anna from the start: only a reload after the return may fetch it.
test.each([
  { absence: 'an hour', ms: 3_600_000, shown: [/Anna/, /Drink 2.00 L/], note: 'Soup' },
  { absence: 'a question of the phone', ms: 3000, shown: [/Ana/, /Drink 64 oz/], note: '' },
])('after $absence Today shows $shown, changed on another phone', async ({ ms, shown, note }) => {
  const user = { is_imperial: true };
  const dashboard = waterDashboard(0);
  const meal = mealLog('08:00');
  const { store } = await open({
    answers: {
      'GET user': { data: { ...ana, firstName: 'Anna' } },
      'GET user/': () => ({ data: { data: user } }),
      'GET water-profile/dashboard/': () => ({ data: { data: dashboard } }),
      'GET v2/meal-profile/dashboard/': () => ({ data: { data: mealDashboard([{ ...meal }]) } }),
    },
  });
  await screen.findByText(/Drink 64 oz/);

  // The answers return these same objects, so the next responses carry the changes. The meal is
  // copied for each response; otherwise the new note could reach a log already in the store
  // without any request.
  user.is_imperial = false;
  dashboard.goal_metric = 2000;
  meal.notes = 'Soup';
  await stayAway(ms);
  for (const text of shown) await screen.findByText(text);
  // Check the stored note too: the next change of the meal sends it along.
  expect(getNewMealTrackerMealLogs(store.getState())).toMatchObject([{ notes: note }]);
});

test.each([
  { shop: 'has sold her a membership', status: 200, asked: ['user/autoshipTemplate'] },
  { shop: "can't be reached", status: 503, asked: [] },
])('a member returns to the app, and the shop $shop', async ({ status, asked }) => {
  // The summary has no membership status at first, so the ACTIVE that is set below is news on the
  // return.
  let answer: FakeResponse = { data: { currency: 'USD' } };
  const answers = { 'GET user/auralisSummary': () => answer };
  const { run, requests, banners } = await open({ answers });
  run(listenForFetchAutoshipDetailsSaga);
  answer = { status, data: { autoshipStatus: AutoShipStatus.ACTIVE } };
  // Empties both arrays in place, because the fakes go on adding to these same arrays. What
  // opening Today caused no longer counts below.
  requests.length = banners.length = 0;
  await stayAway(15_000);
  const paths = requests.map(({ path }) => path);
  // The summary must be asked for in both cases; otherwise the empty list expected for status 503
  // would prove nothing.
  expect(paths).toContain('user/auralisSummary');
  expect(paths.filter((path) => path.includes('autoshipTemplate'))).toEqual(asked);
  // A refresh that the member didn't ask for fails silently.
  expect(banners).toEqual([]);
});

test('who takes long to refuse the step counter is not asked again at once', async () => {
  sessionStorage.setItem('operatingSystem', 'android');
  const ask = jest.spyOn(healthData, 'requestActivityPermission').mockResolvedValue('denied');
  const dashboard = motionDashboard(motionLog(3000));
  const { store } = await open({
    answers: { 'GET motion-profile/dashboard/': { data: { data: dashboard } } },
  });
  await screen.findByText('3,000', {}, { timeout: 5000 });
  await act(async () => store.dispatch(ENABLE_DISABLE_GOOGLE_FIT(true)));
  // The 15 seconds stand for the time that the phone's question covers the app: answering it looks
  // like a return.
  await stayAway(15_000);
  // The one call comes from switching the step counter on. A second would come from the return.
  expect(ask).toHaveBeenCalledTimes(1);
});

test('My Journey loads the plan beside Today, and the weights when it is opened', async () => {
  const { requests } = await open();
  const asked = (path: string) => requests.some((request) => request.path === path);
  await waitFor(() => expect(asked(START_DATE)).toBe(true));
  // Checked once the plan's request has gone out, so Today has had its chance to load the weights
  // too early.
  expect(asked('weight-logs/')).toBe(false);

  fireEvent.click(screen.getByLabelText('My journey, tab, 2 of 2'));
  await waitFor(() => expect(asked('weight-logs/')).toBe(true));
  // Only the first event matters here; opening the tab may report more.
  expect(trackedEvents().slice(0, 1)).toEqual([
    [
      'navigation_click',
      {
        screen_name: 'today',
        auralis_status: 'non-auralis',
        target_location: 'journey_profile',
        navigation_text: 'my_journey',
        navigation_click_type: 'button',
      },
    ],
  ]);
});

test.each([
  { startDate: '', shown: 'Add start date', isAsked: true },
  { startDate: '2026-01-05', shown: 'Jan 5, 2026', isAsked: false },
])('whoever is sent to choose a start date and has "$startDate"', async (member) => {
  const { startDate, shown, isAsked } = member;
  const { navigation, requests } = await open({
    answers: { [`GET ${START_DATE}`]: { data: { startDate } } },
  });
  await screen.findByText(shown);
  act(() => navigation.navigate('Journey Profile Main', { showCalendar: true }));
  // `queryByText` gives null where `getByText` would throw, so one line covers both cases.
  expect(screen.queryByText('Confirm') !== null).toBe(isAsked);
  if (!isAsked) return;

  // No day is picked first, so the calendar must offer today by itself.
  fireEvent.click(screen.getByText('Confirm'));
  const today = new Date();
  // Months count from 0, hence the + 1: January 5 gives 2026, 1, 5 and then "2026-01-05". The
  // local parts are used because `toISOString` would give the day in UTC, which can differ around
  // midnight.
  const day = [today.getFullYear(), today.getMonth() + 1, today.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
  await waitFor(() =>
    expect(requests.find(({ method }) => method === 'PUT')?.body).toEqual({ startDate: day }),
  );
});
