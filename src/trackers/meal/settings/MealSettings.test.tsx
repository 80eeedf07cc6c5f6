/*
 * Drives the settings screen through its rendered controls against a fake back end, then checks
 * the PATCH bodies, the telemetry and the dispatched actions that result. `open` builds the store
 * from a partial dashboard, loads the remote flags and renders the screen; the sheet helpers then
 * walk through a setting's dialog. Time is faked, so a test has to advance it with `pass` before
 * delayed answers and timers take effect. Navigation is one shared mock object, cleared before
 * each test.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { GET_MY_PLAN, GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import type { MealPlan } from '@/app/member/journeyProfile/records';
import {
  ENABLE_DISABLE_MEAL_NOTIFICATIONS,
  FETCH_USER_EXTRA_DATA,
} from '@/app/member/profile/actions';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import type { RemoteConfigRecord } from '@/app/member/remoteConfig/record';
import type { TrackerUser } from '@/app/member/units/api';
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData, trackedEvents } from '@/core/telemetry/trackedEvents';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { GET_NEW_MEAL_TRACKER } from '@/trackers/meal/actions';
import type { MealDashboard } from '@/trackers/meal/api';
import { fakeMeals, mealDashboard } from '@/trackers/meal/fakeMeals';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button, leaveSheet, turn } from '@/ui/renderedControls';
import { endAnimations, renderWithProviders } from '@/ui/renderWithProviders';
import { MealSettings } from './MealSettings';

const Empty = () => null;
/**
 * Jest hoists `jest.mock` above this declaration and lets its factory refer to outer variables
 * whose names begin with `mock`. The factory's hook reads the object at render time, when it has
 * been initialised.
 */
const mockNavigation = { navigate: jest.fn(), goBack: jest.fn() };
jest.mock('@/ui/navigation/useNavigation', () => ({ useNavigation: () => mockNavigation }));

// The date matters too: a saved first meal time is sent as a timestamp on this day.
fakeClock('2026-03-12T10:00');
beforeEach(() => {
  jest.clearAllMocks();
});

interface Options {
  /** Null while the dashboard hasn't come. */
  today?: Partial<MealDashboard> | null;
  flags?: Partial<RemoteConfigRecord>;
  answers?: Answers;
  params?: { asksFirstMealTime: true };
}

/**
 * Leaving out `today` gives the default dashboard, while null gives none, because a default
 * parameter replaces undefined but not null. The flags are dispatched before rendering, so the
 * first render sees them.
 */
function open({ today = {}, flags = {}, params, answers }: Options = {}) {
  const app = fakeMeals({ today: today ? mealDashboard([], today) : undefined, answers });
  app.store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(flags as RemoteConfigRecord));
  renderWithProviders(<MealSettings route={{ params }} />, app.store);
  // A function, not a list, so that it includes requests sent after `open` returned. Other methods
  // are left out, and a reload of the dashboard doesn't disturb the expectations.
  const changes = () =>
    app.requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body);
  return { ...app, changes };
}

const wheels = () =>
  screen.getAllByRole('slider').map((wheel) => wheel.getAttribute('aria-valuetext'));

/** The button of the setting that has this value. */
const setting = (value: string) => screen.queryByRole('button', { name: new RegExp(` ${value}$`) });
/**
 * Relies on the pattern in `setting`, which wants a space before the value and nothing after it:
 * "2 Meals" doesn't find a row that ends in "12 Meals".
 */
const openSheet = (value: string) => press(setting(value) as HTMLElement);

// A row shows the stored value as it is, while the wheels start on a position that they have: 15
// meals start at 12, and 62 minutes, shown as 1 hr 2 min, start at 1 hr 00 min. Without a stored
// time they start at 1:00 AM.
test.each([
  { today: { goal: 1 }, value: '1 Meal', start: ['1 Meal'] },
  { today: { goal: 15 }, value: '15 Meals', start: ['12 Meals'] },
  { today: { meal_interval: 65 }, value: '1 hr 5 min', start: ['1 hr', '05 min'] },
  { today: { meal_interval: 62 }, value: '1 hr 2 min', start: ['1 hr', '00 min'] },
  { today: { first_meal_time: '12:07:00' }, value: '12:07 PM', start: ['12', '07', 'PM'] },
  { today: {}, value: 'Set time', start: ['1', '00', 'AM'] },
])('"$value" opens its wheels on $start', async ({ today, value, start }) => {
  open({ today });
  await openSheet(value);
  expect(wheels()).toEqual(start);
});

// Six meals are logged, the old goal is 6 and the new one 7. `goal_achieved` is still true,
// because it is judged by the goal before the change.
test('a goal is reported against the one before, and sent once however often Save is pressed', async () => {
  const { changes } = open({ today: { meals_logged: 6 } });
  await openSheet('6 Meals');
  turn('6 Meals', 'ArrowDown');
  fireEvent.click(button('Save'));
  await leaveSheet('Save');

  expect(changes()).toMatchObject([{ goal: 7 }]);
  expect(trackedEvents()).toMatchObject([
    ['habit_goal', { original_value: '6', set_value: '7', goal_achieved: true }],
  ]);
});

test.each([
  { status: 200, value: '7 Meals' },
  { status: 503, value: '6 Meals' },
])('a goal shows at once, and reads $value after the answer $status', async ({ status, value }) => {
  // The PATCH is held back for 5 seconds, so the row can be read while the answer is pending. The
  // dashboard request gets no answer, so the final value can't come from a reload: after a 503 the
  // row itself has to return to 6 Meals.
  const answer = () => late(5000, { status, data: {} });
  const { store } = fakeMeals({
    today: mealDashboard(),
    answers: { 'PATCH v2/meal-profile/': answer, 'GET v2/meal-profile/dashboard/': 'no answer' },
  });
  renderWithProviders(<MealSettings route={{ params: undefined }} />, store);
  await openSheet('6 Meals');
  turn('6 Meals', 'ArrowDown');
  await leaveSheet('Save');
  expect(setting('7 Meals')).not.toBeNull();

  await pass(5000);
  expect(setting(value)).not.toBeNull();
});

// ArrowUp turns 2 hrs to 1 hr and ArrowDown turns 30 min to 35, which makes 60 + 35 = 95 minutes.
// Close sends nothing and the row keeps its old value, yet the second visit saves 95 without
// touching the wheels.
test('the wheels of the interval stay where they were left, and count only when saved', async () => {
  const { changes } = open();
  await openSheet('2 hrs 30 min');
  turn('2 hrs', 'ArrowUp');
  turn('30 min', 'ArrowDown');
  await leaveSheet('Close');
  expect(changes()).toEqual([]);

  await openSheet('2 hrs 30 min');
  await leaveSheet('Save');
  expect(changes()).toMatchObject([{ meal_interval: 95 }]);
  expect(trackedData()).toMatchObject([{ original_value: '150', set_value: '95' }]);
});

test('there is nothing to change before the dashboard has come, and a failure is told', async () => {
  const { store } = open({
    today: null,
    answers: { 'GET v2/meal-profile/dashboard/': { status: 503 } },
  });
  expect(screen.queryAllByRole('button')).toEqual([]);
  // `useDispatch` hands out the store's `dispatch` as it is at render time, so the spy has to be
  // in place before the failure renders the button that retries.
  const dispatched = jest.spyOn(store, 'dispatch');
  act(() => void store.dispatch(GET_NEW_MEAL_TRACKER.TRIGGER()));
  await pass();
  expect(screen.getAllByRole('button')).toEqual([button('Try again')]);
  await press(button('Try again'));
  expect(dispatched).toHaveBeenCalledWith(FETCH_USER_EXTRA_DATA.TRIGGER());
});

test('after reminders were switched on, the first meal time is asked for, and saved as the wheels show it', async () => {
  const { changes } = open({
    today: { first_meal_time: '19:30:00' },
    params: { asksFirstMealTime: true },
  });
  // No row is pressed here: the route parameter opens the sheet. The wheels start at 1:00 AM
  // although 19:30 is stored.
  endAnimations(screen.getByTestId('sheet-backdrop'));
  expect(wheels()).toEqual(['1', '00', 'AM']);
  await leaveSheet('Save');

  // The request carries the wheels' clock time on the faked date, whereas telemetry gets the bare
  // times.
  expect(changes()).toMatchObject([{ first_meal_time: '2026-03-12T01:00:00Z' }]);
  expect(trackedData()).toMatchObject([{ original_value: '19:30:00', set_value: '01:00:00' }]);
});

// `showMealNotifications` alone is not enough; the next test sets `showNotifications` as well and
// finds the switch.
test('reminders are offered only where notifications are', () => {
  open({ flags: { showMealNotifications: true } });
  expect(screen.queryByText(/notifications/i)).toBeNull();
});

test('switching reminders on, and not off, asks the phone at once; the day is reloaded after a moment', async () => {
  const { passed } = open({ flags: { showNotifications: true, showMealNotifications: true } });
  fireEvent.click(screen.getByRole('switch', { name: 'Enable meal tracker notifications' }));
  // The switch's own action is the last one so far, which shows that the reload has not been
  // dispatched yet. It follows once the 500 ms have passed.
  expect(passed.at(-1)).toBe(ENABLE_DISABLE_MEAL_NOTIFICATIONS.TRIGGER.type);
  expect(recordedSdkCalls('pushPermission')).toHaveLength(1);

  await pass(500);
  expect(passed).toContain(GET_NEW_MEAL_TRACKER.TRIGGER.type);
  expect(recordedSdkCalls('links')).toEqual([]);

  // Switching off returns early in the handler, so the count of permission requests stays at 1.
  fireEvent.click(screen.getByRole('switch', { name: 'Disable meal tracker notifications' }));
  expect(recordedSdkCalls('pushPermission')).toHaveLength(1);
});

test.each([
  { beneath: 'Meal Tracker', left: 'Today' },
  { beneath: 'New Journal Entry', left: 'New Journal Entry' },
])(
  'hiding the tracker over "$beneath" ends on "$left", however often it is pressed',
  async ({ beneath, left }) => {
    // These screens live in a real navigator, while the settings are rendered apart from it with
    // the mocked hook. `goBack` is therefore just recorded, and the route checked below is that of
    // the screen beneath.
    const navigation = renderScreens({ Today: Empty, [beneath]: Empty });
    act(() => navigation.navigate(beneath));
    const { changes } = open();
    fireEvent.click(screen.getByRole('switch'));
    // The second click comes before any time has passed. It must add neither another `goBack` nor
    // a second PATCH.
    fireEvent.click(screen.getByRole('switch'));
    expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);

    await pass(500);
    expect(navigation.getCurrentRoute()?.name).toBe(left);
    expect(changes()).toMatchObject([{ is_active: false }]);
  },
);

// The row needs both a plan that counts calories and the flag. Where either is missing, `setting`
// finds nothing, no click happens, and the list of navigations stays empty.
test.each([
  { plan: '3and3', tee: 1850, link: '1850 Calories', opens: [['TEE Result', { tee: 1850 }]] },
  { plan: '3and3Active', tee: 0, link: 'Calculate your TEE', opens: [['TEE Details']] },
  { plan: '5and1', tee: 1850, link: '1850 Calories', opens: [] },
  { plan: '3and3', tee: 1850, isOffered: false, link: '1850 Calories', opens: [] },
])('on plan $plan, "$link" opens $opens', ({ plan, tee, isOffered = true, link, opens }) => {
  const { store } = open({ flags: { showNutritionTrackingTee: isOffered } });
  act(() => {
    store.dispatch(GET_MY_PLAN.COMPLETED({ id: plan } as MealPlan));
    store.dispatch(GET_USER_PROFILE.COMPLETED({ tee } as TrackerUser));
  });
  const found = setting(link);
  if (found) fireEvent.click(found);
  expect(mockNavigation.navigate.mock.calls).toEqual(opens);
});
